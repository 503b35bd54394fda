// Grilled food on a canvas of 256 x 256: a skewer or a tray that lies on the grill, with layers { piece, colour, icon }.
// `ripe`: 0 raw, 1 one side done, 2 done all round. `crust`: the colour that spices give. A `part` is drawn by its own
// function, in the colour that `tints` has for its ripeness.
import { crab } from '../food/butcher.mjs'
import { coriander } from '../food/garden.mjs'
import { dark, light, mix } from '../lib/colour.mjs'
import { box, dice, ellipse, round } from '../lib/pen.mjs'

const done = (colour, ripe, crust) => {
  const seared = mix(colour, '#b04a10', [0, 0.38, 0.58][ripe])
  return crust ? mix(seared, crust, [0.1, 0.5, 0.8][ripe]) : seared
}
const marks = (pen, ripe) => (ripe ? pen.line('M-10 -17L2 17M6 -17L16 12', '#5a2414', 5, 'opacity=".6"') : '')
const shine = (pen, ripe) => (ripe ? pen.glow(-8, -13, 13, 8, '#ffffff', 0.35 + ripe * 0.25) : '')

// Pieces are drawn around (0, 0), some 50 wide.
const pieces = {
  cube: (pen, layer, ripe) => pen.solid(box(-23, -25, 46, 50, 13), done(layer.colour, ripe), { depth: 10 }) + (layer.marbled ? pen.line('M-16 -8Q-4 -16 8 -8M-8 8Q4 0 16 8M-16 16L-8 12', '#ffd9d2', 4, 'opacity=".75"') : '') + marks(pen, ripe) + shine(pen, ripe),
  // Lean meat between slices of fat, until a spice covers both.
  lamb(pen, layer, ripe) {
    const lean = pen.solid(box(-31, -25, 44, 50, 12), done(layer.colour, ripe, layer.crust), { depth: 10 })
    const fat = pen.solid(round([[14, -19, 7], [31, -17, 7], [29, 18, 7], [12, 20, 7]]), done('#fff3e4', ripe * 0.5 | 0, layer.crust), { depth: 6 })
    return fat + lean + pen.at(-9, 0, marks(pen, ripe)) + shine(pen, ripe)
  },
  shoot: (pen, layer, ripe) => pen.solid('M-34 0Q-14 -30 26 -24Q36 0 26 24Q-14 30 -34 0z', mix(layer.colour, '#c98a2c', ripe * 0.16), { depth: 8 }) + pen.line('M24 -16Q2 -14 -18 0Q2 14 24 16M25 -5Q12 -4 4 0Q12 4 25 5', '#a8742a', 3.5, 'opacity=".8"'),
  ball: (pen, layer, ripe) => pen.solid(ellipse(0, 0, 26, 26), done(layer.colour, ripe), { depth: 13 }) + marks(pen, ripe) + shine(pen, ripe),
  square: (pen, layer, ripe) => pen.solid(round([[-12, -28, 8], [13, -25, 8], [10, 27, 8], [-14, 24, 8]]), done(layer.colour, ripe * 0.5 | 0), { depth: 7 }) + shine(pen, ripe),
  wheel: (pen, layer, ripe) => pen.solid(ellipse(0, 0, 17, 29), done(layer.colour, ripe ? 1 : 0), { depth: 8 }) + pen.line(ellipse(0, 0, 9, 19), light(layer.colour, 0.6), 4, 'opacity=".8"') + shine(pen, ripe),
  link: (pen, layer, ripe) => pen.solid(box(-33, -19, 66, 38, 19), done(layer.colour, ripe), { depth: 10 }) + (ripe ? pen.line('M-16 -12L-6 12M2 -12L12 12', '#5a2414', 4, 'opacity=".6"') : '') + shine(pen, ripe),
  wave: (pen, layer, ripe) => pen.solid('M-30 -14Q-18 -32 -6 -14T18 -14Q26 -24 32 -12L30 16Q22 28 8 14T-16 16Q-26 26 -32 12z', done(layer.colour, ripe), { depth: 9 }) + pen.line('M-28 2Q-16 -14 -4 2T20 2', light(layer.colour, 0.7), 6, 'opacity=".75"') + shine(pen, ripe),
  slab: (pen, layer, ripe) => pen.solid(ellipse(0, 0, 30, 24), layer.colour, { depth: 6 }) + pen.solid(ellipse(0, -2, 25, 19), done('#f6eecb', ripe), { depth: 5 }) + marks(pen, ripe),
  part(pen, layer, ripe) {
    const seared = ripe && layer.sears ? pen.glow(4, 6, 27, 22, '#8a3a10', 0.2 + ripe * 0.12) + pen.at(0, 0, marks(pen, ripe), { more: 'opacity=".6"' }) : ''
    return pen.at(0, 0, layer.part(pen, layer.tints?.[ripe]), { scale: 1.12 }) + seared + shine(pen, layer.sears && ripe)
  },
  icon: (pen, layer, ripe) => pen.at(0, 0, pen.icon(layer.shown ?? layer.icon, -31, -31, 62) + (ripe ? pen.glow(6, 10, 24, 20, '#8a3a10', 0.3 + ripe * 0.15) : '') + shine(pen, ripe)),
}

