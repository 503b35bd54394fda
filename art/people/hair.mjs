// Hair and hats around the head of face.mjs. Hair stays off the eyes; under a hat, only what is below its brim shows.
import { dark, light } from '../lib/colour.mjs'
import { ellipse } from '../lib/pen.mjs'

const strands = (pen, colour, d) => pen.line(d, dark(colour, 0.4), 5, 'opacity=".4"')
const gleam = (pen, colour) => pen.line('M-104 258Q-56 214 8 210', light(colour, 0.75), 13, `opacity=".4" filter="${pen.blur(3)}"`)

// The cap of hair from one temple over the top to the other; `fringe` runs back from right to left, above the eyes.
const cap = (left, right, fringe) => `M${left}C-196 230 -110 176 0 176S196 230 ${right}${fringe}z`

// `front` is the hair's outline, `lines` its strands; longer hair has a `rear` behind the head, some with `ties`.
// `tucked` replaces some of them under a hat, where single tips of a fringe would hang loose.
const female = [
  { // short and tousled
    colour: '#a3572a',
    front: cap('-172 470', '172 470', 'Q164 486 154 470Q154 420 150 388Q142 350 110 322Q118 352 104 374Q82 330 24 312Q40 340 32 362Q-20 336 -50 306Q-60 352 -132 384Q-152 420 -154 470Q-164 486 -172 470'),
    lines: 'M24 312Q-10 270 -4 214M-50 306Q-70 270 -56 230M110 322Q90 270 60 240',
    tucked: { front: cap('-172 470', '172 470', 'Q164 486 154 470Q154 420 150 388Q142 350 110 300H-50Q-60 352 -132 384Q-152 420 -154 470Q-164 486 -172 470') },
  },
  { // bob
    colour: '#3d2a3a',
    front: cap('-184 560Q-192 500 -182 440', '182 440Q192 500 184 560', 'Q170 584 134 578Q160 500 148 404Q146 384 136 372Q60 392 -4 374Q-72 392 -136 372Q-146 384 -148 404Q-160 500 -134 578Q-170 584 -184 560'),
    lines: 'M0 372V300M-70 382Q-78 330 -60 280M70 382Q78 330 60 280',
  },
  { // long and straight, parted
    colour: '#6b3b2a',
    front: cap('-182 734Q-206 600 -195 430', '195 430Q206 600 182 734', 'Q162 750 142 736Q160 600 150 470Q152 410 138 372Q84 352 44 280Q14 352 -136 384Q-152 410 -150 470Q-160 600 -142 736Q-162 750 -182 734'),
    lines: 'M44 280Q40 230 20 200M-40 350Q-10 300 6 250',
    rear: 'M0 176C-150 176 -200 290 -196 430Q-204 600 -180 742Q-150 768 -110 752H110Q150 768 180 742Q204 600 196 430C200 290 150 176 0 176z',
  },
  { // twin tails
    colour: '#f0a43c',
    front: cap('-170 452', '170 452', 'Q152 446 148 408Q142 376 112 356Q98 376 70 380Q76 350 56 330Q30 372 -20 382Q-14 350 -34 328Q-60 370 -108 380Q-140 390 -150 412Q-152 446 -170 452'),
    lines: 'M56 330Q40 270 0 182M-34 328Q-30 270 0 182',
    rear: 'M-150 330Q-236 300 -262 400Q-276 540 -226 640Q-202 668 -186 636Q-160 560 -176 470Q-168 420 -140 400zM150 330Q236 300 262 400Q276 540 226 640Q202 668 186 636Q160 560 176 470Q168 420 140 400z',
    ties: [[-172, 366], [172, 366]],
    tucked: {
      front: cap('-170 452', '170 452', 'Q152 446 148 408Q138 366 70 300H20Q-30 372 -108 380Q-140 390 -150 412Q-152 446 -170 452'),
      rear: [-1, 1].map((side) => `M${side * 146} 384Q${side * 212} 346 ${side * 238} 424Q${side * 264} 550 ${side * 222} 652Q${side * 202} 678 ${side * 186} 646Q${side * 162} 570 ${side * 174} 490Q${side * 166} 450 ${side * 140} 436z`).join(''),
      ties: [[-168, 404], [168, 404]],
    },
  },
  { // wavy
    colour: '#c9683a',
    front: cap('-148 692Q-204 700 -199 640Q-232 592 -204 536Q-232 480 -197 430', '197 430Q232 480 204 536Q232 592 199 640Q204 700 148 692', 'Q174 640 148 590Q168 530 150 494Q166 450 142 404Q132 360 84 330Q20 380 -92 366Q-130 376 -142 404Q-166 450 -150 494Q-168 530 -148 590Q-174 640 -148 692'),
    lines: 'M84 330Q60 270 20 230M-20 366Q30 330 50 290',
    rear: 'M0 180C-160 180 -206 300 -198 430Q-232 480 -204 536Q-232 592 -200 640Q-206 700 -160 700H160Q206 700 200 640Q232 592 204 536Q232 480 198 430C206 300 160 180 0 180z',
  },
  { // bun
    colour: '#53352f',
    front: cap('-168 440', '168 440', 'Q154 440 150 404Q136 340 70 300Q-20 348 -128 364Q-146 380 -150 404Q-154 440 -168 440'),
    lines: 'M70 300Q40 250 0 190M20 318Q-10 260 -40 210M-60 346Q-100 300 -110 250',
    rear: 'M0 111C50 111 80 136 80 172C80 220 46 244 0 244S-80 220 -80 172C-80 136 -50 111 0 111z',
    ties: [[-54, 186], [54, 186]],
  },
  { // side plait
    colour: '#e0b04a',
    front: cap('-172 500Q-182 460 -176 420', '174 450', 'Q156 450 148 404Q140 360 98 316Q30 376 -112 380Q-140 388 -146 414Q-158 460 -150 500Q-160 514 -172 500'),
    lines: 'M98 316Q60 260 10 220M20 360Q50 320 58 280',
    rear: 'M130 400Q206 420 200 480Q222 520 198 556Q216 596 190 628Q204 664 172 700Q136 676 146 632Q122 598 140 560Q116 520 138 484z',
    ties: [[172, 650]],
  },
  { // big curls
    colour: '#4a2c34',
    front: 'M-140 588C-200 598 -240 540 -214 480C-250 440 -250 380 -206 340C-226 290 -206 226 -150 216C-120 170 -60 150 0 170C60 150 120 170 150 216C206 226 226 290 206 340C250 380 250 440 214 480C240 540 200 598 140 588Q170 545 150 496Q154 450 150 420Q152 388 128 376Q106 396 84 374Q60 396 34 372Q8 394 -16 372Q-42 396 -66 374Q-88 396 -110 376Q-150 380 -150 420Q-154 450 -150 496Q-170 545 -140 588z',
    lines: 'M-66 374Q-60 340 -40 330M34 372Q44 340 64 332M-16 300Q0 280 20 290M-206 340Q-176 344 -170 316M206 340Q176 344 170 316M-214 480Q-186 482 -180 456M214 480Q186 482 180 456M-150 216Q-124 230 -100 214M150 216Q124 230 100 214',
    rear: 'M-196 400V480C-220 540 -196 590 -146 588Q-70 626 0 600Q70 626 146 588C196 590 220 540 196 480V400z',
  },
  { // high ponytail
    colour: '#d85a6a',
    front: cap('-170 470Q-178 440 -172 410', '172 410Q178 440 170 470', 'Q154 476 150 420Q150 390 138 372Q110 384 84 360Q84 376 70 384Q20 380 -20 340Q-22 364 -36 378Q-90 384 -138 372Q-150 390 -150 420Q-154 476 -170 470'),
    lines: 'M-20 340Q-10 260 10 190M84 360Q70 280 20 190',
    rear: 'M40 186Q120 96 208 168Q270 240 246 380Q250 500 196 572Q180 590 172 566Q190 440 164 350Q150 240 40 240z',
    ties: [[106, 190]],
    tucked: { rear: 'M110 330Q196 300 232 384Q256 500 196 572Q180 590 172 566Q192 470 130 420z', ties: [] },
  },
]

