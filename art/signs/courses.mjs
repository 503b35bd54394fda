// Signs of the courses that people of the town attend.
import { dark } from '../lib/colour.mjs'
import { both, ellipse, round } from '../lib/pen.mjs'
import { ink } from '../people/face.mjs'
import { paint } from './paints.mjs'

const chick = (pen) =>
  pen.solid(ellipse(50, 44, 33, 34), '#ffd23f', { depth: 9 }) + pen.line('M50 11Q46 4 52 3M54 11Q60 5 62 8', '#ffd23f', 5) +
  both((side) => pen.path(ellipse(50 + side * 13, 38, 3.8, 5), ink) + pen.path(ellipse(49 + side * 13, 36, 1.5), '#ffffff') +
    pen.glow(50 + side * 22, 48, 7, 5, '#ff7f7a', 0.7)) +
  pen.solid('M43 44Q50 39 57 44Q54 53 50 53T43 44z', '#ff8a2e', { depth: 3 }) +
  pen.solid(round([[8, 58, 4], [22, 70, 2], [34, 57, 2], [50, 70, 2], [66, 57, 2], [78, 70, 2], [92, 58, 4], [82, 92, 20], [50, 97, 12], [18, 92, 20]]), '#fff6ea', { depth: 8 })

const lion = (pen) =>
  Array.from({ length: 12 }, (_, i) =>
    pen.at(50, 50, pen.solid(ellipse(0, -33, 13, 14), '#c4692f', { depth: 5 }), { turn: i * 30 })).join('') +
  both((side) => pen.solid(ellipse(50 + side * 24, 26, 9), '#ffc65c', { depth: 4 })) +
  pen.solid(ellipse(50, 52, 33, 31), '#ffc65c', { depth: 9 }) +
  both((side) => pen.path(ellipse(50 + side * 14, 46, 4, 5.2), ink) + pen.path(ellipse(49 + side * 14, 44, 1.6), '#ffffff') +
    pen.glow(50 + side * 23, 58, 7, 5, '#ff7f7a', 0.7)) + pen.solid(ellipse(50, 64, 14, 10), '#fff3dc', { depth: 3 }) +
  pen.path('M44 57H56Q55 63 50 64T44 57z', ink) + pen.line('M50 63V66M43 67Q47 71 50 66Q53 71 57 67', ink, 2.6)

const rocket = (pen) =>
  pen.at(50, 50, pen.solid('M-9 34Q0 62 9 34z', '#ffb01e', { depth: 4 }) +
    both((side) => pen.solid(`M${side * 12} 6Q${side * 30} 14 ${side * 27} 38L${side * 10} 30z`, paint.coral, { depth: 5 })) +
    pen.solid('M0 -50Q20 -28 18 4Q17 22 11 34H-11Q-17 22 -18 4Q-20 -28 0 -50z', '#f6f1fa', { depth: 7 }) +
    pen.clip('M0 -50Q20 -28 18 4Q17 22 11 34H-11Q-17 22 -18 4Q-20 -28 0 -50z', pen.solid('M-30 -60H30V-26Q0 -20 -30 -26z', paint.coral, { depth: 4 })) +
    pen.solid(ellipse(0, -4, 9), paint.sky, { depth: 4 }) +
    pen.line(ellipse(0, -4, 9), dark(paint.steel, 0.3), 3), { turn: 40, scale: 0.94 })

export const courses = { chick, lion, rocket }
