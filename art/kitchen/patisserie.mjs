// Bakery dishes that are more than their dough with toppings. Each stands on a plate whose middle is at (128, 207).
import { dark } from '../lib/colour.mjs'
import { box, dice, ellipse, round } from '../lib/pen.mjs'
import { bake } from './bakes.mjs'
import { lump } from '../food/garden.mjs'

const pearl = (pen, x, y, r = 13, colour = '#fff6e4') => pen.solid(ellipse(x, y, r), colour, { depth: 6 })
const row = (pen, y, from, to, count, r, colour) =>
  Array.from({ length: count }, (_, i) => pearl(pen, from + ((to - from) * i) / (count - 1), y, r, colour)).join('')

// Three layers of pastry with piped cream between them.
function napoleon(pen) {
  const leaf = (y) => {
    const flakes = [4, 9, 14].map((dy) => pen.line(`M36 ${y + dy}Q90 ${y + dy - 3} 128 ${y + dy}T220 ${y + dy}`, '#b8702c', 2.4,
      'opacity=".7"')).join('')
    return lump(pen, box(30, y, 196, 20, 7), '#eeb25a', 6) + flakes
  }
  const sugar = pen.path(round([[44, 72, 8], [212, 72, 8], [226, 94, 8], [30, 94, 8]]), '#fff3dc', 'opacity=".9"')
  return leaf(194) + row(pen, 180, 46, 210, 7, 15) + leaf(144) + row(pen, 130, 46, 210, 7, 15, '#ffdf7a') + leaf(92) + sugar +
    row(pen, 74, 66, 190, 4, 17) + pen.icon('strawberry', 104, 22, 52)
}

function eclair(pen) {
  const choux = lump(pen, 'M22 174Q14 124 62 122H194Q242 124 234 174Q232 216 186 216H70Q24 216 22 174z', '#e0a04a', 17)
  const custard = pen.solid('M24 168Q128 194 232 168L230 184Q128 208 26 184z', '#ffdf7a', { depth: 6 })
  const glaze = pen.solid('M26 158Q22 112 66 108H190Q234 112 230 158Q216 172 200 160Q184 148 168 162Q152 174 134 160Q116 150 100 164Q82 174 66 160Q44 152 26 158z', '#5d3322', { depth: 11 })
  return choux + custard + glaze + pen.glow(100, 124, 56, 9, '#ffffff', 0.8) +
    pen.line('M58 142l22 -18l16 20l22 -20l18 20l20 -20l20 20l18 -16', '#ffcb5a', 5)
}

// Chestnut cream in strands, like a mountain with snow.
function montBlanc(pen) {
  const base = lump(pen, round([[56, 182, 8], [200, 182, 8], [188, 218, 12], [68, 218, 12]]), '#e0a04a', 10)
  const strands = Array.from({ length: 12 }, (_, i) => {
    const [y, half] = [188 - i * 10.5, 74 - i * 5]
    const d = `M${128 - half} ${y}Q${128 - half * 0.3} ${y + 18} ${128 + half * 0.2} ${y + 10}T${128 + half} ${y - 6}`
    return pen.line(d, dark('#b57a4a', 0.35), 15) + pen.line(d, i % 2 ? '#c98f5c' : '#d9a26c', 11)
  })
  const snow = pen.solid('M102 82Q112 50 128 46T154 82Q142 96 128 84Q114 96 102 82z', '#fffaf2', { depth: 7 })
  return base + pen.solid('M56 190Q70 76 128 62T200 190Q128 214 56 190z', '#b57a4a', { depth: 12 }) + strands.join('') + snow +
    pen.icon('chestnut', 98, 4, 60)
}

function beanRoll(pen) {
  const sponge = '#97bd52'
  const spiral = 'M86 160Q84 128 118 130Q150 136 146 168Q138 198 102 196Q62 190 60 152Q64 108 110 106Q160 108 170 150'
  const beans = [[96, 150], [124, 172], [84, 184], [132, 122], [156, 178]].map(([x, y], i) =>
    pen.at(x, y, pen.solid(ellipse(0, 0, 10, 7), '#8f2a34', { depth: 4 }), { turn: i * 50 })).join('')
  const body = lump(pen, 'M104 92H196Q238 100 238 152T196 216H104z', sponge, 16) +
    [176, 204].map((x) => pen.line(`M${x} 100Q${x + 24} 150 ${x} 208`, dark(sponge, 0.2), 4, 'opacity=".5"')).join('')
  return body + pen.solid(ellipse(106, 154, 74, 63), dark(sponge, 0.1), { depth: 9 }) + pen.path(ellipse(106, 154, 64, 53), sponge) +
    pen.line(spiral, '#fffaf0', 15) + beans + pen.glow(190, 112, 34, 10)
}