const sides = {
  bread: (pen, colour) => pen.solid('M26 168Q24 134 62 128L180 76Q222 62 232 98Q238 134 206 152L92 204Q34 218 26 168z', colour, { depth: 14 }) + pen.glow(110, 140, 60, 20, '#ffffff', 0.4),
  rice: (pen) => pen.solid(ellipse(128, 156, 104, 54), '#fffaf0', { depth: 16 }) + [[70, 140], [96, 178], [140, 188], [186, 156], [170, 124], [58, 164]].map(([x, y], i) => pen.at(x, y, pen.path(ellipse(0, 0, 8, 3.5), '#e3d6cf'), { turn: i * 50 })).join(''),
  mash: (pen, colour) => pen.solid('M26 168Q20 130 60 126Q70 96 112 104Q146 84 172 108Q216 108 222 146Q236 190 186 198H74Q30 200 26 168z', colour, { depth: 16 }) + pen.line('M64 150q24 -16 48 0M130 136q24 -14 46 2M96 178q26 -12 50 0', dark(colour, 0.25), 5, 'opacity=".6"'),
  noodles: (pen) =>
    pen.solid(ellipse(128, 154, 106, 50), '#f0b04a', { depth: 14 }) + [0, 1, 2, 3, 4, 5].map((i) => pen.line(`M${34 + i * 6} ${124 + i * 13}q24 -20 48 0t48 0t48 0t${30 - i * 8} -4`, i % 2 ? '#ffd98a' : '#ffe6a8', 7)).join(''),
}

const size = (layer) => layer.wide ?? ({ link: 62, square: 27, wheel: 35, icon: 54, part: 56, wave: 58, lamb: 60, shoot: 60 })[layer.piece] ?? 49

export function grilled(pen, layers, { ripe = 0, finished = false } = {}) {
  const [carrier = {}, ...rest] = layers
  const isSpiced = rest.some((layer) => layer.dust)
  const food = rest.filter((layer) => layer.piece).map((layer) => ({ ...layer, crust: isSpiced && layer.crust }))
  const crust = food.some((layer) => layer.crust)
  const under = rest.filter((layer) => layer.side).map((layer) => sides[layer.side](pen, layer.colour ?? '#f0b96a')).join('')
  const inTray = carrier.as === 'tray'
  const ground = inTray ? pen.shadow(128, 206, 106, 20, 0.3) : pen.at(136, 158, pen.shadow(0, 0, 118, 26, 0.35), { turn: -27 })
  const over = rest.map((layer) => (layer.dust ? dust(pen, layer.dust, inTray, crust) : layer.melt ? melt(pen, layer.melt) : layer.garnish ? pen.icon(layer.garnish, 150, 146, 76, { turn: -14 }) : '')).join('')
  return ground + (inTray ? tray : stick)(pen, food, ripe, under) + over + (finished && !over ? pen.icon('mint', 172, 150, 62, { turn: 30 }) : '')
}

function dust(pen, colour, inTray, crust) {
  const throws = dice(31)
  const grains = Array.from({ length: 44 }, (_, i) => {
    const [along, across] = [(throws() - 0.5) * (inTray ? 150 : 190), (throws() - 0.5) * (inTray ? 60 : 40)]
    return pen.path(box(along - 3.5, across - 2.5, 7, 5, 2.2), crust && i % 4 === 0 ? '#d8301e' : colour)
  }).join('')
  const herbs = crust ? [[-66, -12], [4, -16], [70, -12]].map(([x, y], i) => pen.at(x, y, coriander(pen), { turn: 27 + i * 20, scale: 0.95 })).join('') : ''
  return pen.at(130, inTray ? 138 : 136, grains + herbs, { turn: inTray ? 0 : -27 })
}

