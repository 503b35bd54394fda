// The five rooms of the home, 1080 x 1300 each, and their pieces in buying order, each cut out at its place.
import { dark, light } from '../lib/colour.mjs'
import { box, ellipse, picture, round } from '../lib/pen.mjs'

const floor = 800

function room(pen, { wall, trim, ground, pattern, tiled }) {
  const paper = {
    stripes: () => Array.from({ length: 14 }, (_, i) => pen.path(`M${i * 80} 0h40v${floor}h-40z`, light(wall, 0.4), 'opacity=".5"')).join(''),
    dots: () => Array.from({ length: 98 }, (_, i) => pen.path(ellipse(40 + (i % 7) * 160 + (((i / 7) | 0) % 2) * 80, 40 + ((i / 7) | 0) * 56, 9), light(wall, 0.6), 'opacity=".7"')).join(''),
    tiles: () => Array.from({ length: 110 }, (_, i) => pen.solid(box((i % 11) * 100 - 8, ((i / 11) | 0) * 80 + 4, 94, 74, 8), i % 7 === 3 ? light(wall, 0.5) : wall, { depth: 5, tone: 0.5 })).join(''),
  }[pattern]()
  const lines = tiled
    ? [860, 940, 1050, 1190].map((y) => pen.line(`M0 ${y}H1080`, dark(ground, 0.2), 5)).join('') + [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map((i) => pen.line(`M${540 + i * 130} ${floor}L${540 + i * 240} 1300`, dark(ground, 0.2), 5)).join('')
    : [860, 935, 1030, 1150].map((y) => pen.line(`M0 ${y}H1080`, dark(ground, 0.25), 4, 'opacity=".6"')).join('') + [[160, 800, 860], [620, 800, 860], [380, 860, 935], [880, 860, 935], [200, 935, 1030], [700, 935, 1030], [460, 1030, 1150], [960, 1030, 1150], [240, 1150, 1300], [740, 1150, 1300]].map(([x, a, b]) => pen.line(`M${x} ${a}V${b}`, dark(ground, 0.25), 4, 'opacity=".6"')).join('')
  return pen.path(`M0 0H1080V${floor}H0z`, pen.linear([wall, light(wall, 0.25)])) + paper + pen.path(`M0 ${floor}H1080V1300H0z`, pen.linear([dark(ground, 0.14), ground])) + lines + pen.solid(box(-20, floor - 34, 1120, 40, 6), trim, { depth: 7 }) + pen.path(`M0 ${floor + 6}H1080V${floor + 40}H0z`, pen.linear([['#3a1f2e', 0, 0.22], ['#3a1f2e', 1, 0]]))
}

const wood = '#c98b5a'
const stand = (pen, x, y, w) => pen.shadow(x + w / 2, y, w * 0.56, 18, 0.4)
const cabinet = (pen, x, y, w, h, colour, columns, rows = 1) => {
  const [cw, ch] = [(w - 20) / columns, (h - 20) / rows]
  const doors = Array.from({ length: columns * rows }, (_, i) => {
    const [dx, dy] = [x + 10 + (i % columns) * cw, y + 10 + Math.floor(i / columns) * ch]
    return pen.solid(box(dx + 4, dy + 4, cw - 8, ch - 8, 12), light(colour, 0.16), { depth: 7 }) + pen.solid(ellipse(dx + cw / 2, dy + (rows > 1 ? ch / 2 : 34), 8), '#ffd166', { depth: 4 })
  })
  return stand(pen, x, y + h, w) + pen.solid(box(x, y, w, h, 16), colour, { depth: 11 }) + doors.join('')
}
const row = (pen, icons, x, y, size, step = size) => icons.map((icon, i) => pen.icon(icon, x + i * step, y - size, size)).join('')
const shelves = (pen, x, y, w, h, colour, levels) => {
  const each = (h - 24) / levels.length
  return (
    stand(pen, x, y + h, w) + pen.solid(box(x, y, w, h, 16), colour, { depth: 11 }) + pen.path(box(x + 16, y + 16, w - 32, h - 32, 8), dark(colour, 0.45)) +
    levels.map((icons, i) => row(pen, icons, x + 26, y + 14 + each * (i + 1) - 8, Math.min(each - 26, (w - 52) / icons.length), (w - 52) / icons.length) + pen.solid(box(x + 10, y + 4 + each * (i + 1), w - 20, 16, 6), light(colour, 0.1), { depth: 5 })).join('')
  )
}
const window = (pen, x, y, w, h, cloth) =>
  pen.solid(box(x, y, w, h, 18), '#fff6ea', { depth: 9 }) + pen.path(box(x + 18, y + 18, w - 36, h - 36, 8), pen.linear(['#8fd3f4', '#e6f7fb'])) + pen.path(`M${x + 18} ${y + h * 0.78}Q${x + w / 2} ${y + h * 0.62} ${x + w - 18} ${y + h * 0.78}V${y + h - 18}H${x + 18}z`, '#a3d68a') + pen.line(`M${x + w / 2} ${y + 14}V${y + h - 14}M${x + 14} ${y + h / 2}H${x + w - 14}`, '#fff6ea', 12) +
  [-1, 1].map((side) => pen.solid(side < 0 ? `M${x - 40} ${y - 20}H${x + w * 0.3}Q${x + w * 0.2} ${y + h * 0.6} ${x - 6} ${y + h + 40}H${x - 46}z` : `M${x + w + 40} ${y - 20}H${x + w * 0.7}Q${x + w * 0.8} ${y + h * 0.6} ${x + w + 6} ${y + h + 40}H${x + w + 46}z`, cloth, { depth: 12 })).join('') + pen.solid(box(x - 60, y - 34, w + 120, 20, 10), wood, { depth: 6 })
const rug = (pen, x, y, w, h, colour) => pen.solid(ellipse(x, y, w, h), colour, { depth: 9 }) + pen.line(ellipse(x, y - 2, w * 0.82, h * 0.78), light(colour, 0.6), 8, 'stroke-dasharray="26 16"')
const legs = (pen, xs, y, h, colour = wood) => xs.map((x) => pen.solid(box(x - 9, y, 18, h, 7), dark(colour, 0.15), { depth: 5 })).join('')

// A piece: name, left, top, width and height of its cut-out, and how it is drawn in the room.
const interiors = {
  living: {
    look: { wall: '#ffe3b8', trim: '#fff6e6', ground: '#dca06a', pattern: 'stripes' },
    pieces: [
      ['sofa', 260, 640, 560, 350, (pen) => stand(pen, 290, 968, 500) + pen.solid(box(320, 660, 440, 230, 46), '#ef7d6a', { depth: 18 }) + legs(pen, [340, 740], 930, 40) + [-1, 1].map((s) => pen.solid(box(540 + s * 220 - 44, 760, 88, 190, 40), '#e86a58', { depth: 15 })).join('') + [360, 544].map((x) => pen.solid(box(x, 806, 178, 84, 28), '#f8998a', { depth: 12 })).join('') + pen.solid(box(350, 872, 380, 74, 20), '#e86a58', { depth: 12 }) + pen.at(420, 790, pen.solid(box(-48, -48, 96, 96, 24), '#ffd166', { depth: 12 }), { turn: -14 }) + pen.at(660, 792, pen.solid(box(-46, -46, 92, 92, 24), '#5fbfae', { depth: 12 }), { turn: 12 })],
      ['table', 240, 960, 600, 300, (pen) => rug(pen, 540, 1130, 290, 106, '#7fb8d8') + pen.shadow(540, 1150, 180, 26) + legs(pen, [430, 650], 1080, 72) + pen.solid(ellipse(540, 1080, 176, 42), wood, { depth: 10 }) + pen.path(ellipse(540, 1075, 154, 32), light(wood, 0.25)) + pen.icon('teapot', 468, 980, 96) + pen.icon('teacup', 566, 1018, 62)],
      ['tv', 10, 478, 270, 470, (pen) => cabinet(pen, 24, 770, 240, 140, wood, 2) + pen.solid(box(34, 560, 220, 176, 20), '#4a4258', { depth: 9 }) + pen.path(box(50, 576, 188, 144, 10), pen.linear(['#7cc4f2', '#d9f3fb'])) + pen.icon('chef', 92, 596, 124) + pen.solid(box(120, 732, 48, 40, 6), '#4a4258', { depth: 5 }) + pen.icon('pottedPlant', 40, 486, 80)],
      ['shelf', 820, 290, 250, 650, (pen) => shelves(pen, 836, 310, 220, 600, '#b5743f', [['books', 'trophy'], ['pottedPlant', 'books'], ['teddy', 'notebook', 'diary'], ['books', 'hamper']])],
      ['pictures', 330, 90, 420, 500, (pen) => window(pen, 410, 170, 260, 330, '#ffb36b')],
      ['lamp', 760, 480, 120, 500, (pen) => pen.glow(820, 560, 60, 90, '#fff0a8', 0.8) + pen.shadow(820, 962, 52, 12) + pen.solid(box(813, 580, 14, 372, 6), '#8a6a5c', { depth: 5 }) + pen.solid(ellipse(820, 954, 40, 13), '#8a6a5c', { depth: 5 }) + pen.solid(round([[790, 500, 8], [850, 500, 8], [874, 596, 12], [766, 596, 12]]), '#ffe08a', { depth: 11 })],
    ],
  },
  kitchen: {
    look: { wall: '#bfe6dc', trim: '#ffffff', ground: '#f0dcc0', pattern: 'tiles', tiled: true },
    pieces: [
      ['stove', 300, 560, 480, 400, (pen) => cabinet(pen, 312, 690, 456, 230, '#f3a05a', 3) + pen.solid(box(304, 666, 472, 36, 12), '#fff6ea', { depth: 8 }) + pen.solid(box(466, 728, 148, 166, 14), '#5f5470', { depth: 8 }) + pen.path(box(482, 766, 116, 96, 10), pen.linear(['#5a2a2c', '#e0782c'])) + [488, 514, 540, 566, 592].map((x) => pen.path(ellipse(x, 746, 6), '#ffd166')).join('') + pen.icon('stew', 486, 560, 112) + pen.icon('pan', 330, 578, 96)],
      ['fridge', 790, 360, 260, 600, (pen) => stand(pen, 810, 926, 220) + pen.solid(box(806, 384, 228, 540, 34), '#7cc4e6', { depth: 17 }) + pen.line('M812 590H1028', dark('#7cc4e6', 0.4), 7) + pen.solid(box(826, 470, 16, 90, 8), '#ffffff', { depth: 5 }) + pen.solid(box(826, 620, 16, 130, 8), '#ffffff', { depth: 5 }) + pen.icon('strawberry', 930, 430, 56) + pen.icon('note', 900, 660, 74, { turn: 8 })],
      ['hood', 300, 180, 480, 390, (pen) => pen.solid(round([[470, 190, 8], [610, 190, 8], [610, 300, 10], [690, 400, 14], [390, 400, 14], [470, 300, 10]]), '#dfe3ee', { depth: 13 }) + pen.line('M320 450H760', '#8a6a5c', 12) + row(pen, ['skillet', 'spoon', 'cutlery', 'kitchenKnife', 'skillet'], 326, 544, 84, 86)],
      ['cupboard', 20, 220, 260, 740, (pen) => cabinet(pen, 34, 690, 232, 230, '#f3a05a', 2) + pen.solid(box(28, 666, 244, 36, 12), '#fff6ea', { depth: 8 }) + shelves(pen, 34, 240, 232, 300, '#f3a05a', [['jar:#e0a040', 'jar:#6fae4c', 'honeyPot'], ['teapot', 'milk', 'loaf']]) + pen.icon('hamper', 96, 566, 108)],
      ['dining', 250, 930, 580, 340, (pen) => pen.shadow(540, 1230, 270, 30) + [-1, 1].map((s) => pen.solid(box(540 + s * 230 - 44, 1000, 88, 120, 26), '#4fb8a3', { depth: 11 }) + legs(pen, [540 + s * 230 - 26, 540 + s * 230 + 26], 1110, 90)).join('') + legs(pen, [420, 660], 1090, 140) + pen.solid(ellipse(540, 1080, 216, 52), wood, { depth: 12 }) + pen.path(ellipse(540, 1074, 192, 41), '#fff3e0') + pen.icon('pasta', 440, 1004, 92) + pen.icon('bouquet', 530, 946, 110)],
    ],
  },
  bedroom: {
    look: { wall: '#e3d3f2', trim: '#fff6ff', ground: '#d9a27a', pattern: 'dots' },
    pieces: [
      ['bed', 240, 560, 600, 460, (pen) => stand(pen, 260, 990, 560) + pen.solid(box(268, 580, 544, 330, 60), '#b5743f', { depth: 16 }) + legs(pen, [300, 780], 940, 50) + pen.solid(box(276, 730, 528, 230, 30), '#fff6ea', { depth: 13 }) + [330, 560].map((x) => pen.solid(box(x, 700, 190, 92, 36), '#ffffff', { depth: 13 })).join('') + pen.solid('M270 812Q540 780 810 812V940Q810 968 780 968H300Q270 968 270 940z', '#8f9cf0', { depth: 16 }) + pen.line('M276 846Q540 812 804 846', '#ffffff', 14, 'opacity=".8"') + [400, 540, 680].map((x) => pen.icon('star', x - 26, 874, 52)).join('')],
      ['wardrobe', 820, 300, 250, 660, (pen) => cabinet(pen, 836, 376, 220, 544, '#d98fa8', 2) + pen.icon('sunHat', 896, 302, 100)],
      ['mirror', 14, 380, 240, 580, (pen) => cabinet(pen, 28, 740, 210, 180, '#d98fa8', 1, 2) + pen.solid(ellipse(133, 560, 92, 122), wood, { depth: 11 }) + pen.path(ellipse(133, 560, 74, 104), pen.linear(['#e8f8ff', '#a9d8ee'], [0, 0, 1, 1])) + pen.line('M94 536L140 484M106 580L176 500', '#ffffff', 10, 'opacity=".7"') + row(pen, ['lotion', 'lipstick', 'bouquet'], 38, 744, 62)],
      ['window', 330, 70, 420, 470, (pen) => window(pen, 410, 140, 260, 290, '#c79ae6')],
      ['rug', 250, 1010, 580, 270, (pen) => rug(pen, 540, 1150, 280, 100, '#ffb8c8') + pen.icon('teddy', 350, 1020, 150) + pen.icon('books', 610, 1060, 110)],
    ],
  },
  workroom: {
    look: { wall: '#cfe0f4', trim: '#ffffff', ground: '#c99468', pattern: 'stripes' },
    pieces: [
      ['desk', 250, 560, 580, 430, (pen) => stand(pen, 280, 960, 520) + pen.solid(box(300, 770, 130, 180, 12), wood, { depth: 10 }) + [800, 850, 900].map((y) => pen.solid(box(312, y - 20, 106, 42, 8), light(wood, 0.2), { depth: 5 }) + pen.path(ellipse(365, y, 6), '#ffd166')).join('') + legs(pen, [770], 770, 180) + pen.solid(box(276, 736, 528, 42, 14), wood, { depth: 10 }) + pen.icon('laptop', 460, 590, 160) + pen.icon('teacup', 660, 664, 78) + pen.icon('note', 330, 650, 90)],
      ['chair', 430, 840, 220, 400, (pen) => pen.shadow(540, 1196, 96, 20) + pen.solid(box(531, 1080, 18, 80, 6), '#5f5470', { depth: 5 }) + pen.line('M466 1184L540 1150L614 1184M540 1150V1192', '#5f5470', 15) + pen.solid(box(452, 1020, 176, 66, 30), '#4fb8a3', { depth: 11 }) + pen.solid(box(462, 860, 156, 170, 46), '#5fc9b3', { depth: 15 })],
      ['cookbooks', 820, 280, 250, 680, (pen) => shelves(pen, 836, 310, 220, 610, '#9a6a4a', [['cookbook', 'cookbook', 'cookbook'], ['books', 'globe'], ['cookbook', 'cookbook', 'cookbook'], ['fileBox', 'books']])],
      ['board', 290, 120, 500, 400, (pen) => pen.solid(box(306, 140, 468, 350, 20), wood, { depth: 10 }) + pen.path(box(328, 162, 424, 306, 8), '#fffdf6') + pen.icon('chart', 350, 186, 130) + pen.icon('cupcake', 530, 190, 90, { turn: 8 }) + pen.icon('bubbleTea', 636, 204, 94, { turn: -8 }) + pen.line('M360 360H560M360 396H620M360 432H520', '#8fb4dc', 9) + pen.icon('pushpin', 664, 330, 80)],
      ['trophies', 10, 350, 250, 610, (pen) => shelves(pen, 26, 380, 220, 540, '#b5743f', [['trophy', 'medal'], ['silverMedal', 'trophy'], ['painting', 'bronzeMedal']])],
    ],
  },
  bathroom: {
    look: { wall: '#c9ecf4', trim: '#ffffff', ground: '#e6eef4', pattern: 'tiles', tiled: true },
    pieces: [
      ['tub', 240, 620, 600, 380, (pen) => stand(pen, 280, 966, 520) + legs(pen, [350, 730], 920, 44, '#f6c74d') + [[330, 54], [410, 70], [500, 60], [590, 74], [680, 62], [744, 46]].map(([x, r]) => pen.solid(ellipse(x, 760, r), '#ffffff', { depth: 12 })).join('') + pen.solid('M270 764H810Q804 940 700 940H380Q276 940 270 764z', '#fdfaf6', { depth: 18 }) + pen.solid(box(252, 746, 576, 38, 19), '#fff6ea', { depth: 9 }) + pen.icon('duck', 470, 640, 110)],
      ['basin', 20, 300, 230, 660, (pen) => cabinet(pen, 34, 730, 204, 190, '#6fb9e6', 2) + pen.solid('M24 694H248Q244 744 200 744H72Q28 744 24 694z', '#ffffff', { depth: 10 }) + pen.line('M136 690V646Q136 626 160 632', '#a9a3b4', 15) + pen.solid(box(44, 330, 184, 250, 34), '#fff6ea', { depth: 10 }) + pen.path(box(62, 348, 148, 214, 22), pen.linear(['#e8f8ff', '#a9d8ee'], [0, 0, 1, 1])) + pen.line('M84 420L130 366M92 468L172 378', '#ffffff', 10, 'opacity=".7"') + row(pen, ['toothbrush', 'soap'], 30, 696, 60, 130)],
      ['washer', 830, 560, 230, 400, (pen) => stand(pen, 842, 926, 206) + pen.solid(box(842, 680, 206, 244, 24), '#ffffff', { depth: 12 }) + pen.solid(ellipse(945, 818, 76), '#b9c4d6', { depth: 10 }) + pen.path(ellipse(945, 818, 56), pen.linear(['#4f9fd6', '#a9e0f6'])) + pen.icon('shirt', 908, 782, 74, { turn: 20 }) + pen.path(ellipse(878, 712, 9), '#7dff9e') + pen.icon('hamper', 890, 574, 112)],
      ['shower', 330, 100, 440, 480, (pen) => pen.solid(box(340, 130, 420, 20, 10), '#a9a3b4', { depth: 6 }) + [0, 1, 2, 3, 4, 5].map((i) => pen.solid(`M${352 + i * 30} 144h34l6 400q-20 18 -40 0z`, i % 2 ? '#ffffff' : '#ff9fb2', { depth: 8 })).join('') + pen.line('M660 150V230', '#a9a3b4', 13) + pen.solid('M606 264Q612 222 660 222T714 264z', '#c9ccd9', { depth: 8 }) + [630, 660, 690].map((x) => pen.line(`M${x} 286V${330 + (x % 40)}M${x} 370V400`, '#7cc4f2', 7)).join('')],
      ['plants', 240, 1000, 600, 270, (pen) => rug(pen, 540, 1130, 210, 78, '#8fd0b4') + pen.icon('pottedPlant', 250, 1010, 170) + pen.icon('hamper', 690, 1050, 130) + pen.icon('paperRoll', 712, 1010, 80)],
    ],
  },
}

export function* rooms() {
  for (const [name, { look, pieces }] of Object.entries(interiors)) {
    yield { path: `Sprites/home/${name}`, svg: picture(1080, 1300, (pen) => room(pen, look)) }
    for (const [piece, x, y, width, height, paint] of pieces) yield { path: `Sprites/home/${name}_${piece}`, svg: picture(width, height, paint, `${x} ${y} ${width} ${height}`) }
  }
}