function gingerHouse(pen) {
  const [wall, icing] = ['#b8702f', '#fffaf2']
  const scallops = (x1, y1, x2, y2) => Array.from({ length: 7 }, (_, i) =>
    pearl(pen, x1 + ((x2 - x1) * i) / 6, y1 + ((y2 - y1) * i) / 6, 10, icing)).join('')
  const windows = [[70, 140], [150, 140]].map(([x, y]) => pen.path(box(x, y, 36, 32, 8), '#ffe27a') +
    pen.line(box(x, y, 36, 32, 8), icing, 5) + pen.line(`M${x + 18} ${y}V${y + 32}`, icing, 4)).join('')
  const sweets = [[128, 82, '#f0605a'], [96, 112, '#6ec6ff'], [160, 112, '#7cc96a']].map(([x, y, colour]) =>
    pearl(pen, x, y, 9, colour)).join('')
  return (
    pen.solid(box(168, 44, 26, 56, 5), '#8a4d28', { depth: 6 }) + pearl(pen, 181, 44, 16, icing) +
      lump(pen, round([[48, 104, 6], [208, 104, 6], [208, 214, 8], [48, 214, 8]]), wall, 11) +
    pen.solid(round([[24, 122, 10], [128, 22, 12], [232, 122, 10]]), '#9a5624', { depth: 11 }) + scallops(30, 122, 126, 30) +
      scallops(226, 122, 130, 30) + windows + sweets +
    pen.solid('M112 214V182Q112 164 128 164T144 182V214z', '#6b3a1c', { depth: 5 }) +
      pen.line('M112 212V182Q112 164 128 164T144 182V212', icing, 4) + row(pen, 214, 46, 210, 12, 10, icing)
  )
}

// Little sponge cakes, rolled in mayonnaise and pork floss.
function flossCake(pen) {
  const throws = dice(21)
  const one = (x, y, size) => {
    const threads = Array.from({ length: 110 }, (_, i) => {
      const [angle, far] = [i * 2.4, Math.sqrt((i + 0.5) / 110)]
      const colour = i % 9 ? ['#c98a45', '#e0ae6a', '#a86a2e'][i % 3] : '#3f7a4a'
      return pen.at(Math.cos(angle) * 66 * far, Math.sin(angle) * 50 * far, pen.line('M-10 0Q0 -9 10 0', colour, 4.6),
        { turn: throws() * 180 })
    })
    return pen.at(x, y, lump(pen, ellipse(0, 0, 68, 53), '#c98a45', 14) + threads.join('') +
      pen.glow(-20, -22, 28, 13, '#ffffff', 0.5), { scale: size })
  }
  return one(76, 168, 0.86) + one(182, 168, 0.86) + one(128, 118, 0.9)
}

function brownie(pen) {
  const slab = (x, y) => {
    const top = round([[x - 72, y, 8], [x, y - 32, 8], [x + 72, y, 8], [x, y + 32, 8]])
    const front = `M${x - 71} ${y + 2}L${x} ${y + 32}L${x + 71} ${y + 2}V${y + 40}L${x} ${y + 72}L${x - 71} ${y + 40}z`
    return lump(pen, front, '#5d3020', 9) + pen.path(`M${x} ${y + 32}L${x + 71} ${y + 2}V${y + 40}L${x} ${y + 72}z`, '#3a1a10',
      'opacity=".35"') + pen.solid(top, '#8a4d33', { depth: 8 }) +
      pen.line(`M${x - 40} ${y - 4}l26 8l-8 10M${x + 14} ${y - 16}l18 12l20 0`, '#5d3020', 3, 'opacity=".7"')
  }
  return slab(84, 150) + slab(174, 150) + slab(128, 104) + [[104, 68, -20], [146, 78, 24]].map(([x, y, turn]) =>
    pen.icon('walnut', x - 26, y - 6, 50, { turn })).join('')
}