const melt = (pen, colour) => pen.at(24, 18, pen.solid('M58 120Q72 96 104 108Q132 88 160 106Q196 100 200 128Q206 160 190 158Q182 146 172 160Q164 184 152 166Q142 150 128 164Q118 182 106 164Q94 150 84 166Q70 176 66 152Q50 140 58 120z', colour, { depth: 9 }) + [[88, 122, 9], [132, 130, 12], [168, 120, 8], [112, 142, 7], [180, 140, 7]].map(([x, y, r]) => pen.path(ellipse(x, y, r, r * 0.6), '#c9772e', 'opacity=".6"')).join('') + pen.glow(104, 116, 30, 7), { scale: 0.8 })

function stick(pen, food, ripe, under) {
  const wood = pen.solid(box(-122, -5, 244, 10, 5), '#e6b877', { depth: 4 })
  // The fewer ingredients, the more pieces of each; all are scaled together to fill the stick.
  const each = food[0]?.big ? 1 : food.length <= 1 ? (food[0]?.wide ? 2 : 3) : food.length === 2 ? 2 : 1
  const row = food.length === 2 ? [food[0], food[1], food[0], food[1]] : food.flatMap((layer) => Array(each).fill(layer))
  const length = row.reduce((sum, layer) => sum + size(layer), 0)
  const scale = Math.min(1.5, 214 / (length || 1))
  let x = -length / 2 + 8
  const pieced = row.map((layer) => {
    x += size(layer)
    return pen.at(x - size(layer) / 2, 0, (pieces[layer.piece] ?? pieces.cube)(pen, layer, ripe))
  })
  return under + pen.at(130, 136, wood + pen.at(0, 0, pieced.join(''), { scale }), { turn: -27 })
}

function tray(pen, food, ripe, under) {
  const spots = [[92, 116], [164, 116], [128, 134], [74, 146], [182, 146], [106, 162], [152, 162]]
  if (under) spots.splice(0, 7, [146, 112], [196, 128], [166, 150], [128, 142])
  const big = food.find((layer) => layer.big)
  const heap = big && food.length === 1 && big.part === crab ? [pen.at(128, 122, crab(pen, big.tints[ripe]), { scale: 1.06 })] : food.length ? spots.map(([x, y], i) => pen.at(x, y, (pieces[food[i % food.length].piece] ?? pieces.cube)(pen, food[i % food.length], ripe), { turn: i * 37 - 60 })) : []
  return (
    pen.solid(round([[22, 104, 16], [234, 104, 16], [210, 208, 22], [46, 208, 22]]), '#c9ccd9', { depth: 10 }) +
    pen.path(round([[40, 112, 12], [216, 112, 12], [198, 190, 16], [58, 190, 16]]), pen.linear([dark('#c9ccd9', 0.5), '#d9dbe6'])) +
    pen.at(20, 26, under, { scale: 0.8 }) + heap.join('') +
    pen.solid('M40 176Q128 200 216 176L208 204Q206 212 196 212H60Q50 212 48 204z', '#d9dbe6', { depth: 8 })
  )
}

export const charred = (pen, layers) => grilled(pen, layers.map((layer) => ({ ...layer, colour: '#3d2a2c', piece: ['icon', 'part', 'slab'].includes(layer.piece) ? 'cube' : layer.piece })), { ripe: 0 }) + pen.line('M92 92q-20 -16 0 -32t0 -32M150 74q20 -14 0 -28t0 -28', '#6f6270', 12, `opacity=".55" filter="${pen.blur(3)}"`)

// Drawn over food that has sauce on it.
export const sauce = (pen) => pen.at(130, 132, pen.line('M-88 12L-66 -14L-46 14L-22 -16L0 14L24 -16L46 14L68 -14L88 10', '#b92f16', 11) + pen.line('M-84 6L-67 -12M-24 -12L-4 12M42 10L66 -12', '#ff9a7a', 3.5, 'opacity=".8"'), { turn: -27 })
