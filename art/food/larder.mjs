// Sweet things, drinks and jars, each in a box of 100 x 100.
import { dark, light } from '../lib/colour.mjs'
import { box, ellipse, round } from '../lib/pen.mjs'

const cheese = (pen) =>
  pen.solid(round([[6, 50, 4], [64, 12, 8], [94, 34, 6], [94, 50, 3]]), '#ffe07a', { depth: 5 }) +
  pen.solid(round([[6, 48, 4], [95, 48, 4], [95, 88, 8], [6, 88, 8]]), '#ffc93a', { depth: 8 }) +
  [[28, 66, 8], [56, 76, 6], [72, 60, 7]].map(([x, y, r]) => pen.solid(ellipse(x, y, r), '#e89e1e', { depth: 3 })).join('') +
  pen.path(ellipse(62, 34, 9, 4.5), '#f0b52e')

const honeyPot = (pen) =>
  pen.solid('M18 34Q4 56 14 80Q20 95 34 95H66Q80 95 86 80Q96 56 82 34z', '#d98a4a', { depth: 11 }) +
  pen.path(box(28, 52, 44, 28, 8), '#fff3dc') +
  pen.solid(round(Array.from({ length: 6 }, (_, i) => [50 + Math.cos(i * 1.047) * 10, 66 + Math.sin(i * 1.047) * 10, 2])), '#ffbe2e', { depth: 3 }) +
  pen.solid(box(13, 22, 74, 15, 7), '#b5693a', { depth: 5 }) +
  pen.solid('M20 22Q20 14 32 14H68Q80 14 80 22V32Q80 40 74 40T68 32Q66 28 62 32V42Q62 50 55 50T48 42V34Q44 28 40 32Q38 38 33 38T26 32Q20 32 20 22z', '#ffc42e', { depth: 6 }) +
  pen.line('M60 16L72 4', '#b5693a', 7)

const iceCube = (pen) => {
  const cube = round([[50, 5, 9], [92, 24, 10], [92, 74, 10], [50, 95, 9], [8, 74, 10], [8, 24, 10]])
  return pen.solid(cube, '#8fd6f7', { depth: 8 }) +
    pen.path(round([[50, 9, 6], [88, 26, 6], [50, 45, 5], [12, 26, 6]]), '#dcf5ff', 'opacity=".9"') +
    pen.path('M50 47L89 29V72Q89 76 85 78L50 92z', '#4fa8e0', 'opacity=".35"') +
    pen.line('M20 40V62', '#ffffff', 6, 'opacity=".85"') + pen.path(ellipse(68, 62, 4, 5), '#ffffff', 'opacity=".6"')
}

const pudding = (pen) =>
  pen.solid(ellipse(50, 85, 47, 10), '#e3e6f2', { depth: 4 }) +
  pen.solid('M28 26H72L84 78Q84 86 50 87T16 78z', '#ffd27a', { depth: 10 }) +
  pen.solid('M28 28Q28 18 50 18T72 28L75 42Q70 52 64 44Q58 38 52 48Q46 56 40 46Q34 40 25 43z', '#9a4f22', { depth: 6 }) +
  pen.glow(40, 25, 10, 4)

const chocolate = (pen) =>
  pen.at(50, 50, pen.solid(box(-26, -46, 52, 70, 6), '#7a4630', { depth: 6 }) +
    [-13, 13].flatMap((x) => [-34, -11].map((y) =>
        pen.solid(box(x - 10, y - 9, 20, 18, 4), '#8f5638', { depth: 4 }))).join('') +
    pen.solid(round([[-30, 0, 3], [-15, 6, 3], [0, 0, 3], [15, 6, 3], [30, 0, 3], [30, 46, 6], [-30, 46, 6]]), '#ee5a6f', { depth: 7 }) +
    pen.line('M-18 26H18', '#ffd98a', 6), { turn: 16 })

