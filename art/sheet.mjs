// Shows baked pictures side by side: node art/sheet.mjs OUT/files PATTERN SHEET.png [cell size] [columns]
import { readFileSync, readdirSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { Resvg } from '@resvg/resvg-js'

const [, , out, pattern, sheet, cell = 180, columns = 8] = process.argv
const files = readdirSync(out, { recursive: true }).filter((file) => file.endsWith('.png') && new RegExp(pattern).test(file)).sort()
const cells = files.map((file, i) => {
  const [x, y] = [(i % columns) * cell, Math.floor(i / columns) * (+cell + 14)]
  return `<image x="${x}" y="${y}" width="${cell}" height="${cell}" href="data:image/png;base64,${readFileSync(join(out, file)).toString('base64')}"/><text x="${x + 4}" y="${y + +cell + 10}" font-size="10">${file.split('/').pop().slice(0, -4)}</text>`
})
const height = Math.ceil(files.length / columns) * (+cell + 14)
writeFileSync(sheet, new Resvg(`<svg xmlns="http://www.w3.org/2000/svg" width="${columns * cell}" height="${height}"><rect width="100%" height="100%" fill="#e9c79a"/>${cells.join('')}</svg>`).render().asPng())
console.log(`${files.length} pictures on ${sheet}`)
