// Things that stand in every kitchen, each in a box of 256 x 256.
import { dark, light } from '../lib/colour.mjs'
import { box, ellipse, picture, round } from '../lib/pen.mjs'
import { styles } from './storefront.mjs'

// Where finished food waits on the counter: a coaster, a cake stand, a board.
const containers = {
  40003: (pen) => pen.shadow(128, 218, 104, 22) + pen.solid(ellipse(128, 208, 100, 27), '#c98b5a', { depth: 8 }) + pen.path(ellipse(128, 204, 82, 20), '#e6b98a') + pen.line(ellipse(128, 204, 60, 14), '#c98b5a', 3, 'opacity=".6"'),
  40004: (pen) => pen.shadow(128, 226, 96, 16) + pen.solid(round([[104, 202, 6], [152, 202, 6], [172, 230, 8], [84, 230, 8]]), '#f7b8bf', { depth: 7 }) + pen.solid(ellipse(128, 204, 116, 29), '#ffd9dc', { depth: 9 }) + pen.path(ellipse(128, 200, 96, 20), '#fff4f2'),
  40005: (pen) => pen.shadow(128, 216, 118, 20) + pen.solid(round([[26, 176, 20], [230, 176, 20], [246, 222, 22], [10, 222, 22]]), '#b5743f', { depth: 9 }) + pen.path(round([[38, 184, 14], [218, 184, 14], [230, 210, 16], [26, 210, 16]]), light('#b5743f', 0.25)),
}

const props = {
  bin: (pen, { trim }) =>
    pen.shadow(128, 236, 82, 15) + pen.solid(round([[62, 92, 10], [194, 92, 10], [180, 236, 18], [76, 236, 18]]), trim, { depth: 14 }) + pen.line('M100 116L106 214M128 116V214M156 116L150 214', dark(trim, 0.4), 8, 'opacity=".45"') + pen.solid(box(48, 66, 160, 34, 15), light(trim, 0.2), { depth: 8 }) + pen.line('M106 64Q106 44 128 44T150 64', dark(trim, 0.15), 11),
  binOpen: (pen, { trim }) =>
    pen.shadow(128, 236, 82, 15) + pen.at(60, 88, pen.solid(box(-6, -34, 160, 32, 15), light(trim, 0.2), { depth: 8 }), { turn: -22 }) + pen.path(ellipse(128, 94, 68, 14), dark(trim, 0.8)) + pen.solid('M60 92Q128 122 196 92L180 220Q178 236 164 236H92Q78 236 76 220z', trim, { depth: 14 }) + pen.line('M100 122L106 214M128 126V214M156 122L150 214', dark(trim, 0.4), 8, 'opacity=".45"'),
  menu: (pen, { trim, sign }) =>
    pen.shadow(128, 240, 92, 12) + pen.line('M76 60L54 238M180 60L202 238', '#a9744c', 14) + pen.solid(box(40, 22, 176, 176, 20), '#c98b5a', { depth: 9 }) + pen.path(box(56, 38, 144, 144, 10), '#4a4258') + pen.icon(sign, 92, 44, 72) + pen.line('M76 132H180M76 152H160M76 170H172', '#fff3dc', 6, 'opacity=".85"') + pen.path(ellipse(128, 22, 10), trim),
  takeOutScreen: (pen, { trim }) =>
    pen.shadow(128, 236, 84, 14) + pen.solid(round([[92, 196, 6], [164, 196, 6], [186, 236, 10], [70, 236, 10]]), '#8c8199', { depth: 7 }) + pen.solid(box(24, 36, 208, 168, 26), '#5f5470', { depth: 12 }) + pen.path(box(40, 52, 176, 136, 14), pen.linear(['#fff6e6', '#ffe3bd'])) + pen.icon('scooter', 76, 66, 104) + pen.solid(box(40, 160, 176, 28, 10), trim, { depth: 6 }),
  bell: (pen) => pen.shadow(128, 220, 92, 16) + pen.solid(ellipse(128, 206, 94, 22), '#5f5470', { depth: 8 }) + pen.solid('M46 196Q46 96 128 96T210 196Q128 216 46 196z', '#f6c74d', { depth: 18 }) + pen.solid(ellipse(128, 86, 15), '#ffdf85', { depth: 6 }) + pen.glow(92, 130, 22, 20),
}

export function* kitchenProps(shop) {
  yield { path: `Sprites/${shop}/scene/container`, svg: picture(256, 256, containers[shop]) }
  for (const [name, paint] of Object.entries(props)) yield { path: `Sprites/${shop}/scene/${name}`, svg: picture(256, 256, (pen) => paint(pen, styles[shop])) }
}
