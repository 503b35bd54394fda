// Faces: x runs from the middle of the face, y is the canvas's own. All women share one head shape, and so do all men.
import { dark, light } from '../lib/colour.mjs'
import { both, ellipse } from '../lib/pen.mjs'

export const skin = '#ffd2ab'
export const ink = '#4a2a2c'
const eyeY = 462
const eyeX = 76

export function face(pen, male) {
  const w = male ? 164 : 156
  const jaw = male ? 96 : 84
  const head = `M0 214C${-w * 1.02} 214 ${-w} 330 ${-w} 430C${-w} 520 ${-jaw} 598 0 598C${jaw} 598 ${w} 520 ${w} 430C${w} 330 ${w * 1.02} 214 0 214z`
  const ear = (side) => pen.solid(ellipse(side * (male ? 164 : 151), 468, male ? 22 : 17, 29), skin, { depth: 9, tone: 0.7 }) + pen.line(`M${side * (w + 3)} 456q${side * 7} 10 0 24`, dark(skin, 0.4), 4, 'opacity=".6"')
  return (
    both(ear) +
    pen.solid(head, skin, { depth: 20, tone: 0.55 }) +
    pen.clip(head, both((side) => pen.glow(side * 108, 522, 36, 25, male ? '#ff9a7a' : '#ff8a86', male ? 0.45 : 0.7))) +
    pen.line('M-7 503Q0 510 7 503', dark(skin, 0.5), 5, 'opacity=".75"')
  )
}

// iris: the colour of a coloured eye; lashes: how many; tilt: by how many degrees the outer corner is raised.
export const eyes = {
  f: [
    { w: 27, h: 37, lashes: 2 },
    { w: 31, h: 35, lashes: 3, iris: '#7a4a2c' },
    { w: 26, h: 33, lashes: 2, tilt: 9 },
    { w: 29, h: 39, lashes: 2, iris: '#3f8fc4' },
    { w: 28, h: 32, lashes: 1, tilt: -8, iris: '#a8713c' },
    { w: 30, h: 38, lashes: 3, iris: '#4f9a5c' },
    { w: 23, h: 31, lashes: 0 },
  ],
  m: [{ w: 25, h: 33 }, { w: 28, h: 31, iris: '#7a4a2c' }, { w: 23, h: 29, tilt: -7 }, { w: 26, h: 34, iris: '#3f8fc4' }, { w: 20, h: 26 }],
}

function openEye(pen, { w, h, iris, lashes = 0, tilt = 0 }, side, upset) {
  const shape = ellipse(0, 0, w, h)
  const ball = iris
    ? pen.path(shape, ink) + pen.path(ellipse(0, 4, w * 0.83, h * 0.84), pen.linear([dark(iris, 0.55), iris, light(iris, 0.5)])) + pen.path(ellipse(0, 0, w * 0.42, h * 0.46), ink)
    : pen.path(shape, pen.linear(['#35191f', ink, '#8a5248']))
  const shine = pen.path(ellipse(-w * 0.32, -h * 0.36, w * 0.34, h * 0.28), '#ffffff') + pen.path(ellipse(w * 0.36, h * 0.4, w * 0.17, h * 0.14), '#ffffff', 'opacity=".85"')
  const cut = -h * 0.4
  const inner = h * 0.22
  const cover = upset ? pen.clip(ellipse(0, 0, w + 3, h + 3), pen.path(`M${-w - 8} ${-h - 8}H${w + 8}V${cut + (side < 0 ? inner : -inner)}L${-w - 8} ${cut + (side < 0 ? -inner : inner)}z`, skin)) + pen.line(`M${-w} ${cut + (side < 0 ? -inner : inner)}L${w} ${cut + (side < 0 ? inner : -inner)}`, ink, 7) : ''
  const top = lashes && !cover ? pen.line(`M${-w - 2} ${-h * 0.5}Q${-w * 0.6} ${-h - 5} 0 ${-h - 4}T${w + 2} ${-h * 0.5}`, ink, 7) : ''
  const flick = Array.from({ length: lashes }, (_, i) => pen.line(`M${side * (w - 1 - i * 5)} ${-h * (0.45 + i * 0.24)}l${side * 13} ${-7 - i * 4}`, ink, 5.5)).join('')
  return pen.at(side * eyeX, eyeY, ball + shine + cover + top + flick, { turn: -side * tilt })
}

export function eyePair(pen, look, mood) {
  if (mood === 2)
    return both((side) => {
      const w = look.w + 4
      const lashes = look.lashes ? pen.line(`M${side * w} 8l${side * 11} 2M${side * (w - 5)} -3l${side * 11} -5`, ink, 5) : ''
      return pen.at(side * eyeX, eyeY + 4, pen.line(`M${-w} 10Q0 ${-30 - look.h * 0.2} ${w} 10`, ink, 10) + lashes)
    })
  return both((side) => openEye(pen, look, side, mood === 1))
}

