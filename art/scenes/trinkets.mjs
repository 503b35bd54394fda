// Small things that lie about in rooms, each in a box of 100 x 100.
import { dark, light } from '../lib/colour.mjs'
import { both, box, ellipse, round } from '../lib/pen.mjs'
import { ink } from '../people/face.mjs'
import { paint } from '../signs/paints.mjs'

const teddy = (pen, colour = '#c98a52') =>
  both((side) => pen.solid(ellipse(50 + side * 22, 16, 12), colour, { depth: 5 }) +
    pen.path(ellipse(50 + side * 22, 17, 6), '#f6d3a8')) +
  both((side) => pen.solid(ellipse(50 + side * 24, 88, 15, 10), colour, { depth: 5 }) +
    pen.at(50 + side * 29, 64, pen.solid(ellipse(0, 0, 9, 14), colour, { depth: 4 }), { turn: side * -30 })) +
  pen.solid(ellipse(50, 70, 25, 24), colour, { depth: 7 }) + pen.path(ellipse(50, 72, 14, 15), '#f6d3a8') +
  pen.solid(ellipse(50, 32, 31, 26), colour, { depth: 8 }) + pen.path(ellipse(50, 40, 13, 10), '#f6d3a8') +
  both((side) => pen.path(ellipse(50 + side * 14, 30, 3.4, 4.4), ink)) + pen.path(ellipse(50, 36, 4, 3), ink) +
  pen.line('M45 43Q50 47 55 43', ink, 2.4)

const hamper = (pen) =>
  pen.solid(round([[8, 34, 8], [92, 34, 8], [82, 94, 12], [18, 94, 12]]), '#d9a066', { depth: 9 }) +
  pen.line('M20 54H80M22 70H78M32 44L36 88M50 44V88M68 44L64 88', dark('#d9a066', 0.3), 3.5, 'opacity=".7"') +
  pen.solid(box(4, 26, 92, 15, 7.5), '#ebbd86', { depth: 5 })

const painting = (pen) =>
  pen.solid(box(6, 12, 88, 76, 8), paint.wood, { depth: 7 }) + pen.path(box(17, 23, 66, 54, 3), '#a9dcf5') +
  pen.clip(box(17, 23, 66, 54, 3), pen.solid(ellipse(34, 78, 30, 22), '#8fcf6a', { depth: 6 }) +
    pen.solid(ellipse(72, 80, 28, 18), '#6dbb45', { depth: 6 })) + pen.path(ellipse(66, 38, 7), '#ffd45c')

const note = (pen) =>
  pen.solid(box(14, 8, 72, 84, 8), '#fff3cf', { depth: 7 }) + pen.line('M28 34H72M28 50H72M28 66H54', paint.line, 5) +
  pen.solid(ellipse(50, 13, 7), paint.coral, { depth: 3 })

const laptop = (pen) =>
  pen.solid(box(14, 14, 72, 54, 7), '#6a5a7c', { depth: 6 }) +
  pen.path(box(20, 20, 60, 42, 3), pen.linear(['#d6f1ff', '#8fd0f0'])) + pen.icon('heart', 39, 30, 22) +
  pen.solid(round([[14, 68, 3], [86, 68, 3], [98, 84, 5], [2, 84, 5]]), paint.steel, { depth: 4 })

const globe = (pen) =>
  pen.line('M74 14A42 42 0 0 1 58 80', paint.gold, 6) + pen.solid(ellipse(46, 44, 34), paint.sky, { depth: 9 }) +
  pen.clip(ellipse(46, 44, 34), pen.solid('M20 20Q44 8 48 24Q58 34 42 42Q30 58 18 44z', paint.leaf, { depth: 4 }) +
    pen.solid('M54 50Q76 40 84 56Q72 80 56 72z', paint.leaf, { depth: 4 })) +
  pen.solid(box(50, 78, 8, 12, 2), paint.gold, { depth: 3 }) + pen.solid(box(30, 87, 48, 9, 4), paint.wood, { depth: 4 })

const fileBox = (pen) =>
  [[20, paint.sky], [27, paint.gold], [34, paint.rose]].map(([y, colour], i) =>
    pen.solid(box(18 + i * 3, y - 10, 62 - i * 3, 40, 4), colour, { depth: 4 })).join('') +
  pen.solid(box(8, 40, 84, 52, 8), '#e2b273', { depth: 8 }) + pen.path(box(32, 56, 36, 16, 4), paint.paper)

const pushpin = (pen) =>
  pen.at(50, 50, pen.line('M0 10V46', '#8f8aa6', 5) + pen.solid(ellipse(0, -18, 26), paint.coral, { depth: 9 }) +
    pen.glow(-9, -28, 8, 6), { turn: 20 })

const medal = (pen, colour = paint.gold) =>
  both((side) =>
    pen.solid(round([[50 - side * 26, 4, 2], [50 - side * 8, 4, 2], [50 + side * 12, 46, 2], [50 - side * 4, 50, 2]]), side > 0 ? paint.coral : dark(paint.coral, 0.2), { depth: 4 })) +
  pen.solid(ellipse(50, 66, 29), colour, { depth: 8 }) + pen.line(ellipse(50, 66, 21), dark(colour, 0.25), 3) +
  pen.icon('star:#fff6d8', 36, 51, 28)