const croissant = (pen) => {
  const piece = (x, y, w, h, turn, colour) => pen.at(x, y, pen.solid(box(-w / 2, -h / 2, w, h, Math.min(w, h) * 0.46), colour, { depth: 7 }), { turn })
  return piece(15, 66, 20, 30, 34, '#d98a3a') + piece(85, 66, 20, 30, -34, '#d98a3a') + piece(27, 50, 27, 44, 30, '#e89c46') +
    piece(73, 50, 27, 44, -30, '#e89c46') + piece(50, 43, 36, 54, 0, '#f0ad56') +
    pen.line('M42 24Q38 42 42 62M60 24Q64 42 60 62', '#c4762c', 3, 'opacity=".65"') + pen.glow(44, 28, 9, 6)
}

const shortcake = (pen) => {
  const sponge = round([[8, 40, 4], [92, 40, 4], [92, 92, 9], [8, 92, 9]])
  return pen.solid(sponge, '#ffd98f', { depth: 7 }) + pen.clip(sponge, pen.line('M0 68H100', '#fffaf2', 10)) +
    [24, 50, 76].map((x) => pen.path(ellipse(x, 68, 6, 3.8), '#f0434f')).join('') +
    pen.solid('M8 46Q6 36 18 34L72 20Q92 17 92 36V48Q86 57 80 48T68 48T56 50T44 48T32 50T20 48Q10 56 8 46z', '#fffaf2', { depth: 6 }) +
    pen.icon('strawberry', 36, -1, 38)
}

const cupcake = (pen) =>
  pen.solid(round([[16, 54, 5], [84, 54, 5], [74, 95, 8], [26, 95, 8]]), '#4fb8a3', { depth: 7 }) +
  pen.line('M34 62L38 90M50 62V90M66 62L62 90', '#ffffff', 3.5, 'opacity=".6"') +
  pen.solid('M10 52Q6 38 22 36Q22 22 38 22Q44 8 54 12Q62 14 62 22Q78 22 78 36Q94 38 90 52Q88 62 76 60Q50 66 24 60Q12 62 10 52z', '#ffb0c8', { depth: 9 }) +
  pen.line('M24 38Q48 46 76 36M38 23Q50 28 62 23', '#f58fb0', 3, 'opacity=".8"') +
  pen.solid(ellipse(50, 12, 9), '#e5384a', { depth: 4 })

const cookie = (pen) =>
  pen.solid(ellipse(50, 50, 45), '#e3aa62', { depth: 11 }) +
  [[32, 32, 7], [60, 26, 5.5], [72, 50, 7], [46, 54, 6.5], [26, 62, 5.5], [58, 76, 7]].map(([x, y, r]) =>
    pen.solid(ellipse(x, y, r), '#7a4630', { depth: 4 })).join('')

const bubbleTea = (pen) =>
  pen.at(0, 0, pen.line('M54 40L62 3', '#ec6a55', 8)) +
  pen.solid(round([[19, 26, 4], [81, 26, 4], [72, 95, 9], [28, 95, 9]]), '#eab07c', { depth: 9 }) +
  pen.path(round([[19, 26, 4], [81, 26, 4], [80, 36, 1], [20, 36, 1]]), '#fff3e4', 'opacity=".75"') +
  [[36, 86], [50, 87], [64, 86], [42, 74], [57, 74], [33, 73], [67, 73]].map(([x, y]) =>
    pen.solid(ellipse(x, y, 5.6), '#4a2a2c', { depth: 3 })).join('') +
  pen.line('M29 42L33 66', '#ffffff', 5.5, 'opacity=".7"') + pen.solid(box(13, 17, 74, 12, 6), '#fffaf2', { depth: 4 })

const softIce = (pen) =>
  pen.solid(round([[30, 54, 4], [70, 54, 4], [56, 97, 6], [44, 97, 6]]), '#e8aa5c', { depth: 6 }) +
  pen.line('M38 62L56 84M48 60L60 74M62 62L44 84M52 60L40 74', '#c4803a', 2.4) +
  [[50, 49, 30, 11], [50, 36, 23, 11], [50, 23, 15, 10]].map(([x, y, rx, ry]) =>
    pen.solid(ellipse(x, y, rx, ry), '#fff3e0', { depth: 6 })).join('') +
  pen.solid('M38 19Q44 4 56 2Q54 10 62 19Q50 26 38 19z', '#fff3e0', { depth: 4 })

