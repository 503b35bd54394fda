// Fillings of bowls: broths, noodles, rice. Drawn around (0, 0) for an opening with the radii 96 and 56.
import { dark, light } from '../lib/colour.mjs'
import { dice, ellipse } from '../lib/pen.mjs'

const pools = [[-74, 8, 13], [-46, 28, 9], [64, 24, 12], [80, -8, 9], [-20, 38, 8], [28, 38, 11], [-86, -12, 7], [48, -32, 8],
  [-52, -30, 9]]

// `oil` floats on it in pools.
export const broth = (colour, oil) => (pen) =>
  pen.path(ellipse(0, 0, 96, 56), pen.radial([light(colour, 0.25), colour, dark(colour, 0.2)], [0.42, 0.35, 0.65])) +
  (oil ? pools.map(([x, y, r]) => pen.path(ellipse(x, y, r, r * 0.55), oil, 'opacity=".75"') +
    pen.glow(x - r * 0.3, y - r * 0.2, r * 0.5, r * 0.3)).join('') : '') +
  pen.glow(-50, -26, 44, 12, '#ffffff', 0.4)

// A strand with a dark edge, which sets it off from its neighbours.
const strand = (pen, d, colour, width) =>
  pen.line(d, dark(colour, 0.42), width + 3) + pen.line(d, colour, width) +
    pen.line(d, light(colour, 0.6), width * 0.3, 'opacity=".8" transform="translate(-1 -1.5)"')

// A nest: rings that don't quite close, and a folded skein across it.
export const noodles = (colour, width = 7) => (pen) => {
  const throws = dice(17)
  const step = width + 2.5
  const rings = Array.from({ length: Math.floor(84 / step) }, (_, i) => {
    const rx = 88 - i * step
    const [from, x, y] = [throws() * 6.28, throws() * 8 - 4, -4 - i * 0.9]
    const point = (angle) => `${(x + Math.cos(angle) * rx).toFixed(1)} ${(y + Math.sin(angle) * rx * 0.46).toFixed(1)}`
    return strand(pen, `M${point(from)}A${rx} ${rx * 0.46} 0 1 1 ${point(from + 5.4)}`, colour, width)
  })
  const skein = [0, 1, 2, 3, 4].map((i) => {
    const y = -22 + i * step * 0.8
    return strand(pen, `M-70 ${y + 12}Q-40 ${y - 22} 0 ${y - 4}T66 ${y - 12}`, colour, width)
  })
  return pen.path(ellipse(0, 0, 92, 43), dark(colour, 0.35)) + rings.join('') + skein.join('')
}

// Broad ribbons, for noodles that are torn or cut by hand.
export const ribbons = (colour, width = 17) => (pen) => {
  const folds = ['M-82 4Q-50 -34 -6 -18T74 -20', 'M-74 22Q-30 -14 14 6T84 2', 'M-40 -30Q0 -42 40 -24T82 -8', 'M-58 34Q-20 10 22 24T70 20',
    'M-84 -8Q-60 16 -22 4T40 -14']
  return pen.path(ellipse(0, 0, 92, 43), dark(colour, 0.45)) + folds.map((d) => strand(pen, d, colour, width)).join('')
}

export const grain = (pen, i) => pen.path(ellipse(0, 0, 6.4, 3.1), '#c97f1e') +
  pen.path(ellipse(-0.6, -0.9, 5.6, 2.4), i % 2 ? '#ffe08a' : '#ffcc4e')

// A mound of rice; `grains` may have several colours.
export const rice = (colour = '#fffdf6', grains = [light(colour, 0.6), dark(colour, 0.1)], rise = 34) => (pen) => {
  const throws = dice(29)
  const mound = `M-92 2Q-84 ${-rise - 8} 0 ${-rise - 12}T92 2Q80 44 0 44T-92 2z`
  const corns = Array.from({ length: 90 }, (_, i) => {
    const [angle, far] = [throws() * 6.28, Math.sqrt(throws())]
    const y = Math.sin(angle) * (24 + rise / 2) * far - rise / 2 + 6
    const corn = pen.path(ellipse(0, 0, 6.4, 3.1), dark(colour, 0.28)) + pen.path(ellipse(-0.6, -0.9, 5.6, 2.4), grains[i % grains.length])
    return pen.at(Math.cos(angle) * 80 * far, y, corn, { turn: throws() * 180 })
  })
  return pen.solid(mound, colour, { depth: 14 }) + pen.clip(mound, corns.join(''))
}

// A ladle of sauce that has run a little.
export const sauce = (colour, scale = 1) => (pen) =>
  pen.at(0, 0, pen.solid('M-54 4Q-58 -20 -24 -18Q0 -32 26 -18Q58 -20 54 6Q50 26 22 18Q4 32 -16 20Q-48 28 -54 4z', colour, { depth: 8 }) +
    pen.glow(-18, -10, 22, 7), { scale })

export const syrup = (pen) =>
  pen.solid('M-72 -4Q-70 -26 -40 -22Q0 -38 40 -24Q72 -28 74 -2Q74 14 60 12Q54 34 42 14Q26 8 16 22Q8 40 -4 20Q-20 8 -32 20Q-44 36 -52 14Q-72 14 -72 -4z', '#7a3414', { depth: 8 }) + pen.glow(-20, -16, 34, 7, '#ffffff', 0.9)

// Cheese from the grill: blistered, brown at the edge.
export const gratin = (pen) => {
  const throws = dice(14)
  const blisters = Array.from({ length: 13 }, () =>
    pen.path(ellipse(throws() * 136 - 68, throws() * 60 - 32, 7 + throws() * 9, 4 + throws() * 5), '#c9702a', 'opacity=".75"'))
  return pen.solid(ellipse(0, 0, 92, 52), '#ffc94a', { depth: 12 }) + blisters.join('') + pen.glow(-34, -22, 36, 10, '#ffffff', 0.8)
}

// Eggs and starch, set in the pan.
export const omelette = (pen) => {
  const edge = 'M-86 2Q-92 -34 -52 -34Q-30 -54 4 -42Q40 -54 58 -32Q94 -30 88 4Q92 34 54 34Q28 52 -4 42Q-42 52 -56 32Q-90 32 -86 2z'
  return pen.at(0, 4, pen.path(edge, '#4a1f2e', 'opacity=".3"')) + pen.solid(edge, '#e09a32', { depth: 9 }) +
    pen.at(0, -2, pen.solid(edge, '#ffcf4a', { depth: 9 }), { scale: 0.88 })
}