export const brows = [
  { width: 9, arch: 12, w: 33 }, { width: 13, arch: 8, w: 31 }, { width: 8, arch: 18, w: 34 }, { width: 11, arch: 3, w: 30 }, { width: 15, arch: 11, w: 25 },
]

export function browPair(pen, male, { width, arch, w }, mood) {
  const colour = male ? '#5a372c' : '#7a4a38'
  const lift = [0, 5, -9, -6][mood]
  const tilt = [0, 17, -5, -16][mood]
  return both((side) => pen.at(side * eyeX, 386 + lift, pen.line(`M${-w} 4Q0 ${-arch} ${w} 4`, colour, male ? width + 3 : width), { turn: -side * tilt }))
}

const mouths = [
  (pen) => pen.line('M-24 540Q0 562 24 540', ink, 7),
  (pen) => pen.path('M-24 536H24Q22 566 0 566T-24 536z', '#8a2f38') + pen.path('M-14 560Q0 546 14 560Q8 566 0 566T-14 560z', '#ff8a86'),
  (pen) => pen.line('M-17 544Q-9 553 0 544Q9 553 17 544', ink, 6.5),
  (pen, male) => (male ? pen.line('M-20 546Q4 552 22 536', ink, 7.5) : pen.path('M-20 542Q-9 532 0 538Q9 532 20 542Q10 560 0 560T-20 542z', '#e8616c') + pen.line('M-18 543Q0 549 18 543', '#a83244', 3.5)),
  (pen) => pen.line('M-16 541Q0 556 16 541', ink, 7),
]

export function mouth(pen, male, index, mood) {
  const small = [1, 1, 0.86, 0.94, 0.8][index]
  const put = (body) => pen.at(0, 546 * (1 - small), body, { scale: small })
  if (mood === 1) return put([0, 2, 4].includes(index) ? pen.line('M-22 556Q0 534 22 556', ink, 7.5) : pen.line('M-24 552Q-12 538 0 548T24 546', ink, 7.5))
  if (mood === 2) return put(pen.path('M-36 530Q0 540 36 530Q34 574 0 574T-36 530z', '#8a2f38') + pen.path('M-30 531Q0 540 30 531L28 541Q0 549 -28 541z', '#ffffff') + pen.path('M-19 567Q0 548 19 567Q10 574 0 574T-19 567z', '#ff8a86'))
  return mouths[index](pen, male)
}

export const glasses = [
  (pen, frame = '#e8536a') => {
    return both((side) => pen.path(ellipse(side * eyeX, 464, 52, 48), '#d6f1ff', 'opacity=".12"') + pen.line(ellipse(side * eyeX, 464, 52, 48), frame, 9) + pen.line(`M${side * 127} 452L${side * 158} 446`, frame, 9) + pen.line(`M${side * eyeX - 24} 444l14 -12`, '#ffffff', 6, 'opacity=".8"')) + pen.line('M-25 456Q0 442 25 456', frame, 9)
  },
  (pen, frame = '#3a3050') => {
    const lens = (side) => `M${side * 24} 421H${side * 134}Q${side * 140} 506 ${side * 84} 508Q${side * 28} 508 ${side * 24} 421z`
    return both((side) => pen.solid(lens(side), frame, { depth: 8 }) + pen.line(`M${side * 130} 434L${side * 156} 440`, frame, 10) + pen.line(`M${side * 80 - 26} 452l20 -10M${side * 80 - 22} 468l34 -18`, '#ffffff', 6, 'opacity=".45"')) + pen.line('M-28 433H28', frame, 11)
  },
  (pen, frame = '#4a3a48') => {
    const lens = (side) => `M${side * 26} 428H${side * 122}Q${side * 130} 428 ${side * 130} 438V484Q${side * 128} 500 ${side * 112} 500H${side * 40}Q${side * 26} 500 ${side * 26} 484z`
    return both((side) => pen.path(lens(side), '#d6f1ff', 'opacity=".1"') + pen.line(lens(side), frame, 10) + pen.line(`M${side * 130} 444L${side * 156} 446`, frame, 10)) + pen.line('M-26 446H26', frame, 10)
  },
]

export const earrings = [
  (pen, side) => pen.solid(ellipse(side * 154, 497, 9), '#f6c74d', { depth: 4 }),
  (pen, side) => pen.line(ellipse(side * 154, 513, 14, 18), '#f6c74d', 6),
  (pen, side) => pen.line(`M${side * 154} 493v10`, '#f6c74d', 5) + pen.solid(`M${side * 154} 501q13 20 0 30q-13 -10 0 -30z`, '#3fb0e0', { depth: 5 }),
  (pen, side) => pen.icon('star', side * 154 - 15, 488, 30),
  (pen, side) => pen.line(`M${side * 154} 491v10`, '#5fb35a', 4) + both((s) => pen.solid(ellipse(side * 154 + s * 7, 511, 8.5), '#e83a4c', { depth: 4 })),
]
