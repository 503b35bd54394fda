// Icons of the installed set by name. The set is a file of 100 MB, so those in use are kept aside.
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import { createRequire } from 'node:module'

const require = createRequire(import.meta.url)
const { version } = require('@iconify-json/fluent-emoji/package.json')
let kept = { version, icons: {} }
let all
let added = false

export function keepIconsIn(file) {
  if (existsSync(file)) {
    const stored = JSON.parse(readFileSync(file, 'utf8'))
    if (stored.version === version) kept = stored
  }
  return () => added && writeFileSync(file, JSON.stringify(kept))
}

export function iconBody(name) {
  if (!kept.icons[name]) {
    all ??= require('@iconify-json/fluent-emoji/icons.json').icons
    if (!all[name]) throw new Error(`the icon set has no "${name}"`)
    kept.icons[name] = all[name].body
    added = true
  }
  return kept.icons[name]
}
