// Rush hour: every table is taken and the clock is running. Bars 25 to 32 are brighter, in F major.
import { bassLine, between, changed, chords, comp, drum, later, melody, part, tune } from '../band.mjs'

const all = chords(`
  Dm Dm Gm A7 | Dm Dm Gm    A7 |
  F  C7 Gm Dm | Bb Gm Em7b5 A7 |
  Dm Bb F  C7 | Dm Bb A7    A7 |
  F  C7 Dm Bb | F  C7 Bb    C7 |
  Gm Dm Gm A7 | Bb Gm Em7b5 A7`)
const bars = all.length

const lead = melody(
  `D5:.5 E5:.5 F5:.5 A5:.5 D5:.5 E5:.5 F5:1 | A5:.5 G#5:.5 A5:.5 F5:.5 D5:2     |
   G5:.5 A5:.5 Bb5:.5 G5:.5 D5:1 G5:1       | A5:.5 G5:.5 E5:.5 C#5:.5 A4:2      |
   D5:.5 E5:.5 F5:.5 A5:.5 D6:1 A5:1        | F5:.5 E5:.5 D5:.5 F5:.5 A5:2       |
   Bb5:.5 A5:.5 G5:.5 Bb5:.5 A5:.5 G5:.5 F5:.5 E5:.5 | A5:1 C#6:1 r:2            |

   C6:1 A5:1 F5:1 A5:1                      | Bb5:.5 A5:.5 G5:1 E5:2             |
   D5:.5 G5:.5 Bb5:1 D6:1 Bb5:1             | A5:.5 G5:.5 F5:1 A5:2              |
   D6:1 Bb5:1 F5:1 Bb5:1                    | A5:.5 G5:.5 D5:1 G5:2              |
   E5:.5 G5:.5 Bb5:.5 G5:.5 D6:1 Bb5:1      | A5:.5 G5:.5 F5:.5 E5:.5 C#5:1 r:1  |

   D5:1 r:.5 D5:.5 F5:.5 E5:.5 D5:1         | F5:1 r:.5 F5:.5 Bb5:.5 A5:.5 F5:1  |
   A5:1 r:.5 A5:.5 C6:.5 Bb5:.5 A5:1        | G5:.5 A5:.5 G5:.5 E5:.5 C5:2       |
   D5:.5 F5:.5 A5:.5 D6:.5 A5:1 F5:1        | Bb5:.5 A5:.5 F5:.5 D5:.5 Bb4:2     |
   C#5:.5 E5:.5 G5:.5 E5:.5 A5:1 G5:1       | E5:.5 F5:.5 E5:.5 C#5:.5 A4:1 r:1  |

   A5:.5 C6:.5 A5:.5 F5:.5 A5:1 C6:1        | Bb5:.5 G5:.5 E5:.5 G5:.5 C6:2      |
   D6:.5 A5:.5 F5:.5 A5:.5 D6:1 A5:1        | F5:.5 Bb5:.5 D6:1 Bb5:2            |
   C6:1 A5:.5 F5:.5 C5:1 F5:1               | E5:.5 G5:.5 Bb5:.5 G5:.5 E5:2      |
   D5:.5 F5:.5 Bb5:1 D6:1 Bb5:1             | C6:.5 Bb5:.5 G5:.5 E5:.5 C5:1 r:1  |

   G5:1 Bb5:.5 G5:.5 D5:2                   | F5:1 A5:.5 F5:.5 D5:2              |
   Bb5:.5 A5:.5 G5:.5 Bb5:.5 D6:2           | C#6:1 A5:.5 G5:.5 E5:2             |
   F5:.5 D5:.5 F5:.5 Bb5:.5 D6:1 Bb5:1      | Bb5:.5 G5:.5 D5:.5 G5:.5 Bb5:2     |
   G5:.5 E5:.5 G5:.5 Bb5:.5 D6:1 Bb5:1      | A5:.5 E5:.5 C#5:.5 E5:.5 A5:1 r:1`,
  106,
)

// The xylophone rests in the bright bars, where the accordion leads.
const xylophone = [...between(0, 24, lead), ...between(32, 40, lead)]
const accordion = [
  ...changed(between(8, 24, lead), { octave: -1, force: 70 }),
  ...changed(between(24, 32, lead), { force: 84 }),
  ...changed(between(32, 40, lead), { octave: -1, force: 70 }),
]
const bell = drum('triangle', 1, '------X-', 60)

export const rush = tune({
  tempo: 138,
  bars,
  parts: [
    part('xylophone', { volume: 122, pan: 72, room: 40 }, xylophone),
    part('marimba', { volume: 71, pan: 58, room: 40 }, lead),
    part('accordion', { volume: 98, pan: 52, room: 40 }, accordion),
    part('pluck', { volume: 64, pan: 36, room: 50 }, comp(all, 4, '-c-c-c-c', 0.3, 68)),
    part('bass', { volume: 74 }, bassLine(all, '1-5-1-5-', 92)),
    part('strings', { volume: 70, pan: 90, room: 80 }, between(8, 40, comp(all, 4, 'c-------', 3.9, 52))),
    part(
      'drums',
      { volume: 120 },
      drum('kick', bars, 'X-x-X-x-', 75),
      between(0, 24, drum('snare', bars, '--x---xx', 59)),
      between(24, 32, drum('clap', bars, '--x---x-', 59)),
      between(32, 40, drum('snare', bars, '--x---xx', 59)),
      drum('hat', bars, 'xxxxxxxx', 61),
      drum('wood', bars, 'x--x--x-', 63),
      [7, 15, 23, 31, 39].flatMap((bar) => later(bar, bell)),
    ),
  ],
})
