// A small view of each region that foods come from, 256 x 256, by its number in content/tables/foods.mjs.
import { box, ellipse, picture, round } from '../lib/pen.mjs'

const frame = box(8, 8, 240, 240, 56)

// Sky, hills and ground, and things in front of them.
export function view([high, low], [far, near], ...things) {
  return (pen) => {
    const hills = pen.path('M0 168Q50 112 104 150Q160 104 256 160V256H0z', far) + pen.path('M0 194Q128 168 256 194V256H0z', near)
    const land = pen.path('M0 0H256V256H0z', pen.linear([high, low])) + hills
    return pen.shadow(128, 246, 104, 9) + pen.clip(frame, land + things.map((thing) => thing(pen)).join('')) +
      pen.line(frame, '#fffaf0', 9) + pen.line(box(3, 3, 250, 250, 60), '#d9a066', 3)
  }
}
export const icon = (name, x, y, size, turn = 0) => (pen) => pen.icon(name, x, y, size, { turn })

// Storeys with upturned eaves, the widest below; x is its middle, y its foot.
const tower = (x, y, storeys, wall, roof, width = 92) => (pen) => {
  const storey = (i) => {
    const [half, top] = [(width / 2) * (1 - i * 0.17), y - (i + 1) * 38]
    const eaves = `M${x - half - 22} ${top + 6}Q${x - half} ${top + 6} ${x - half + 10} ${top - 14}H${x + half - 10}Q${x + half} ${top + 6} ${x + half + 22} ${top + 6}Q${x} ${top + 20} ${x - half - 22} ${top + 6}z`
    const doors = [-0.45, 0, 0.45].map((at) => pen.path(box(x + half * at - 5, top + 16, 10, 20, 4), '#ffdf9a')).join('')
    return pen.solid(box(x - half + 6, top + 4, half * 2 - 12, 36, 4), wall, { depth: 6 }) + doors + pen.solid(eaves, roof, { depth: 6 })
  }
  const tip = y - storeys * 38 - 14
  return Array.from({ length: storeys }, (_, i) => storey(i)).join('') +
    pen.solid(round([[x - 5, tip + 4, 2], [x, tip - 22, 2], [x + 5, tip + 4, 2]]), '#f6c74d', { depth: 3 })
}

const dunes = (pen) => pen.solid('M0 190Q70 120 150 184Q200 150 256 176V256H0z', '#f2b860', { depth: 10 }) +
  pen.solid('M0 214Q110 176 256 220V256H0z', '#e8a048', { depth: 8 })

function greatWall(pen) {
  const run = 'M-10 214Q50 150 104 176T196 130L262 96V126Q220 138 196 160T104 206Q60 188 10 250z'
  const teeth = [[18, 184], [46, 166], [76, 166], [146, 160], [172, 142], [216, 116]].map(([x, y]) =>
    pen.solid(box(x - 8, y - 10, 15, 16, 3), '#d9b58a', { depth: 3 })).join('')
  const keep = pen.solid(box(92, 118, 62, 72, 6), '#cfa679', { depth: 8 }) +
    [104, 132].map((x) => pen.path(box(x, 144, 12, 22, 6), '#7a5a48')).join('')
  return pen.solid(run, '#d9b58a', { depth: 8 }) + teeth + keep +
    pen.solid(round([[78, 120, 6], [98, 92, 6], [148, 92, 6], [168, 120, 6]]), '#a8503a', { depth: 6 })
}

function bridge(pen) {
  const houses = [[4, 96, 70], [176, 84, 80]].map(([x, y, w]) => pen.solid(box(x, y, w, 96, 3), '#fffaf0', { depth: 6 }) +
    pen.solid(round([[x - 12, y + 6, 4], [x + 4, y - 22, 5], [x + w - 4, y - 22, 5], [x + w + 12, y + 6, 4]]), '#4a4a5c', { depth: 5 }) +
    pen.path(box(x + w / 2 - 9, y + 32, 18, 26, 3), '#8a5a48')).join('')
  const arch = 'M30 196Q128 96 226 196H186Q176 150 128 150T70 196z'
  return houses + pen.path('M0 190H256V256H0z', pen.linear(['#8fd0d9', '#5aa8c0'])) + pen.solid(arch, '#d9d0c4', { depth: 8 }) +
    pen.line('M40 184Q128 100 216 184', '#ffffff', 5, 'opacity=".8"') +
    pen.line('M30 224h40M150 236h54M96 212h30', '#ffffff', 4, 'opacity=".6"')
}