const pottedPlant = (pen) => {
  const leaf = (x, y, turn, size, colour) => pen.at(x, y, pen.solid('M0 0C-16 -10 -16 -32 0 -42C16 -32 16 -10 0 0z', colour, { depth: 5 }) +
      pen.line('M0 -5V-28', dark(colour, 0.35), 2.2), { turn, scale: size })
  return pen.line('M50 66V30', '#5f9a3a', 5) + leaf(48, 62, -66, 0.86, '#5fae45') + leaf(52, 62, 66, 0.86, '#5fae45') +
    leaf(49, 48, -42, 0.86, '#78c455') + leaf(51, 48, 42, 0.86, '#78c455') + leaf(50, 40, 0, 0.86, '#8fd266') +
    pen.solid(round([[25, 64, 3], [75, 64, 3], [68, 96, 7], [32, 96, 7]]), '#e08a5c', { depth: 6 }) +
    pen.solid(box(19, 58, 62, 13, 5), light('#e08a5c', 0.2), { depth: 5 })
}

const doughnut = (pen) => {
  const sprinkles = [[28, 34, 20], [46, 22, -40], [66, 28, 50], [78, 48, -10], [22, 54, 70], [34, 68, -30], [70, 68, 30]]
  return pen.solid(ellipse(50, 53, 45, 43), '#e3aa62', { depth: 9 }) +
    pen.solid('M10 50Q8 12 50 10T90 50Q88 62 80 62T70 70T56 80T42 78T28 74T16 62Q10 60 10 50z', '#ffa3bd', { depth: 8 }) +
    sprinkles.map(([x, y, turn], i) =>
      pen.at(x, y, pen.line('M-3 0H3', ['#ffffff', '#ffd45c', '#7cc4f2'][i % 3], 4), { turn })).join('') +
    pen.solid(ellipse(50, 47, 14, 12), '#c98442', { depth: 3 }) + pen.path(ellipse(50, 49, 11, 9), '#fff1d6')
}

const baguette = (pen) =>
  pen.at(50, 50, pen.solid(box(-52, -15, 104, 30, 15), '#dc9546', { depth: 9 }) +
    [-32, -11, 10, 31].map((x) =>
      pen.at(x, -1, pen.solid(ellipse(0, 0, 5, 11), '#ffe3ae', { depth: 3 }), { turn: 32 })).join(''), { turn: -40, scale: 0.96 })

const loaf = (pen) =>
  pen.solid('M12 48Q2 44 4 30Q8 14 30 14H76Q96 16 96 32Q96 44 88 48V80Q88 88 80 88H20Q12 88 12 80z', '#c9803a', { depth: 8 }) +
  pen.solid('M18 50Q10 44 11 34Q14 22 32 21H60Q78 23 80 34Q80 44 73 50V78Q73 82 68 82H23Q18 82 18 78z', '#ffe3ae', { depth: 7 })

const skewer = (pen) =>
  pen.at(50, 50, pen.line('M0 -50V50', '#c98b5a', 5) +
    pen.solid(round([[0, -48, 6], [20, -17, 6], [-20, -17, 6]]), '#f5dfb8', { depth: 5 }) +
    pen.solid(ellipse(0, -1, 17, 16), '#e8934a', { depth: 6 }) + pen.solid(box(-18, 14, 36, 18, 7), '#b5643a', { depth: 6 }) +
    pen.line('M-10 20L-4 26M4 20L10 26', '#7a3f22', 3), { turn: 32 })

const drumstick = (pen) =>
  pen.line('M64 64L84 84M88 80L88 80M80 88L80 88', '#c99a6a', 21) + pen.line('M64 64L84 84', '#ffeccd', 13) +
  [[89, 80], [80, 89]].map(([x, y]) => pen.solid(ellipse(x, y, 8), '#ffeccd', { depth: 3 })).join('') +
  pen.solid('M14 16Q38 -2 62 20Q80 42 74 68Q72 76 62 74Q36 78 18 60Q-2 36 14 16z', '#c4692f', { depth: 12 }) +
  pen.glow(28, 24, 12, 9) + pen.line('M36 46Q44 56 56 58', '#8a4420', 4, 'opacity=".6"')