const male = [
  { // side parting
    colour: '#5a372c',
    front: cap('-174 432', '174 432', 'Q158 430 152 388Q146 352 120 334Q40 352 -64 290Q-82 340 -138 352Q-152 380 -156 432Q-166 442 -174 432'),
    lines: 'M-64 290Q-60 240 -30 206M0 326Q30 290 40 240M70 344Q90 310 90 270',
  },
  { // fringe
    colour: '#2f2733',
    front: cap('-178 450', '178 450', 'Q160 450 154 396Q150 372 134 356L112 388L92 354L62 392L40 354L6 394L-14 354L-48 392L-66 354L-98 388L-114 356Q-152 376 -156 450Q-168 460 -178 450'),
    lines: 'M40 354Q40 290 16 214M-66 354Q-56 290 -30 230M-14 354Q-10 300 0 260',
    tucked: { front: cap('-178 450', '178 450', 'Q160 450 154 396Q148 340 104 300H-104Q-148 340 -156 450Q-168 460 -178 450') },
  },
  { // spiky
    colour: '#e0913a',
    front: 'M-170 436Q-196 360 -178 316L-204 300L-164 262L-176 214L-118 214L-106 162L-52 188L-8 132L34 182L92 150L104 206L164 196L160 250L202 276L178 316Q196 360 170 436Q156 436 152 394Q146 350 112 336L84 366L56 322L14 364L-20 318L-62 364L-88 330Q-146 350 -152 394Q-156 436 -170 436z',
    lines: 'M56 322Q50 270 34 220M-20 318Q-20 260 -8 190M-88 330Q-96 280 -100 230',
    tucked: { front: cap('-170 436Q-188 380 -180 340', '180 340Q188 380 170 436', 'Q156 436 152 394Q146 350 112 300H-112Q-146 350 -152 394Q-156 436 -170 436') },
  },
  { // curly
    colour: '#6b3f2f',
    front: 'M-172 430Q-206 410 -190 366Q-216 322 -182 290Q-190 236 -138 226Q-120 176 -66 190Q-24 152 20 182Q72 156 106 194Q160 190 166 240Q206 262 188 304Q214 340 188 376Q200 414 172 430Q152 430 152 388Q150 360 126 350Q104 372 78 350Q50 374 24 350Q-6 374 -30 350Q-58 374 -82 350Q-110 366 -130 352Q-152 366 -152 388Q-152 430 -172 430z',
    lines: 'M-82 350Q-90 310 -64 296Q-40 290 -40 312M24 350Q14 306 40 296Q66 294 62 318M-10 260Q0 230 28 244M100 290Q100 262 124 262',
    tucked: { front: 'M-172 430Q-206 410 -190 366Q-210 330 -182 290H182Q214 340 188 376Q200 414 172 430Q152 430 152 388Q150 350 118 300H-118Q-152 350 -152 388Q-152 430 -172 430z' },
  },
  { // swept back
    colour: '#8a8694',
    front: cap('-174 444', '174 444', 'Q158 440 154 392Q148 328 104 292Q40 262 -30 274Q-110 290 -140 330Q-152 352 -156 392Q-160 440 -174 444'),
    lines: 'M-110 306Q-120 250 -70 214M-40 276Q-50 230 -10 196M30 270Q30 220 60 200M90 286Q110 250 106 226',
  },
]

