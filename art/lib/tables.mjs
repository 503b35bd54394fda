// Rows of a design table that the content's baker has left in OUT/Json; none when it hasn't run.
import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

export function table(out, name) {
  const file = join(out, 'Json', name + '.json')
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : []
}
