// Rows of a design table, which content/build.mjs has written to OUT/Json; none if it hasn't run.
import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'

export function table(out, name) {
  const file = join(out, 'Json', name + '.json')
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : []
}
