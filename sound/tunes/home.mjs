// At home: a kettle, a sofa, no hurry. The vibraphone leads; then the flute does, and the vibraphone answers.
import { bassLine, between, chords, comp, drum, later, melody, part, tune } from '../band.mjs'

const first = chords(`
  F6  Dm7  Gm7 C7 | Am7 Dm7 Gm7 C7 |
  Bb6 Bbm6 Am7 D7 | Gm7 C7  F6  Csus`)
const vibes = melody(
  `A4:1.5 C5:.5 F5:1 E5:1  | D5:1.5 C5:.5 A4:2      | Bb4:1.5 D5:.5 G5:1 F5:1 | E5:1.5 D5:.5 C5:2 |
   C5:1.5 E5:.5 G5:1 E5:1  | F5:1.5 E5:.5 D5:1 A4:1 | Bb4:1 C5:.5 D5:.5 F5:1 D5:1 | C5:3 r:1 |
   D5:1.5 F5:.5 A5:1.5 F5:.5 | G5:1.5 F5:.5 Db5:2   | C5:1 E5:1 G5:1 E5:1     | F#5:1.5 E5:.5 D5:2 |
   Bb4:1 D5:1 F5:1 A5:1    | G5:1.5 E5:.5 D5:1 C5:1 | F5:3 r:1                | r:1 C5:.5 D5:.5 F5:1 G4:1`,
  82,
)
const fluteBelow = melody('F4:4 | Db4:4 | E4:4 | A4:3 F#4:1 | D4:4 | E4:4 | A4:3 r:1 | G4:4', 58)

const second = chords(`
  Bb6 C7   Am7 Dm7 | Gm7 C7 F6 F7 |
  Bb6 Bbm6 Am7 D7  | Gm7 C7 F6 Csus`)
const flute = melody(
  `D5:1 F5:1 G5:1.5 F5:.5  | E5:1.5 D5:.5 C5:2      | C5:.5 E5:.5 G5:1 E5:2   | F5:1.5 E5:.5 D5:2 |
   Bb4:.5 D5:.5 F5:1 G5:1 F5:1 | E5:1 G5:1 Bb5:1 G5:1 | A5:3 r:1              | r:4 |
   D6:1.5 C6:.5 Bb5:1 G5:1 | F5:1 G5:.5 F5:.5 Db5:2 | C5:1 E5:1 A5:1.5 G5:.5  | F#5:1.5 A5:.5 D5:2 |
   Bb5:1 A5:.5 G5:.5 F5:1 D5:1 | E5:1.5 G5:.5 C6:2  | A5:1 F5:2 r:1           | r:4`,
  88,
)
const answers = melody(
  `r:4 | r:2 G4:.5 Bb4:.5 E5:1 | r:4 | r:2 A4:.5 C5:.5 F5:1 |
   r:4 | r:4                   | r:2 C5:.5 F5:.5 A5:1 | C6:1 A5:.5 F5:.5 Eb5:1 C5:1 |
   r:4 | r:2 Bb4:.5 Db5:.5 G5:1 | r:4 | r:2 A4:.5 C5:.5 F#5:1 |
   r:4 | r:2 E5:.5 G5:.5 Bb5:1  | r:4 | r:1 C5:.5 D5:.5 F5:1 G4:1`,
  76,
)

const all = [...first, ...second]
const bars = all.length

export const home = tune({
  tempo: 94,
  bars,
  swing: 0.08,
  parts: [
    part('vibes', { volume: 118, pan: 70, room: 70 }, vibes, later(16, answers)),
    part('flute', { volume: 68, pan: 84, room: 80 }, later(8, fluteBelow), later(16, flute)),
    part('guitar', { volume: 92, pan: 44 }, comp(all, 4, '02132412', 0.9, 58)),
    part('bass', { volume: 76 }, bassLine(all, '1--15---', 78)),
    part('strings', { volume: 52, pan: 84, room: 80 }, comp(all, 4, 'c-------', 4, 44)),
    part(
      'drums',
      { volume: 118 },
      drum('shaker', bars, 'x-xxx-xx', 62),
      drum('rim', bars, '---x--x-', 64),
      drum('kick', bars, 'x---x---', 62),
      between(16, 32, drum('triangle', bars, '--x-----', 40)),
    ),
  ],
})
