// Makes all that the program loads from game.rcc: node tools/assets.mjs OUT
// Each maker writes below OUT/files and leaves alone what has not changed; this lists the files for rcc.
import { existsSync, mkdirSync, readFileSync, readdirSync, writeFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import { fileURLToPath } from 'node:url'
import { spawnSync } from 'node:child_process'

const root = fileURLToPath(new URL('..', import.meta.url))
const out = process.argv[2]
const files = join(out, 'files')
mkdirSync(files, { recursive: true })

for (const maker of ['content/build.mjs', 'art/bake.mjs', 'sound/bake.mjs']) {
  if (!existsSync(join(root, maker))) continue
  const run = spawnSync(process.execPath, [join(root, maker), files], { stdio: 'inherit' })
  if (run.status !== 0) process.exit(run.status ?? 1)
}

function* walk(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true }).sort((a, b) => (a.name < b.name ? -1 : 1))) {
    const path = join(folder, entry.name)
    if (entry.isDirectory()) yield* walk(path)
    else if (!entry.name.startsWith('.')) yield relative(files, path)
  }
}

const escape = (text) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
const rows = [...walk(files)].map((path) => `<file alias="${escape(path)}">files/${escape(path)}</file>`)
const list = `<RCC><qresource prefix="/res">\n${rows.join('\n')}\n</qresource></RCC>\n`
const listFile = join(out, 'game.qrc')
if (!existsSync(listFile) || readFileSync(listFile, 'utf8') !== list) writeFileSync(listFile, list)
