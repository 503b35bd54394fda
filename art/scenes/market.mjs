// The market's stalls as wide pictures for the top of a page, 1000 x 360, the goods in the middle.
import { dark } from '../lib/colour.mjs'
import { box, picture, round } from '../lib/pen.mjs'
import { awning } from './storefront.mjs'

const crate = (pen, x, icon, colour = '#c98b5a') => {
  const heap = [[10, 12], [60, 6], [110, 12], [34, -26], [86, -28]].map(([dx, y], i) =>
    pen.icon(icon, x + dx - 14, 174 + y, 74, { turn: i * 23 - 40 })).join('')
  return heap + pen.solid(round([[x - 8, 234, 8], [x + 168, 234, 8], [x + 156, 312, 10], [x + 4, 312, 10]]), colour, { depth: 10 }) +
    pen.line(`M${x} 272H${x + 160}`, dark(colour, 0.3), 5, 'opacity=".6"')
}
const standing = (pen, icon, x, size) => pen.shadow(x + size / 2, 304, size * 0.42, 12) + pen.icon(icon, x, 310 - size, size)
const rows = (pen, icons, x, size, step) => icons.map((icon, i) => standing(pen, icon, x + i * step, size)).join('')

const books = (pen) => {
  const colours = ['#f0605a', '#5aa0d6', '#ffc94a', '#7cc27a', '#b79ae0', '#ff9f6a']
  const spine = (i) => pen.solid(box(84 + i * 42, 176 - (i % 3) * 14, 38, 134 + (i % 3) * 14, 6), colours[i % 6], { depth: 7 }) +
    pen.path(box(92 + i * 42, 204, 22, 10, 3), '#fff6e0')
  return Array.from({ length: 9 }, (_, i) => spine(i)).join('') + standing(pen, 'openBook', 480, 150) +
    standing(pen, 'cookbook', 650, 148) + standing(pen, 'cookbook', 770, 130)
}

const stalls = {
  ingredient: { tint: '#7cc24a', goods: (pen) => crate(pen, 70, 'tangerine') + crate(pen, 262, 'lemon') + crate(pen, 454, 'strawberry') +
    crate(pen, 646, 'greens') + standing(pen, 'milk', 828, 122) },
  bookStore: { tint: '#5aa0d6', goods: books },
  grocery: { tint: '#ff9138', goods: (pen) => rows(pen, ['shirt', 'sunHat', 'eggs', 'energyDrink', 'lotus', 'spectacles'], 74,
    134, 144) },
  bank: { tint: '#4fb8a3', goods: (pen) => rows(pen, ['gems', 'moneyBag', 'coin', 'gift', 'bolt'], 92, 146, 168) },
}

function stall(pen, { tint, goods }) {
  const posts = [28, 936].map((x) => pen.solid(box(x, 60, 36, 270, 8), '#c98b5a', { depth: 8 })).join('')
  const shade = pen.path(box(46, 70, 908, 250, 10), pen.linear([dark('#ffe6bd', 0.28), '#fff0d2']))
  const lamps = [250, 500, 750].map((x) => pen.glow(x, 150, 120, 70, '#fff3b0', 0.7)).join('')
  return pen.shadow(500, 344, 490, 14) + shade + lamps + posts + goods(pen) +
    pen.solid(box(8, 304, 984, 42, 14), '#dca069', { depth: 10 }) + awning(pen, 4, 10, 992, 92, tint, '#fffaf0', 14)
}

export function* marketStalls() {
  for (const [name, look] of Object.entries(stalls)) yield { path: `Sprites/market/${name}`,
    svg: picture(1000, 360, (pen) => stall(pen, look)) }
}