export const styles = { f: female, m: male }

const buckles = (pen, ties = []) => ties.map(([x, y]) => pen.solid(ellipse(x, y, 17), '#ff7a8a', { depth: 7 })).join('')

export function front(pen, { colour, front: d, lines }) {
  return pen.solid(d, colour, { depth: 13, tone: 0.8 }) + pen.clip(d, strands(pen, colour, lines) + gleam(pen, colour))
}

export function rear(pen, { colour, rear: d, ties, lines }) {
  return pen.solid(d, dark(colour, 0.16), { depth: 22, tone: 0.8 }) + (lines && pen.clip(d, strands(pen, colour, 'M-120 560Q-130 640 -116 740M-60 600V740M0 600V740M60 600V740M120 560Q130 640 116 740'))) + buckles(pen, ties)
}

const belowBrim = 'M-170 298C-194 300 -228 360 -240 430V1000H240V430C228 360 194 300 170 298z'
export const frontUnderHat = (pen, style) => pen.clip(belowBrim, front(pen, { ...style, ...style.tucked }))
export const rearUnderHat = (pen, style) =>
  style.tucked?.rear ? rear(pen, { ...style, ...style.tucked }) : pen.clip(belowBrim, rear(pen, style))

// A crown that covers the hair, down to a brim at y 316.
const crown = (top, bulge = 0) => `M-190 316Q${-196 - bulge} ${top} 0 ${top}T190 316Q0 352 -190 316z`
const brim = (w, y = 318, h = 40) => ellipse(0, y, w, h)
const band = 'M-192 296Q0 336 192 296V326Q0 368 -192 326z'