const duck = (pen) =>
  pen.solid('M10 58Q18 50 30 56Q46 60 50 50Q94 46 94 66Q92 92 50 92T10 58z', '#ffd02e', { depth: 10 }) +
  pen.solid(ellipse(40, 34, 24, 23), '#ffd02e', { depth: 8 }) +
  pen.solid('M20 36Q4 34 5 42Q8 50 24 46z', '#ff8a2e', { depth: 4 }) + pen.path(ellipse(33, 29, 3.4, 4.4), ink) +
  pen.line('M58 68Q72 76 82 64', dark('#ffd02e', 0.3), 4)

const toothbrush = (pen) =>
  pen.solid(round([[28, 54, 4], [72, 54, 4], [66, 95, 7], [34, 95, 7]]), '#bfe6f7', { depth: 6 }) +
  pen.at(58, 38, pen.solid(box(-4, -34, 8, 60, 4), paint.teal, { depth: 3 }) +
    pen.path(box(4, -33, 8, 18, 2), paint.paper), { turn: 16 }) +
  pen.at(40, 40, pen.solid(box(-4, -30, 8, 56, 4), paint.rose, { depth: 3 }) +
    pen.path(box(-12, -29, 8, 18, 2), paint.paper), { turn: -14 }) +
  pen.path(round([[29, 62, 2], [71, 62, 2], [66, 95, 7], [34, 95, 7]]), '#9fd8f0', 'opacity=".75"')

const soap = (pen) =>
  pen.solid(box(10, 44, 80, 44, 18), '#f6a9c0', { depth: 10 }) +
  pen.solid(box(24, 54, 52, 22, 10), light('#f6a9c0', 0.25), { depth: 4 }) +
  [[24, 30, 11], [48, 22, 8], [66, 34, 9], [80, 18, 6]].map(([x, y, r]) => pen.path(ellipse(x, y, r), '#d6f1ff') +
    pen.line(ellipse(x, y, r), '#a9d8f0', 2) + pen.path(ellipse(x - r * 0.35, y - r * 0.35, r * 0.22), '#ffffff')).join('')

const paperRoll = (pen) =>
  pen.solid('M30 12H74Q92 14 92 44T74 76H30z', '#fffaf4', { depth: 8 }) +
  pen.solid('M8 44H52V94Q40 88 30 94T8 92z', '#fffaf4', { depth: 5 }) +
  pen.solid(ellipse(30, 44, 22, 32), '#f3e9e2', { depth: 6 }) + pen.solid(ellipse(30, 44, 8, 12), '#c9a27a', { depth: 4 })

const kitchenKnife = (pen) =>
  pen.at(50, 50, pen.solid('M-12 -48Q16 -34 14 12H-12z', paint.steel, { depth: 5 }) +
    pen.solid(box(-12, 10, 18, 40, 6), '#6a4a3c', { depth: 5 }) +
    [22, 36].map((y) => pen.path(ellipse(-3, y, 2.2), paint.steel)).join(''), { turn: 34 })

const lotion = (pen) =>
  pen.line('M50 24V12H70', paint.plum, 7) + pen.solid(box(40, 22, 20, 16, 4), paint.plum, { depth: 4 }) +
  pen.solid(box(24, 34, 52, 62, 15), '#9fd8cc', { depth: 9 }) + pen.path(box(34, 54, 32, 26, 6), paint.paper) +
  pen.icon('blossom', 40, 57, 20)

const lipstick = (pen) =>
  pen.solid('M36 48V22Q38 8 64 6V48z', '#ee4f6a', { depth: 6 }) + pen.solid(box(32, 40, 36, 18, 3), paint.gold, { depth: 4 }) +
  pen.solid(box(27, 54, 46, 41, 6), paint.plum, { depth: 7 })

const moneyBag = (pen) =>
  pen.solid('M36 26Q26 8 36 6Q50 14 64 6Q74 8 64 26z', '#d9a066', { depth: 5 }) +
  pen.solid('M36 28H64Q94 54 90 78Q86 95 50 95T10 78Q6 54 36 28z', '#e2b273', { depth: 11 }) +
  pen.line('M34 28H66', paint.coral, 7) + pen.icon('coin', 32, 46, 36)

const bulb = (pen) =>
  pen.glow(50, 42, 48, 44, '#fff0a8', 0.9) +
  pen.solid('M50 6C78 6 88 28 84 46C81 58 68 62 66 76H34C32 62 19 58 16 46C12 28 22 6 50 6z', '#ffd84a', { depth: 10 }) +
  pen.line('M40 72V54L50 60L60 54V72', '#e8952e', 4) + pen.solid(box(34, 76, 32, 18, 6), paint.steel, { depth: 5 }) +
  pen.line('M36 85H64', '#8f8aa6', 3)

const sparkles = (pen) => pen.icon('spark', 2, 16, 80) + pen.icon('spark', 62, 4, 36) + pen.icon('spark', 68, 64, 28)

const balloon = (pen, colour = paint.coral) =>
  pen.line('M50 76Q42 86 52 97', paint.plum, 3) +
  pen.solid('M50 4C76 4 86 24 84 40C80 60 62 72 54 74L58 81H42L46 74C38 72 20 60 16 40C14 24 24 4 50 4z', colour, { depth: 11 }) +
  pen.glow(34, 28, 8, 12)

export const trinkets = {
  teddy, hamper, painting, note, laptop, globe, fileBox, pushpin, medal, duck, toothbrush, soap, paperRoll, kitchenKnife, lotion, lipstick, moneyBag, bulb, sparkles, balloon,
  silverMedal: (pen) => medal(pen, '#c9cddb'), bronzeMedal: (pen) => medal(pen, '#d9965c'),
}
