// Sights of the regions, each in a box of 100 x 100.
import { dark, light } from '../lib/colour.mjs'
import { both, box, ellipse, round } from '../lib/pen.mjs'
import { ink } from '../people/face.mjs'

const sun = (pen) =>
  Array.from({ length: 10 }, (_, i) =>
    pen.at(50, 50, pen.solid(round([[-7, -32, 2], [7, -32, 2], [0, -48, 4]]), '#ffae2e', { depth: 3 }), { turn: i * 36 })).join('') +
  pen.solid(ellipse(50, 50, 29), '#ffc93a', { depth: 9 })

const camel = (pen, coat = '#d99a52') =>
  [24, 36, 60, 72].map((x, i) => pen.solid(box(x, 58, 9, 37, 4), i % 2 ? coat : dark(coat, 0.15), { depth: 4 })).join('') +
  pen.line('M18 54Q10 62 13 72', dark(coat, 0.2), 4) +
  pen.solid('M16 60Q14 44 24 40Q28 20 38 22Q46 24 48 36Q52 20 61 22Q68 24 72 42Q80 42 80 28Q78 8 90 8Q98 10 99 18Q98 24 90 24Q92 62 74 68H30Q18 68 16 60z', coat, { depth: 8 }) +
  pen.path(ellipse(89, 15, 2.4, 3), ink) + pen.solid('M40 40Q48 34 58 40L62 58Q50 64 37 58z', '#ec6a55', { depth: 4 }) +
  pen.line('M39 54Q50 60 61 54', '#ffd45c', 3)

const palm = (pen) => {
  const frond = (turn, size, colour) => pen.at(54, 30, pen.solid('M0 0Q20 -20 46 4Q50 14 44 18Q38 8 32 14Q26 2 20 10Q12 0 0 0z', colour, { depth: 4 }), { turn, scale: size })
  return pen.solid('M50 30H59Q58 64 66 94Q56 98 46 94Q44 60 50 30z', '#b5794a', { depth: 5 }) +
    pen.line('M50 46H58M49 60H60M48 74H62', dark('#b5794a', 0.35), 3) + frond(14, 0.92, '#4f9f3c') +
    pen.at(108, 0, frond(14, 0.92, '#4f9f3c'), { scale: [-1, 1] }) + frond(-28, 0.86, '#6dbb45') +
    pen.at(108, 0, frond(-28, 0.86, '#6dbb45'), { scale: [-1, 1] }) +
    [[48, 35], [59, 36]].map(([x, y]) => pen.solid(ellipse(x, y, 5.5), '#8a5433', { depth: 3 })).join('')
}

const sailboat = (pen) =>
  pen.line('M48 6V74', '#8a5433', 5) + pen.solid(round([[53, 8, 4], [92, 64, 6], [53, 64, 4]]), '#fffaf2', { depth: 7 }) +
  pen.solid(round([[43, 22, 4], [43, 64, 4], [12, 64, 6]]), '#ffc62e', { depth: 6 }) +
  pen.solid('M6 72H94Q90 94 72 94H26Q10 92 6 72z', '#ec6a55', { depth: 7 })

const panda = (pen) =>
  both((side) => pen.solid(ellipse(50 + side * 31, 20, 14), '#4a4456', { depth: 5 })) +
  pen.solid('M50 12C78 12 94 30 94 56C94 80 76 92 50 92S6 80 6 56C6 30 22 12 50 12z', '#fffaf4', { depth: 10 }) +
  both((side) => pen.at(50 + side * 20, 50, pen.solid(ellipse(0, 0, 11, 14), '#4a4456', { depth: 4 }), { turn: side * 24 }) +
    pen.path(ellipse(50 + side * 18, 49, 4), '#ffffff') + pen.path(ellipse(50 + side * 17.5, 49.5, 2.6), ink) +
    pen.glow(50 + side * 32, 69, 9, 6, '#ff8f8a', 0.7)) +
  pen.solid(ellipse(50, 64, 6, 4.5), '#4a4456', { depth: 2 }) + pen.line('M42 73Q46 78 50 73Q54 78 58 73', ink, 3.2)

const volcano = (pen) => {
  const cone = 'M2 90Q24 70 38 26Q50 20 62 26Q76 70 98 90z'
  return pen.solid(cone, '#7f8fd0', { depth: 8 }) +
    pen.clip(cone, pen.solid('M20 0H80V46L70 60L62 46L52 62L42 46L32 60L20 48z', '#fffaf6', { depth: 5 }))
}

const fir = (pen) =>
  pen.solid(box(43, 78, 14, 18, 3), '#9a6a44', { depth: 4 }) +
  [[58, 84, 43], [36, 62, 35], [12, 40, 26]].map(([top, foot, w], i) =>
    pen.solid(round([[50, top - 10, 5], [50 + w, foot, 7], [50 - w, foot, 7]]), light('#3f9350', i * 0.09), { depth: 6 })).join('')

const grapes = (pen) =>
  pen.line('M52 26Q50 12 62 6', '#8a5433', 6) + pen.solid('M52 22Q66 4 90 14Q86 34 62 32z', '#6dbb45', { depth: 5 }) +
  [[26, 36], [48, 34], [70, 40], [36, 54], [58, 54], [47, 71], [66, 68], [54, 86]].map(([x, y]) =>
    pen.solid(ellipse(x, y, 13), '#8a5cc0', { depth: 5 }) + pen.glow(x - 4, y - 5, 4, 3)).join('')

export const travel = { sun, camel, palm, sailboat, panda, volcano, fir, grapes }