const peaks = (pen) =>
  [[186, 50, 96], [104, 72, 80]].map(([x, y, half]) => pen.solid(round([[x - half, 190, 4], [x, y, 12], [x + half, 190, 4]]), '#6f9a94',
    { depth: 9 }) + pen.solid(round([[x - half * 0.32, y + 46, 5], [x, y, 12], [x + half * 0.32, y + 46, 5], [x + 8, y + 36, 4],
    [x - 9, y + 52, 4]]), '#ffffff', { depth: 5 })).join('')

// The round houses of the hills.
const earthHouse = (pen) =>
  pen.shadow(120, 208, 100, 14) + pen.solid('M28 138V188Q34 214 124 214T220 188V138z', '#e0b07a', { depth: 12 }) +
    [64, 96, 152, 184].map((x) => pen.path(box(x - 6, 164, 12, 16, 3), '#7a4a38')).join('') +
    pen.path(box(110, 178, 28, 34, 10), '#7a4a38') +
  pen.solid(ellipse(124, 138, 112, 42), '#6a5a62', { depth: 9 }) + pen.path(ellipse(124, 142, 62, 20), '#c98f5e') +
    pen.path(ellipse(124, 146, 42, 12), '#f5d9a8')

const leaningTower = (pen) => {
  const floors = Array.from({ length: 6 }, (_, i) => pen.solid(box(-27, -i * 25 - 22, 54, 23, 5), '#fff6e6', { depth: 5 }) +
    [-16, -5, 6, 17].map((x) => pen.path(box(x - 3, -i * 25 - 17, 6, 15, 3), '#c9a88a')).join(''))
  return pen.at(152, 214, floors.join('') + pen.solid(box(-20, -166, 40, 18, 6), '#fff6e6', { depth: 4 }), { turn: 7 })
}

const regions = {
  1: view(['#ffb45c', '#ffe3a8'], ['#f5c878', '#e8a850'], icon('sun', 158, 20, 70), dunes, icon('camel', 44, 92, 138)),
  2: view(['#8fd0f0', '#e3f5fb'], ['#a3c96a', '#7fb04a'], greatWall),
  3: view(['#7fd6e0', '#dff7ee'], ['#7cc47a', '#4fb0c0'], icon('palm', 124, 44, 138), icon('sailboat', 24, 104, 112)),
  4: view(['#b9e0d0', '#f2f9e0'], ['#7fb88a', '#5a9a5c'], peaks, icon('panda', 26, 112, 124)),
  5: view(['#ffb8c4', '#fff0e6'], ['#f08fa8', '#9ac47a'], icon('volcano', 20, 14, 214), icon('cherryBlossom', 14, 150, 84),
    icon('cherryBlossom', 176, 172, 64)),
  6: view(['#a8c8f5', '#fff0cf'], ['#b5c46a', '#8fae4c'], icon('fir', 20, 90, 120), leaningTower, icon('grapes', 174, 166, 66)),
  7: view(['#bfe3ec', '#f7fbf0'], ['#a9d0a0', '#7fb0a0'], bridge),
  8: view(['#ffd08a', '#fff3d0'], ['#9acb8a', '#5ab0a8'], tower(128, 196, 4, '#d9603a', '#f2b23a', 112), icon('lotus', 10, 172, 80),
    icon('lotus', 172, 180, 68)),
  9: view(['#9ad8f2', '#f0fbf5'], ['#6fb870', '#4f9a5c'], earthHouse, icon('lantern', 168, 12, 56)),
}

export function* regionViews() {
  for (const [region, paint] of Object.entries(regions))
    for (const atlas of ['Common', 'Custom']) yield { path: `Atlas/${atlas}/region_${region}`, svg: picture(256, 256, paint), width: 192 }
}