const dumpling = (pen) => {
  const folds = [[17, 53, -58], [28, 38, -40], [43, 29, -18], [59, 28, 4], [74, 36, 28], [85, 49, 48]]
  return pen.solid('M4 66Q4 34 32 22Q58 12 80 28Q96 42 96 66Q90 86 50 86T4 66z', '#ffeccb', { depth: 11 }) +
    folds.map(([x, y, turn]) => pen.at(x, y, pen.line('M-5 -6Q4 2 -1 12', '#d9a86a', 4.5), { turn })).join('') +
    pen.glow(42, 58, 14, 7)
}

const lantern = (pen) =>
  pen.line('M50 2V12M50 84V96', '#ffc62e', 5) + pen.solid('M50 14Q94 16 94 49T50 84T6 49T50 14z', '#ee4f3c', { depth: 11 }) +
  pen.line('M50 15Q26 48 50 83M50 15Q74 48 50 83', '#b8322a', 3, 'opacity=".6"') +
  [8, 79].map((y) => pen.solid(box(32, y, 36, 10, 4), '#ffc62e', { depth: 4 })).join('')

const teapot = (pen) =>
  pen.line('M76 44Q98 40 94 58T74 74', '#c94a3c', 9) +
  pen.solid('M24 70Q6 66 8 46Q8 40 2 36Q12 30 20 36Q22 50 32 54z', '#ec6a55', { depth: 5 }) +
  pen.solid('M50 28Q84 28 84 62Q84 90 62 90H38Q16 90 16 62Q16 28 50 28z', '#ec6a55', { depth: 11 }) +
  pen.solid('M30 32Q34 18 50 18T70 32Q50 40 30 32z', '#f28a72', { depth: 5 }) +
  pen.solid(ellipse(50, 14, 6.5), '#ffc62e', { depth: 3 }) + pen.icon('heart:#fff6e6', 39, 50, 22)

const greens = (pen) =>
  pen.solid('M42 96Q30 80 38 56H62Q70 80 58 96Q50 99 42 96z', '#eef7d6', { depth: 6 }) +
  [[22, 40, -24], [78, 40, 24], [50, 30, 0]].map(([x, y, turn]) =>
    pen.at(x, y, pen.solid('M0 34C-18 28 -26 10 -20 -6C-18 -24 -6 -30 0 -26C6 -30 18 -24 20 -6C26 10 18 28 0 34z', '#5fb040', { depth: 7 }) +
      pen.line('M0 32V-12M0 14L-9 4M0 14L9 4', '#dff0be', 3.6), { turn })).join('')

const pretzel = (pen) => {
  const loop = 'M30 82Q8 66 9 42Q12 14 32 14Q50 16 50 44Q50 16 68 14Q88 14 91 42Q92 66 70 82'
  return [[loop, 17], ['M33 82Q60 70 68 50M67 82Q40 70 32 50', 14]].map(([d, width]) => pen.line(d, '#a85e28', width) +
      pen.at(-0.8, -1.2, pen.line(d, '#d08a45', width - 5))).join('') +
    [[14, 36], [26, 18], [74, 18], [86, 36], [50, 38], [16, 60], [84, 60], [42, 72], [58, 72]].map(([x, y]) =>
      pen.path(ellipse(x, y, 2.4), '#fffaf2')).join('')
}

const mushroom = (pen) =>
  pen.solid('M36 48L32 84Q34 95 50 95T68 84L64 48z', '#f6e3c8', { depth: 7 }) +
  pen.solid('M4 52Q8 8 50 8T96 52Q96 62 50 62T4 52z', '#b5693f', { depth: 11 }) + pen.glow(30, 26, 11, 8)

export const larder = {
  pretzel, mushroom,
  cheese, honeyPot, iceCube, pudding, chocolate, croissant, shortcake, cupcake, cookie, bubbleTea, softIce, pottedPlant, doughnut, baguette, loaf, skewer, drumstick, dumpling, lantern, teapot, greens,
}
