// Faces that say how somebody feels: one steamed bun, and for each mood its colour, eyes, brows and mouth.
import { dark } from '../lib/colour.mjs'
import { both, ellipse } from '../lib/pen.mjs'
import { ink } from '../people/face.mjs'

const head = 'M50 8C62 8 95 22 95 56C95 82 76 94 50 94S5 82 5 56C5 22 38 8 50 8z'

const eyes = {
  open: (pen) => both((side) =>
      pen.at(50 + side * 20, 55, pen.path(ellipse(0, 0, 6.6, 8.8), ink) + pen.path(ellipse(-2, -3.2, 2.5), '#ffffff') +
        pen.path(ellipse(2.4, 3.6, 1.3), '#ffffff', 'opacity=".85"'))),
  laughing: (pen) => both((side) => pen.line(`M${50 + side * 21 - 9} 57q9 -13 18 0`, ink, 4.8)),
  asleep: (pen) => both((side) => pen.line(`M${50 + side * 21 - 9} 53q9 9 18 0`, ink, 4.8)),
}

const brows = {
  none: () => '',
  cross: (pen) => both((side) => pen.line(`M${50 + side * 32} 37L${50 + side * 11} 45`, ink, 5)),
  sorry: (pen) => both((side) => pen.line(`M${50 + side * 32} 43L${50 + side * 16} 37`, ink, 4)),
}

const mouths = {
  flat: (pen) => pen.line('M42 73H58', ink, 4.6),
  laugh: (pen) => pen.path('M34 66Q50 70 66 66Q66 86 50 86T34 66z', '#8a2f38') +
    pen.path('M41 82Q50 72 59 82Q56 86 50 86T41 82z', '#ff8a86'),
  grim: (pen) => pen.line('M38 79Q50 67 62 79', ink, 4.8),
  licking: (pen) => pen.line('M34 68Q50 84 66 68', ink, 4.6) +
    pen.solid('M50 76Q62 76 62 70L68 80Q68 90 60 89T50 76z', '#ff7f7a', { depth: 3 }),
  wobbly: (pen) => pen.line('M38 77q6 -8 12 -3t12 1', ink, 4.6),
}

function face(pen, { colour, eye = 'open', brow = 'none', mouth, cheeks = 0.75 }) {
  const fold = pen.line('M50 10Q52 22 42 28M50 10Q60 20 68 24M50 10Q38 16 28 25', dark(colour, 0.35), 2.6, 'opacity=".55"')
  const blush = both((side) => pen.glow(50 + side * 32, 69, 11, 8, '#ff7f7a', cheeks))
  return pen.solid(head, colour, { depth: 12, tone: 0.8 }) + fold + blush + eyes[eye](pen) + brows[brow](pen) + mouths[mouth](pen)
}

const heart = (pen, x, y, size) =>
  pen.at(x, y, pen.solid('M0 9C-22 -4 -10 -18 0 -7C10 -18 22 -4 0 9z', '#f2506e', { depth: 3 }), { scale: size })
const tear = (pen) => pen.solid('M26 64Q36 78 33 85Q26 93 19 85Q16 78 26 64z', '#5cb4f0', { depth: 4 })

export const faces = {
  glad: (pen) => face(pen, { colour: '#ffd257', eye: 'laughing', mouth: 'laugh' }) + heart(pen, 82, 20, 1.2),
  calm: (pen) => face(pen, { colour: '#ffcb7a', mouth: 'flat' }),
  cross: (pen) => face(pen, { colour: '#f27a5e', brow: 'cross', mouth: 'grim', cheeks: 0.4 }),
  sad: (pen) => face(pen, { colour: '#a9d3ee', brow: 'sorry', mouth: 'wobbly' }) + tear(pen),
  hungry: (pen) => face(pen, { colour: '#ffd257', eye: 'laughing', mouth: 'licking' }),
  sleepy: (pen) => face(pen, { colour: '#cdbfe6', eye: 'asleep', mouth: 'flat' }),
}
