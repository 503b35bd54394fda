// The three kinds of shop, seen from the street, in a box of 512 x 512.
import { dark, light } from '../lib/colour.mjs'
import { box, ellipse, round } from '../lib/pen.mjs'

export const styles = {
  40003: { wall: '#fff0d8', trim: '#4fb8a3', stripe: '#ffffff', sign: 'bubbleTea', door: '#3f9a88', show: ['lemon', 'tangerine', 'strawberry'], plant: 'pottedPlant' },
  40004: { wall: '#ffe1cf', trim: '#f07f7f', stripe: '#fff6e6', sign: 'croissant', door: '#b5653f', show: ['cupcake', 'baguette', 'shortcake'], plant: 'bouquet' },
  40005: { wall: '#a9604a', trim: '#e2553f', stripe: '#ffcf5c', sign: 'drumstick', door: '#6b3a2c', show: ['skewer', 'corn', 'prawn'], plant: 'lantern' },
}

// Scalloped cloth in stripes, from (x, y), `w` wide and `h` deep.
export function awning(pen, x, y, w, h, colour, stripe, count = 8) {
  const step = w / count
  const tongue = (i) => `M${x + i * step} ${y}h${step}v${h - step * 0.4}a${step / 2} ${step * 0.42} 0 0 1 ${-step} 0z`
  const cloth = Array.from({ length: count }, (_, i) => pen.path(tongue(i), pen.linear(i % 2 ? [stripe, dark(stripe, 0.22)] : [light(colour, 0.12), colour, dark(colour, 0.25)])))
  const tips = `M${x} ${y + h - step * 0.4}${Array.from({ length: count }, () => `a${step / 2} ${step * 0.42} 0 0 0 ${step} 0`).join('')}`
  return cloth.join('') + pen.line(tips, dark(colour, 0.5), 3, 'opacity=".25"') + pen.solid(box(x - 6, y - 10, w + 12, 20, 10), light(colour, 0.1), { depth: 7 })
}

export function storefront(pen, shop) {
  const { wall, trim, stripe, sign, door, show, plant } = styles[shop]
  const lit = shop === 40005 ? ['#ffe29a', '#ffb45c'] : ['#d8f3fc', '#fff3dc']
  const window = box(76, 268, 206, 132, 16)
  return (
    pen.shadow(256, 478, 236, 26) +
    pen.solid(round([[52, 120, 26], [460, 120, 26], [460, 476, 12], [52, 476, 12]]), wall, { depth: 18 }) +
    pen.solid(box(52, 440, 408, 38, 8), dark(wall, 0.35), { depth: 7 }) +
    pen.solid(box(66, 258, 226, 152, 22), trim, { depth: 9 }) + pen.path(window, pen.linear(lit)) +
    pen.clip(window, show.map((icon, i) => pen.icon(icon, 84 + i * 66, 322, 62)).join('') + pen.path('M100 268L160 268L110 400L60 400z', '#ffffff', 'opacity=".3"')) + pen.solid(box(60, 392, 238, 20, 9), light(trim, 0.25), { depth: 6 }) +
    pen.solid(round([[322, 256, 44], [432, 256, 44], [432, 462, 8], [322, 462, 8]]), door, { depth: 12 }) + pen.path(round([[340, 276, 30], [414, 276, 30], [414, 384, 10], [340, 384, 10]]), pen.linear(lit)) + pen.solid(ellipse(414, 408, 8), '#ffd166', { depth: 4 }) +
    awning(pen, 40, 176, 432, 78, trim, stripe) +
    pen.solid(box(150, 52, 212, 116, 34), light(trim, 0.05), { depth: 12 }) + pen.path(box(166, 66, 180, 88, 24), '#fff9ee') + pen.icon(sign, 214, 66, 86) +
    pen.icon(plant, 280, 404, 76) + pen.icon(plant, 30, 404, 76)
  )
}
