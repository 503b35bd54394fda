// Our own drawings as plain SVG: svg/<resource path>.svg.
import { existsSync, readFileSync, readdirSync } from 'node:fs'

export default function* pictures() {
  const folder = new URL('svg/', import.meta.url)
  if (!existsSync(folder)) return
  for (const file of readdirSync(folder, { recursive: true }).sort())
    if (file.endsWith('.svg')) yield { path: file.slice(0, -4), svg: readFileSync(new URL(file, folder), 'utf8') }
}
