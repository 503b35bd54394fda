// Bakery food on a canvas of 256 x 256, standing on a plate whose middle is at (128, 207).
// The dough gives the shape; layers { as, colour, icon } follow in the order of the recipe.
import { dark, light, mix } from '../lib/colour.mjs'
import { box, dice, ellipse, round } from '../lib/pen.mjs'

const middle = 128
const tall = (y, h, rx, ry) => `M${middle - rx} ${y}A${rx} ${ry} 0 0 1 ${middle + rx} ${y}V${y + h}A${rx} ${ry} 0 0 1 ${middle - rx} ${y + h}z`

// Each shape draws itself and tells where toppings go: the middle and radii of its top.
const shapes = {
  cake: {
    top: [128, 120, 76, 24],
    paint: (pen, tint) =>
      pen.solid(tall(122, 78, 80, 26), tint, { depth: 14 }) +
      pen.clip(tall(122, 78, 80, 26), pen.line(`M48 160A80 26 0 0 0 208 160`, light(tint, 0.75), 10)) +
      pen.path(ellipse(128, 122, 80, 26), pen.linear([light(tint, 0.45), light(tint, 0.15)], [0, 0, 1, 1])),
  },
  tart: {
    top: [128, 158, 74, 24],
    paint(pen, tint, layer) {
      const wall = `M40 156${Array.from({ length: 9 }, () => 'q9.8 14 19.6 0').join('')}L194 204Q190 222 128 222T62 204z`
      return pen.solid(wall, dark(tint, 0.12), { depth: 10 }) + pen.solid(ellipse(128, 156, 90, 31), tint, { depth: 10 }) + pen.solid(ellipse(128, 157, 73, 22), layer.filling ?? '#ffe08a', { depth: 8 })
    },
  },
  bun: {
    top: [128, 126, 54, 20],
    paint: (pen, tint) => pen.solid('M36 176Q36 104 128 102T220 176Q222 216 128 216T36 176z', tint, { depth: 24 }) + pen.glow(98, 130, 34, 16, '#ffffff', 0.6),
  },
  loaf: {
    top: [128, 120, 78, 18],
    paint: (pen, tint) =>
      pen.solid(round([[40, 132, 30], [216, 132, 30], [206, 214, 18], [50, 214, 18]]), dark(tint, 0.08), { depth: 14 }) +
      pen.solid('M32 140Q30 98 68 102Q78 84 100 98Q128 80 156 98Q178 84 190 102Q226 98 224 140Q190 160 128 158T32 140z', tint, { depth: 14 }) +
      pen.line('M100 100Q108 124 100 150M156 100Q148 124 156 150', dark(tint, 0.3), 4, 'opacity=".5"'),
  },
  toast: {
    top: [128, 136, 58, 30],
    paint: (pen, tint) =>
      pen.solid(round([[50, 186, 20], [206, 186, 20], [198, 222, 10], [58, 222, 10]]), dark(tint, 0.2), { depth: 8 }) +
      pen.solid('M58 194L48 126Q34 92 76 92H180Q222 92 208 126L198 194Q196 204 184 204H72Q60 204 58 194z', dark(tint, 0.1), { depth: 10 }) +
      pen.path('M72 186L64 126Q56 106 82 106H174Q200 106 192 126L184 186Q182 192 176 192H80Q74 192 72 186z', pen.linear([light(tint, 0.7), light(tint, 0.45)])),
  },
  muffin: {
    top: [128, 106, 56, 22],
    paint(pen, tint, layer) {
      const cup = round([[62, 142, 8], [194, 142, 8], [176, 222, 14], [80, 222, 14]])
      const ribs = [84, 106, 128, 150, 172].map((x) => pen.line(`M${x} 146L${128 + (x - 128) * 0.78} 220`, '#ffffff', 5, 'opacity=".45"')).join('')
      return pen.solid(cup, layer.cup ?? '#f58aa0', { depth: 10 }) + ribs + pen.solid('M50 142Q40 108 72 102Q84 72 128 74T184 102Q216 108 206 142Q190 160 128 160T50 142z', tint, { depth: 18 })
    },
  },
  cookie: {
    top: [128, 166, 70, 28],
    paint: (pen, tint) => pen.solid(ellipse(128, 182, 94, 40), dark(tint, 0.2), { depth: 12 }) + pen.solid(ellipse(128, 172, 94, 40), tint, { depth: 14 }),
  },
  croissant: {
    top: [128, 138, 56, 20],
    paint(pen, tint) {
      const tips = pen.solid('M84 150Q44 150 28 198Q34 222 62 212Q84 206 96 196z', dark(tint, 0.1), { depth: 10 }) + pen.solid('M172 150Q212 150 228 198Q222 222 194 212Q172 206 160 196z', dark(tint, 0.1), { depth: 10 })
      const folds = [[74, 146, 20], [182, 146, -20], [100, 130, 9], [156, 130, -9]].map(([x, y, turn]) => pen.at(x, y, pen.solid(box(-26, -26, 52, 84, 25), tint, { depth: 12 }), { turn })).join('')
      return tips + folds + pen.solid(box(100, 98, 56, 100, 27), light(tint, 0.06), { depth: 13 })
    },
  },
  ring: {
    top: [128, 146, 62, 24],
    paint: (pen, tint) =>
      pen.solid('M36 164Q36 112 128 112T220 164Q220 216 128 216T36 164z', tint, { depth: 22 }) + pen.path(ellipse(128, 152, 27, 11), dark(tint, 0.55)) + pen.path(ellipse(128, 157, 22, 7), '#fffaf2', 'opacity=".7"'),
  },
  pizza: {
    top: [128, 170, 76, 27],
    paint: (pen, tint) => pen.solid(ellipse(128, 182, 106, 42), dark(tint, 0.15), { depth: 10 }) + pen.solid(ellipse(128, 173, 106, 42), tint, { depth: 12 }) + pen.path(ellipse(128, 171, 88, 31), '#e8533a'),
  },
  tiers: {
    top: [128, 44, 30, 10],
    paint(pen, tint) {
      const tier = (y, h, rx, sponge) => {
        const body = `M${128 - rx} ${y}A${rx} ${rx * 0.3} 0 0 1 ${128 + rx} ${y}V${y + h}A${rx} ${rx * 0.3} 0 0 1 ${128 - rx} ${y + h}z`
        const beads = Array.from({ length: 7 }, (_, i) => {
          const angle = Math.PI * (0.08 + (i / 6) * 0.84)
          return pen.solid(ellipse(128 + Math.cos(angle) * rx * 0.95, y + Math.sin(angle) * rx * 0.28, rx * 0.15), '#fffaf0', { depth: 4 })
        })
        return pen.solid(body, sponge, { depth: 11 }) + pen.path(ellipse(128, y, rx, rx * 0.3), '#fffaf0') + beads.join('')
      }
      const berries = [[54, 142], [92, 158], [164, 158], [202, 142]].map(([x, y]) => pen.icon('strawberry', x - 16, y - 24, 32)).join('')
      const candles = [[108, '#6ec6ff'], [128, '#ff8fa3'], [148, '#ffd166']].map(([x, colour]) => pen.solid(box(x - 4, 24, 8, 28, 4), colour, { depth: 3 }) + pen.icon('flame', x - 9, 5, 18)).join('')
      return tier(154, 46, 92, '#ffb3c1') + berries + tier(104, 40, 66, tint) + tier(58, 36, 42, '#ffb3c1') + candles
    },
  },
}

