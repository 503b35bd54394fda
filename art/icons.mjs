// Plain icons of the set, by resource path: icons.json.
import { readFileSync } from 'node:fs'
import { picture } from './lib/pen.mjs'

export default function* pictures() {
  const table = JSON.parse(readFileSync(new URL('icons.json', import.meta.url), 'utf8'))
  for (const [path, icon] of Object.entries(table)) yield { path, svg: picture(256, 256, (pen) => pen.icon(icon, 4, 4, 248)) }
}
