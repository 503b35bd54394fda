// The working area below the customers: counter, shelf for appliances, a mat for glasses and plates (or the long grill),
// and the wells for ingredients. 1080 x 1720; on a 9:16 screen it begins at y 800 and its first 1120 px show.
import { dark, light } from '../lib/colour.mjs'
import { box, dice, ellipse, round } from '../lib/pen.mjs'

const looks = {
  40003: { wood: '#e0a468', top: '#fff1da', tile: '#bfe6dc', mat: '#4fb8a3', rail: '#e3b98a', front: '#4fb8a3' },
  40004: { wood: '#d99466', top: '#fff0e6', tile: '#ffd3cd', mat: '#f08f8f', rail: '#ebbf9f', front: '#ef8d86' },
  40005: { wood: '#a9623f', top: '#d8a37c', tile: '#8a4f48', mat: '#57444f', rail: '#b98560', front: '#8a3f38' },
}
const metals = ['#8a8598', '#c98a5e', '#f0bc45', '#f0bc45']

const planks = (pen, y, h, colour, seed) => {
  const throws = dice(seed)
  const grain = Array.from({ length: 16 }, () => {
    const [x, gy, w] = [throws() * 1000, y + 12 + throws() * (h - 24), 60 + throws() * 170]
    return pen.line(`M${x} ${gy}q${w / 2} ${throws() * 8 - 4} ${w} 0`, dark(colour, 0.28), 4, 'opacity=".35"')
  })
  return pen.path(`M0 ${y}H1080V${y + h}H0z`, pen.linear([light(colour, 0.28), colour])) + grain.join('')
}

export function worktop(pen, shop, level = 1) {
  const { wood, top, tile, mat, rail, front } = looks[shop]
  const lip = (y, colour, h = 30) => pen.path(`M0 ${y + h}H1080V${y + h + 30}H0z`, pen.linear([['#3a1f2e', 0, 0.34], ['#3a1f2e', 1, 0]])) + pen.solid(box(-30, y, 1140, h, 8), colour, { depth: 9 })

  const tiles = Array.from({ length: 2 * 13 }, (_, i) => pen.solid(box((i % 13) * 86 - 20 + (i > 12 ? 43 : 0), 176 + (i > 12) * 62, 80, 56, 10), i % 5 === 2 ? light(tile, 0.35) : tile, { depth: 5, tone: 0.6 })).join('')
  const wells = [684, 888].map((y) => pen.solid(box(24, y, 1032, 196, 30), rail, { depth: 11 }) + pen.path(box(42, y + 16, 996, 164, 20), pen.linear([dark(rail, 0.3), light(rail, 0.35)])) + [374, 706].map((x) => pen.solid(box(x - 7, y + 10, 14, 174, 7), rail, { depth: 5 })).join(''))
  const doors = [0, 1, 2].map((i) => pen.solid(box(26 + i * 348, 1180, 332, 500, 26), light(front, 0.1), { depth: 14 }) + pen.solid(box(142 + i * 348, 1212, 100, 20, 10), '#ffd98a', { depth: 6 })).join('')
  return (
    // the counter, where food is served
    planks(pen, 0, 116, wood, 3) + pen.path('M0 0H1080V10H0z', light(wood, 0.6), 'opacity=".7"') + [180, 540, 900].map((x) => pen.path(ellipse(x, 64, 160, 30), light(wood, 0.5), 'opacity=".28"')).join('') + lip(114, dark(wood, 0.08)) +
    // tiles behind the appliances, and their shelf
    pen.path('M0 144H1080V330H0z', dark(tile, 0.25)) + tiles + lip(114, dark(wood, 0.08)) +
    pen.path('M0 296H1080V1100H0z', pen.linear([light(top, 0.3), top])) + pen.path('M0 296H1080V330H0z', pen.linear([['#3a1f2e', 0, 0.2], ['#3a1f2e', 1, 0]])) +
    // the mat, or the long grill
    (shop === 40005 ? pen.at(0, -14, longGrill(pen, level)) : pen.solid(box(40, 438, 1000, 216, 44), mat, { depth: 12 }) + pen.line(box(60, 458, 960, 176, 30), light(mat, 0.5), 5, 'opacity=".7" stroke-dasharray="22 16"')) +
    wells.join('') + lip(1094, wood, 44) + pen.path('M0 1138H1080V1720H0z', pen.linear([dark(front, 0.35), dark(front, 0.12)])) + doors
  )
}

function longGrill(pen, level) {
  const metal = metals[level - 1]
  const body = round([[36, 440, 26], [1044, 440, 26], [1066, 672, 30], [14, 672, 30]])
  const pit = round([[62, 462, 14], [1018, 462, 14], [1036, 646, 16], [44, 646, 16]])
  const throws = dice(8)
  const [glowing, warm, ashen] = [['#ffd06a', '#f0702c', '#8c2f22'], ['#d8603a', '#8a3a30', '#4a2630'], ['#8b7480', '#55404a', '#33232d']].map((stops) => pen.radial(stops, [0.42, 0.36, 0.62]))
  const coals = Array.from({ length: 115 }, (_, i) => {
    const [x, y, size] = [50 + (i % 23) * 45 + throws() * 18, 470 + ((i / 23) | 0) * 42 + throws() * 14, 20 + throws() * 8]
    return pen.path(ellipse(x, y, size * 1.25, size), [glowing, warm, warm, ashen, ashen][Math.floor(throws() * 5)])
  })
  return pen.shadow(540, 684, 540, 26) + pen.solid(body, metal, { depth: 16 }) + pen.path(pit, '#2c1d2a') + pen.clip(pit, coals.join('') + pen.glow(540, 556, 560, 130, '#ff9a3c', 0.55)) + [70, 1010].map((x) => pen.solid(ellipse(x, 658, 12), level > 3 ? '#ff5a5f' : light(metal, 0.3), { depth: 5 })).join('')
}