// Spots on an oval top, front ones last.
function spots([x, y, rx, ry], count, turn = 0) {
  if (count === 1) return [[x, y]]
  return Array.from({ length: count }, (_, i) => {
    const angle = turn + (i / count) * Math.PI * 2
    return [x + Math.cos(angle) * rx * 0.68, y + Math.sin(angle) * ry * 0.62]
  }).sort((a, b) => a[1] - b[1])
}

const toppings = {
  cream(pen, [x, y, rx], layer) {
    const tint = layer.colour ?? '#fff3e2'
    const tier = (dy, w, h) => pen.solid(ellipse(x, y + dy, rx * w, h), tint, { depth: 7 })
    return tier(-4, 0.78, 18) + tier(-20, 0.55, 15) + pen.solid(`M${x - 20} ${y - 26}Q${x - 12} ${y - 52} ${x + 6} ${y - 54}Q${x + 2} ${y - 44} ${x + 20} ${y - 26}Q${x} ${y - 16} ${x - 20} ${y - 26}z`, tint, { depth: 6 })
  },
  glaze(pen, [x, y, rx, ry], layer) {
    const [l, r] = [x - rx, x + rx]
    const drip = rx / 3
    const d = `M${l} ${y}A${rx} ${ry} 0 0 1 ${r} ${y}q2 ${ry + 14} ${-drip} ${ry * 0.9}q-4 22 ${-drip} 16q-4 -12 ${-drip} 0q-6 20 ${-drip} 4q-6 -14 ${-drip} -2q-14 8 ${-drip} ${-ry * 0.9 - 18}z`
    return pen.solid(d, layer.colour, { depth: 8 }) + pen.glow(x - rx * 0.4, y - ry * 0.35, rx * 0.3, ry * 0.3, '#ffffff', 0.8)
  },
  fruit(pen, top, layer, lift) {
    const size = Math.max(44, top[2] * 0.82)
    return spots([top[0], top[1] - lift, top[2], top[3]], lift ? 1 : 3, 0.5).map(([x, y], i) => pen.icon(layer.icon, x - size / 2, y - size * 0.72, size, { turn: (i - 1) * 14 })).join('')
  },
  scatter(pen, [x, y, rx, ry], layer, lift) {
    const throws = dice(11)
    return Array.from({ length: 22 }, (_, i) => {
      const [angle, far] = [throws() * 6.28, Math.sqrt(throws()) * 0.85]
      const tint = layer.colour ?? ['#ff6f91', '#6ec6ff', '#ffd166', '#8be07a'][i % 4]
      return pen.at(x + Math.cos(angle) * rx * far * (lift ? 0.7 : 1), y - lift * 0.4 + Math.sin(angle) * ry * far, pen.solid(box(-7, -3.5, 14, 7, 3.5), tint, { depth: 2.5 }), { turn: throws() * 180 })
    }).join('')
  },
  floss(pen, [x, y, rx, ry], layer, lift) {
    const throws = dice(21)
    return Array.from({ length: 46 }, (_, i) => {
      const [angle, far] = [throws() * 6.28, Math.sqrt(throws()) * (lift ? 0.7 : 0.95)]
      return pen.at(x + Math.cos(angle) * rx * far, y - lift * 0.55 + Math.sin(angle) * (ry + lift * 0.3) * far, pen.line('M-9 0Q0 -8 9 0', i % 7 ? (i % 2 ? layer.colour : dark(layer.colour, 0.3)) : '#3f7a4a', 4.5), { turn: throws() * 180 })
    }).join('')
  },
  drizzle(pen, [x, y, rx, ry], layer, lift) {
    const step = rx * 0.36
    return pen.line(`M${x - rx * 0.8} ${y + ry * 0.4 - lift}l${step} ${-ry * 1.1}l${step * 0.2} ${ry * 1.3}l${step} ${-ry * 1.4}l${step * 0.3} ${ry * 1.5}l${step} ${-ry * 1.4}l${step * 0.2} ${ry * 1.2}l${step * 0.8} ${-ry}`, layer.colour, 9) + pen.line(`M${x - rx * 0.78} ${y + ry * 0.3 - lift}l${step} ${-ry * 1.1}`, '#ffffff', 3, 'opacity=".5"')
  },
  powder: (pen, [x, y, rx, ry]) => pen.glow(x, y, rx * 1.1, ry * 1.2, '#ffffff', 1) + pen.glow(x, y - 2, rx * 0.8, ry, '#ffffff', 0.9),
}
toppings.leaf = toppings.fruit
toppings.top = toppings.fruit

export function bake(pen, layers, { baked = false } = {}) {
  const [dough = {}, ...rest] = layers
  const shape = shapes[dough.shape] ?? shapes.bun
  const golden = dough.colour ?? '#eda84e'
  const tint = baked ? golden : mix(golden, '#fff0d2', 0.68)
  let lift = 0
  const put = rest.map((layer) => {
    const drawn = (toppings[layer.as] ?? toppings.fruit)(pen, shape.top, layer, lift)
    if (layer.as === 'cream') lift = 34 + lift * 0.3
    return drawn
  })
  return pen.shadow(128, 214, 104, 20, 0.28) + shape.paint(pen, tint, baked ? dough : { ...dough, filling: dough.filling && light(dough.filling, 0.5) }) + put.join('')
}

export function burnt(pen, layers) {
  const shape = shapes[layers[0]?.shape] ?? shapes.bun
  const smoke = 'M96 92q-22 -18 0 -36t0 -36M140 84q22 -18 0 -34t0 -34'
  return pen.shadow(128, 214, 104, 20, 0.28) + shape.paint(pen, '#4a3636', { filling: '#2c2024', cup: '#5d4450' }) + pen.line(smoke, '#6f6270', 12, `opacity=".55" filter="${pen.blur(3)}"`)
}