const knit = (pen, colour, bobble) => pen.solid(crown(112), colour, { depth: 24 }) + pen.clip(crown(112), [-120, -72, -24, 24, 72, 120].map((x) => pen.line(`M${x * 0.35} 110Q${x * 1.1} 200 ${x * 1.15} 340`, dark(colour, 0.3), 6, 'opacity=".35"')).join('')) + pen.solid('M-200 284Q0 330 200 284Q212 330 196 342Q0 386 -196 342Q-212 330 -200 284z', light(colour, 0.3), { depth: 12 }) + pen.solid(ellipse(0, 108, 42), bobble, { depth: 16 })
const straw = (pen, colour, ribbon) => pen.solid(brim(262, 314, 48), dark(colour, 0.08), { depth: 14 }) + pen.solid(crown(120), colour, { depth: 22 }) + pen.clip(crown(120), pen.solid(band, ribbon, { depth: 8 }))
const beret = (pen, colour) => pen.solid('M-178 240Q-196 300 -158 314Q0 354 158 310Q196 296 178 240z', dark(colour, 0.3), { depth: 8 }) + pen.solid('M-214 262Q-236 130 -30 124Q206 108 222 236Q216 310 0 326Q-190 326 -214 262z', colour, { depth: 26 }) + pen.line('M-20 126q-4 -22 8 -32', dark(colour, 0.2), 12)
const peak = (pen, colour, sign) => pen.solid(crown(124), colour, { depth: 24 }) + pen.line('M-30 128Q-112 190 -116 322M30 128Q112 190 116 322', dark(colour, 0.3), 5, 'opacity=".4"') + pen.solid('M-188 306Q0 352 188 306Q214 340 172 352Q0 392 -172 352Q-214 340 -188 306z', dark(colour, 0.2), { depth: 12 }) + pen.icon(sign, -42, 196, 84)
const chef = (pen) => pen.solid('M-172 262Q-252 232 -236 150Q-216 86 -136 104Q-110 48 0 50T136 104Q216 86 236 150Q252 232 172 262Q0 300 -172 262z', '#fffaf2', { depth: 26 }) + pen.line('M-80 240Q-96 180 -84 140M0 246V150M80 240Q96 180 84 140', '#d9c6cf', 7, 'opacity=".7"') + pen.solid('M-188 236Q0 276 188 236L192 326Q0 368 -192 326z', '#fff3e6', { depth: 12 })

export const hats = {
  f: [
    (pen) => straw(pen, '#f6d48a', '#ff7a8a'),
    (pen) => beret(pen, '#e2455c'),
    (pen) => knit(pen, '#5fb7d6', '#fff6ea'),
    (pen) => peak(pen, '#ff9138', 'bubbleTea'),
    (pen) => chef(pen),
    (pen) => pen.solid(crown(112), '#f6a5b8', { depth: 24 }) + [-1, 1].map((side) => pen.at(side * 118, 142, pen.solid(ellipse(0, 0, 52), '#f6a5b8', { depth: 16 }) + pen.path(ellipse(0, 6, 29), '#ffe0e6'))).join('') + pen.solid('M-194 290Q0 336 194 290L196 328Q0 370 -196 328z', '#ffe0e6', { depth: 9 }),
    (pen) => pen.solid(brim(238, 318, 44), '#3f78b8', { depth: 14 }) + pen.solid('M-186 316Q-150 230 -100 190Q-50 120 34 62Q92 46 112 84Q70 92 74 124Q140 220 186 316Q0 352 -186 316z', '#4f8ed0', { depth: 24 }) + pen.clip(crown(60, 60), pen.solid(band, '#ffcb45', { depth: 8 })) + pen.icon('star', -34, 196, 62),
    (pen) => { // a wreath of flowers over a light headscarf
      const scarf = crown(160)
      return pen.solid(scarf, '#7cc4a0', { depth: 20 }) + ['blossom', 'hibiscus', 'sunflower', 'hibiscus', 'blossom'].map((icon, i) => pen.icon(icon, -206 + i * 82, 228 + [10, 32, 44, 32, 10][i], 84, { turn: (i - 2) * 14 })).join('')
    },
  ],
  m: [(pen) => peak(pen, '#3f8fd6', 'plate'), (pen) => straw(pen, '#a9774f', '#4a2f2a')],
}