// Rosettes, cherries and shavings on top of the chocolate cake.
const blackForest = (layers) => (pen) => {
  const shavings = [[100, 108], [128, 118], [152, 106], [120, 98], [142, 124], [108, 126]].map(([x, y], i) =>
    pen.at(x, y, pen.solid(box(-15, -4, 30, 8, 4), i % 2 ? '#4a2418' : '#6b3824', { depth: 3 }), { turn: i * 53 })).join('')
  const rosette = ([x, y]) => pen.solid(ellipse(x, y, 21, 14), '#fffaf2', { depth: 6 }) +
    pen.solid(ellipse(x, y - 9, 13, 9), '#fffaf2', { depth: 4 }) + pen.solid(ellipse(x, y - 22, 12), '#c9182c', { depth: 6 }) +
    pen.glow(x - 4, y - 26, 4, 3) + pen.line(`M${x} ${y - 32}q4 -14 14 -18`, '#5a8a3a', 3)
  return bake(pen, layers, { baked: true }) + shavings + [[76, 112], [180, 112], [102, 136], [156, 136]].map(rosette).join('')
}

function custardTart(pen, x = 128, y = 156, size = 1) {
  const fluted = `M36 0${Array.from({ length: 9 }, () => 'q10.2 13 20.4 0').join('')}L196 46Q190 64 128 64T60 46z`
  const blisters = [[-34, -6, 15, 6], [12, -12, 19, 7], [38, 5, 13, 6], [-8, 8, 17, 6], [-50, 6, 9, 4]].map(([dx, dy, rx, ry]) =>
    pen.path(ellipse(dx, dy, rx, ry), '#8a3f14', 'opacity=".8"')).join('')
  const shell = pen.at(-128, 0, pen.solid(fluted, '#d9963c', { depth: 10 })) + pen.solid(ellipse(0, 0, 93, 32), '#f0b95a', { depth: 10 }) +
    pen.line(ellipse(0, 0, 84, 26), '#d98f35', 3)
  return pen.at(x, y, shell + pen.solid(ellipse(0, 2, 76, 22), '#ffd23f', { depth: 8 }) + blisters +
    pen.glow(-26, -10, 24, 5), { scale: size })
}

// Round biscuits that crack as they bake, with a walnut in the middle.
const walnutCrisps = (pen) =>
  [[76, 186], [180, 186], [128, 150]].map(([x, y]) => {
    const cracks = pen.line(`M${x - 40} ${y - 4}l20 4l-4 10M${x + 20} ${y - 14}l8 10l20 2M${x - 10} ${y + 18}l10 -8`, '#b8702c', 3)
    return lump(pen, ellipse(x, y + 8, 62, 30), '#d98f35', 8) + pen.solid(ellipse(x, y, 62, 30), '#f2b552', { depth: 9 }) + cracks +
      pen.icon('walnut', x - 22, y - 30, 44)
  }).join('') + pen.solid('M92 140Q128 118 164 140Q160 156 150 146Q140 166 130 148Q112 160 92 140z', '#f7a823', { depth: 6 }) +
    pen.icon('walnut', 104, 108, 48)

// A dome of blueberry mousse with the Milky Way on it.
const nightSky = (pen) => {
  const dome = 'M34 194Q30 84 128 80T222 194Q128 226 34 194z'
  const way = pen.line('M22 176Q96 168 128 132T216 96', '#b7a4ff', 22, `opacity=".55" filter="${pen.blur(7)}"`)
  const stars = [[66, 128, 24], [108, 152, 34], [158, 150, 22], [182, 178, 30], [78, 178, 20], [142, 184, 18]].map(([x, y, size]) =>
    pen.icon('star', x - size / 2, y - size / 2, size, { turn: x })).join('')
  return lump(pen, dome, '#3d3a9e', 20) + pen.clip(dome, way) + stars + pen.icon('blueberries', 92, 36, 74)
}

export const showpieces = {
  51007: flossCake,
  51008: brownie,
  51009: (pen) => custardTart(pen),
  51010: napoleon,
  51011: nightSky,
  51012: eclair,
  51013: montBlanc,
  51014: blackForest([{ shape: 'cake', colour: '#8a4d33' }]),
  51015: beanRoll,
  51016: gingerHouse,
  51018: walnutCrisps,
  51020: (pen) => bake(pen, [{ shape: 'tiers', colour: '#f0ac48' }], { baked: true }),
}
