// The sky over the town: a sheet of clouds, and rain. Also a small view of each weather that people talk about.
import { fir, roundTree } from '../city/seasons.mjs'
import { petals, snow } from '../city/sky.mjs'
import { dice, ellipse, picture } from '../lib/pen.mjs'
import { icon, view } from './regions.mjs'

// 1024 x 1024 in 2 columns and 4 rows of 512 x 256: eight clouds.
function clouds(pen) {
  const cloud = (i) => {
    const throws = dice(i + 3)
    const puffs = Array.from({ length: 7 + (i % 3) }, (_, n, count = 7 + (i % 3)) => {
      const along = (n + 0.5) / count
      const size = 34 + Math.sin(along * Math.PI) * (30 + throws() * 26)
      return [70 + along * 372, 176 - size * 0.55, size]
    })
    const shapes = (colour, dx, dy, more) => puffs.map(([x, y, r]) => pen.path(ellipse(x + dx, y + dy, r * 1.12, r), colour, more)).join('')
    const soft = `filter="${pen.blur(7)}"`
    return `<g ${soft}>${shapes('#b9c9e6', 0, 8, '')}${shapes('#ffffff', -3, -3, '')}</g>` +
      puffs.map(([x, y, r]) => pen.glow(x - r * 0.2, y - r * 0.3, r * 0.8, r * 0.6, '#ffffff', 0.9)).join('')
  }
  return Array.from({ length: 8 }, (_, i) => pen.at((i % 2) * 512, Math.floor(i / 2) * 256, cloud(i))).join('')
}

// A falling raindrop, 32 x 128.
const rain = (pen) => pen.path('M16 4Q20 70 22 108A6.500 9 0 0 1 10 108Q12 70 16 4z',
  pen.linear([['#dff2ff', 0, 0], ['#bfe0fa', 0.6, 0.7], ['#ffffff', 1, 0.95]]))

const falling = (flakes, scale = 0.5) => (pen) => pen.at(0, 0, flakes(pen), { scale })

const blossomTree = (pen) => roundTree(pen, 112, 212, 2.1, '#ffb0c8')

const droppedIce = (pen) => pen.path(ellipse(178, 214, 56, 15), '#fff3e0') + pen.icon('softIce', 128, 116, 104, { turn: 172 })

const frostedLeaf = (pen) =>
  [[-34, -30, 120], [176, -44, 130]].map(([x, y, size]) => pen.icon('snowflake:#ffffff', x, y, size, { turn: x, more: 'opacity=".8"' })).join('') +
  pen.icon('mapleLeaf:#ffffff', 50, 66, 156, { turn: -14 }) + pen.icon('mapleLeaf', 60, 76, 136, { turn: -14 }) + pen.icon('snowflake:#ffffff', 94, 112, 70)

const snowyHouse = (pen) =>
  fir(pen, 74, 206, 1.4, '#4f9f86', true) + pen.icon('house', 118, 108, 108) +
  pen.path('M172 104Q186 106 200 122L214 134Q204 146 194 138T172 136T150 138T130 134L144 122Q158 106 172 104z', '#ffffff')

// By the number of the event in content/tables/world.mjs, 256 x 256.
const events = {
  62: view(['#9fd8f2', '#ffe9ee'], ['#c9dd86', '#9ccb62'], blossomTree, falling(petals), falling(petals, 0.8)),
  63: view(['#ff9f4a', '#ffe08a'], ['#f2cf6a', '#dcae4a'], (pen) => pen.glow(100, 92, 110, 110, '#fff3b0'), icon('sun', 34, 26, 132), droppedIce),
  64: view(['#8fb4e6', '#ffeadf'], ['#d9c48a', '#eef3f8'], frostedLeaf),
  65: view(['#7f9fd6', '#d6e4f7'], ['#e6eefa', '#ffffff'], snowyHouse, falling(snow)),
}

export function* weather() {
  for (const [event, paint] of Object.entries(events)) yield { path: `Atlas/Common/event_${event}`, svg: picture(256, 256, paint) }
  yield { path: 'Sprites/city/clouds', svg: picture(1024, 1024, clouds) }
  yield { path: 'Sprites/vfx/rain', svg: picture(32, 128, rain) }
}
