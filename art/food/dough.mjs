// Buns, dumplings, breads and pancakes, drawn around (0, 0).
import { box, dice, ellipse } from '../lib/pen.mjs'
import { lump, ring, seed, strew } from './garden.mjs'

const cream = '#fff6e6'

// Folds that run from the top knot to the rim.
const pleats = (pen, colour, reach, top = -28) =>
  [-0.9, -0.62, -0.32, 0, 0.32, 0.62, 0.9].map((side) =>
    pen.line(`M${side * 8} ${top}Q${side * reach * 0.9} ${top + 6} ${side * reach} ${top + 34 - Math.abs(side) * 10}`, colour, 3.2,
    'opacity=".75"')).join('')

export const bun = (pen) =>
  lump(pen, 'M-44 10Q-46 -30 0 -34T44 10Q38 32 0 32T-44 10z', cream, 12) + pleats(pen, '#d9bfa0', 36) +
    pen.solid('M-9 -28Q-6 -40 3 -38Q12 -36 8 -27Q0 -22 -9 -28z', cream, { depth: 4 })

// Fried in the pan: a golden foot, sesame and scallions on top; `friedFoot` is one turned over.
export const friedBun = (pen) =>
  lump(pen, 'M-41 8Q-42 -32 0 -35T41 8Q40 30 0 31T-41 8z', cream, 12) + pleats(pen, '#e0c8a8', 28, -30) +
  pen.solid('M-41 8Q-30 20 0 21T41 8Q40 30 0 31T-41 8z', '#d98a2c', { depth: 6 }) +
  pen.at(0, -22, strew(seed, 7, 22, 8)(pen) + strew(ring, 5, 18, 8, 1)(pen), { scale: 0.9 })
export const friedFoot = (pen) =>
  lump(pen, 'M-42 2Q-40 -28 0 -30T42 2Q40 34 0 34T-42 2z', cream, 10) + pen.solid(ellipse(0, -3, 35, 23), '#e09a3a', { depth: 9 }) +
    pen.line(ellipse(0, -3, 22, 13), '#a8601e', 5, 'opacity=".55"')

// Translucent, with the prawn shining through.
export const prawnDumpling = (pen) => {
  const skin = 'M-42 14Q-46 -6 -30 -16Q-22 -30 -10 -25Q0 -36 10 -25Q22 -30 30 -16Q46 -6 42 14Q30 28 0 28T-42 14z'
  const filling = [[-16, 8, 17, 11], [6, 5, 15, 12], [25, 10, 10, 8]].map(([x, y, rx, ry]) =>
    pen.path(ellipse(x, y, rx, ry), '#ff9a7a', `opacity=".85" filter="${pen.blur(3.5)}"`)).join('')
  const folds = [-30, -18, -6, 6, 18, 30].map((x) => pen.line(`M${x * 0.75} -22Q${x * 0.9} -12 ${x} -2`, '#d9b5a6', 3)).join('')
  return lump(pen, skin, '#fff4ec', 10) + pen.clip(skin, filling) + folds + pen.glow(-18, 4, 12, 5) + pen.glow(14, -14, 12, 5)
}

export const wonton = (pen) =>
  lump(pen, 'M-34 4Q-46 -14 -32 -20Q-22 -12 -12 -16Q0 -30 14 -16Q26 -12 36 -20Q46 -10 34 6Q26 24 0 24T-34 4z', '#fff0e0', 8) +
  pen.path(ellipse(0, 4, 19, 12), '#f0a08a', `opacity=".75" filter="${pen.blur(3)}"`) +
    pen.line('M-22 -8Q-12 -2 -10 4M22 -8Q12 -2 10 4M0 -18V-8', '#e0bfa8', 2.6)

export const toast = (pen) => lump(pen, ellipse(0, 0, 30, 18), '#c9823a', 5) + pen.solid(ellipse(0, -3, 25, 14), '#f5d08a', { depth: 4 })

export const flatbread = (pen) => {
  const throws = dice(12)
  const spots = Array.from({ length: 12 }, () =>
    pen.path(ellipse(throws() * 150 - 75, throws() * 64 - 32, 8 + throws() * 6, 4 + throws() * 3), '#b8702c', 'opacity=".6"')).join('')
  return lump(pen, ellipse(0, 0, 112, 62), '#e8ad5c', 12) + pen.solid(ellipse(0, 0, 88, 45), '#f0c27a', { depth: 6 }) + spots
}

// One dumpling as wide as its basket, full of soup, with a straw.
export const soupBun = (pen) =>
  lump(pen, 'M-90 6Q-86 -38 0 -42T90 6Q84 44 0 44T-90 6z', '#fff3de', 14) +
    pen.path(ellipse(0, 14, 60, 18), '#ffc27a', `opacity=".6" filter="${pen.blur(7)}"`) +
  Array.from({ length: 13 }, (_, i) => pen.line(`M${(i - 6) * 2} -30Q${(i - 6) * 9} -28 ${(i - 6) * 13.4} ${12 - Math.abs(i - 6) * 2.4}`,
    '#d9b88f', 3.4, 'opacity=".8"')).join('') +
  pen.solid(ellipse(0, -32, 15, 8), '#ff9a2e', { depth: 4 }) + pen.line('M8 -34L31 -82', '#e2455c', 11) +
    pen.line('M6 -40L26 -80', '#ffb0ba', 3)

// Rice cakes, fried golden.
export const riceCake = (pen) => lump(pen, box(-44, -15, 88, 30, 11), '#f2b552', 9) + pen.glow(-12, -7, 24, 5)
export const octopusBall = (pen) =>
  lump(pen, ellipse(0, 0, 33, 30), '#d9913f', 12) + pen.solid('M-25 -8Q-18 -30 2 -30T27 -6Q20 8 12 -2Q4 12 -4 0Q-14 10 -25 -8z', '#6b2c14',
    { depth: 6 }) +
  pen.line('M-16 -14L-6 -22L2 -10L12 -20L18 -8', '#fff6dc', 4) + pen.glow(-10, -20, 8, 4)
