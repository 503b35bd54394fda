// Open doors: a shop on a sunny morning, with a swing in its step.
import { bassLine, between, changed, chords, comp, drum, later, melody, part, tune } from '../band.mjs'

const all = chords(`
  C   Am7 Dm7 G7 | C   Am7  Dm7 G7 |
  F   G7  Em7 Am7 | Dm7 G7  C6  C7 |
  F   Fm6 Em7 A7 | Dm7 G7   C6  G7 |
  Am7 Em7 F   C6 | Dm7 Fm6  C6  G7 |
  F   G7  Em7 A7 | Dm7 G7   C6  G7`)
const bars = all.length

const lead = melody(
  `E5:.5 G5:1 E5:.5 G5:1 A5:1  | G5:.5 E5:1 C5:.5 E5:2   | F5:.5 A5:1 F5:.5 A5:1 C6:1 | B5:.5 A5:.5 G5:1 r:2 |
   E5:.5 G5:1 E5:.5 G5:1 C6:1  | B5:.5 A5:1 G5:.5 E5:2   | D5:.5 F5:.5 A5:.5 F5:.5 D5:1 F5:1 | G5:1 A5:.5 B5:.5 r:2 |

   C6:1 A5:.5 F5:.5 A5:2       | B5:1 G5:.5 D5:.5 G5:2   | G5:.5 B5:.5 E5:1 G5:1 B5:1  | A5:1.5 E5:.5 C5:2 |
   F5:.5 E5:.5 D5:1 A5:1 F5:1  | G5:.5 F5:.5 D5:1 B4:1 G5:1 | E5:.5 G5:.5 C6:2 r:1     | r:1 Bb5:.5 A5:.5 G5:1 E5:1 |

   A5:1.5 C6:.5 A5:1 F5:1      | Ab5:1.5 C6:.5 Ab5:1 F5:1 | G5:1 B5:.5 G5:.5 E5:2      | C#5:.5 E5:.5 G5:1 A5:2 |
   F5:.5 A5:.5 D5:1 F5:1 A5:1  | B5:.5 A5:.5 G5:1 F5:1 D5:1 | C5:.5 E5:.5 G5:.5 E5:.5 C6:1 r:1 | r:1 D5:.5 F5:.5 G5:.5 B5:.5 D5:1 |

   E5:1.5 C5:.5 A5:2           | G5:1 B5:.5 G5:.5 E5:2   | A5:.5 C6:.5 A5:1 F5:2       | G5:.5 A5:.5 G5:.5 E5:.5 C5:2 |
   D5:1 F5:1 A5:1 C6:1         | D6:1 C6:.5 Ab5:.5 F5:2  | E5:1 G5:.5 A5:.5 C6:1 r:1   | r:1 B5:.5 D6:.5 B5:1 G5:1 |

   C6:.5 A5:.5 F5:.5 A5:.5 C6:2 | B5:.5 G5:.5 D5:.5 G5:.5 B5:2 | B5:1 G5:.5 E5:.5 G5:1 D5:1 | C#5:.5 E5:.5 A5:1 G5:1 E5:1 |
   F5:.5 A5:.5 C6:1 A5:1 F5:1  | D5:.5 F5:.5 B5:1 G5:2   | C6:1 A5:.5 G5:.5 E5:1 C5:1  | r:1 D5:.5 F5:.5 B4:1 D5:1`,
  88,
)

// In bars 25 to 32 the whistle leads, and the marimba only accompanies.
const marimba = [...between(0, 24, lead), ...between(24, 32, comp(all, 4, '0-2-1-2-', 0.5, 66)), ...between(32, 40, lead)]
const whistle = [...changed(between(8, 24, lead), { force: 66 }), ...changed(between(24, 40, lead), { force: 88 })]
const pluck = comp(all, 5, '0-2-1-2-', 0.4, 54)
const bells = melody('r:2 G6:.5 B6:.5 D7:1', 58)
const bellsOnC7 = melody('r:2 G6:.5 Bb6:.5 C7:1', 58)
const fill = drum('wood', 1, '----xxXx', 70)

export const day = tune({
  tempo: 122,
  bars,
  swing: 0.12,
  parts: [
    part('marimba', { volume: 92, pan: 56, room: 46 }, marimba),
    part('whistle', { volume: 70, pan: 78, room: 70 }, whistle),
    part('guitar', { volume: 92, pan: 40 }, comp(all, 4, '--c--c-c', 0.32, 66)),
    part('bass', { volume: 84 }, bassLine(all, '1---5-3-', 86)),
    part('pluck', { volume: 74, pan: 88, room: 60 }, between(0, 16, pluck), between(32, 40, pluck)),
    part('bells', { volume: 90, pan: 92, room: 70 }, [7, 23, 39].flatMap((bar) => later(bar, bells)), later(15, bellsOnC7)),
    part(
      'drums',
      { volume: 120 },
      drum('kick', bars, 'X---x-x-', 79),
      between(0, 24, drum('clap', bars, '--x---x-', 65)),
      between(24, 32, drum('rim', bars, '--x---x-', 65)),
      between(32, 40, drum('clap', bars, '--x---x-', 65)),
      drum('shaker', bars, 'xxxxxxxx', 59),
      between(8, 24, drum('tambourine', bars, '--x---x-', 51)),
      [7, 15, 23, 31, 39].flatMap((bar) => later(bar, fill)),
    ),
  ],
})
