// Every small drawing by its name, for Pen.icon: in a box of 100 x 100, `(pen, colour) => svg`.
import { shopsigns } from './city/shopsigns.mjs'
import { fruit } from './food/fruit.mjs'
import { larder } from './food/larder.mjs'
import { table } from './food/table.mjs'
import { vegetables } from './food/vegetables.mjs'
import { goods } from './kitchen/goods.mjs'
import { things } from './lib/pen.mjs'
import { travel } from './scenes/travel.mjs'
import { trinkets } from './scenes/trinkets.mjs'
import { signs } from './signs/signs.mjs'

for (const subject of [fruit, vegetables, larder, table, goods, trinkets, travel, shopsigns, ...signs])
  for (const [name, draw] of Object.entries(subject)) {
    if (things[name]) throw new Error(`two drawings are called "${name}"`)
    things[name] = draw
  }
