// The three tunes. A tune is a melody over one chord a bar; the band below plays the chords in the tune's manner.
import { chord, readLine } from './midi.mjs'

const names = (text) => text.trim().split(/[\s|]+/)

// Programs of the General MIDI set.
const play = { piano: 0, celesta: 8, bells: 9, vibes: 11, marimba: 12, xylophone: 13, accordion: 21, guitar: 24, bass: 32, pluck: 45, strings: 48, flute: 73, whistle: 78 }
const hit = { kick: 36, rim: 37, snare: 38, clap: 39, closed: 42, open: 46, shaker: 70, wood: 76, tambourine: 54, triangle: 81 }

/** Notes for every bar by a pattern "x--x--x-" of eighths: capitals are loud. */
const beat = (bars, key, pattern, force = 70, swing = 0) =>
  Array.from({ length: bars }, (_, bar) =>
    [...pattern].flatMap((mark, i) => (mark === '-' ? [] : [{ key, beat: bar * 4 + i / 2 + (i % 2 ? swing : 0), length: 0.25, force: mark === 'X' ? force + 22 : force - (i % 2) * 8 }])),
  ).flat()

/** Each chord's tones by a pattern of eighths: digits pick a tone from the bottom, "c" strikes all. */
const comp = (chords, octave, pattern, length, force = 62, swing = 0) =>
  chords.flatMap((name, bar) => {
    const { root, tones } = chord(name)
    // Kept close together: the chord turns over rather than jumping up.
    const keys = tones.map((tone) => 12 * (octave + 1) + ((root + tone) % 12)).sort((a, b) => a - b)
    return [...pattern].flatMap((mark, i) => {
      const at = { beat: bar * 4 + i / 2 + (i % 2 ? swing : 0), length, force: force + (i === 0 ? 8 : 0) }
      return mark === '-' ? [] : mark === 'c' ? keys.map((key) => ({ key, ...at })) : [{ key: keys[+mark % keys.length] + 12 * Math.floor(+mark / keys.length), ...at }]
    })
  })

const bassLine = (chords, pattern, force = 84, swing = 0) =>
  chords.flatMap((name, bar) => {
    const { root, tones } = chord(name)
    const low = 28 + ((root + 8) % 12) // from the low E upwards
    return [...pattern].flatMap((mark, i) => (mark === '-' ? [] : [{ key: low + { 1: 0, 3: tones[1], 5: 7, 8: 12 }[mark], beat: bar * 4 + i / 2 + (i % 2 ? swing : 0), length: 0.85, force }]))
  })

const melody = (text, force = 92, shift = 0, swing = 0) => readLine(text).notes.map((note) => ({ ...note, key: note.key + shift, beat: note.beat + (note.beat % 1 === 0.5 ? swing : 0), force: force + (note.beat % 4 === 0 ? 6 : 0) }))
const from = (bar, notes) => notes.map((note) => ({ ...note, beat: note.beat + bar * 4 }))
const bars = (first, last, notes) => notes.filter((note) => note.beat >= first * 4 && note.beat < last * 4)

function kettle() {
  const chords = names('Fmaj7 Dm7 Gm7 C7 | Am7 Dm7 Gm7 C7 | Bbmaj7 Bbm6 Am7 D7 | Gm7 C7 Fmaj7 Csus')
  const tune = `A4:1.5 C5:.5 F5:1 E5:1 | D5:1.5 C5:.5 A4:2 | Bb4:1.5 D5:.5 G5:1 F5:1 | E5:1.5 D5:.5 C5:2 |
    C5:1.5 E5:.5 G5:1 E5:1 | F5:1.5 E5:.5 D5:1 A4:1 | Bb4:1 C5:.5 D5:.5 F5:1 D5:1 | C5:3 r:1 |
    D5:1.5 F5:.5 A5:1.5 F5:.5 | G5:1.5 F5:.5 Db5:2 | C5:1 E5:1 G5:1 E5:1 | F#5:1.5 E5:.5 D5:2 |
    Bb4:1 D5:1 F5:1 A5:1 | G5:1.5 E5:.5 D5:1 C5:1 | F5:3 r:1 | r:1 C5:.5 D5:.5 F5:1 G4:1`
  const swing = 0.08
  return {
    tempo: 94, beats: 64,
    parts: [
      { channel: 0, program: play.vibes, volume: 118, pan: 70, room: 70, notes: melody(tune, 82, 0, swing) },
      { channel: 1, program: play.guitar, volume: 92, pan: 44, notes: comp(chords, 4, '02132412', 0.9, 58, swing) },
      { channel: 2, program: play.bass, volume: 76, notes: bassLine(chords, '1--15---', 78, swing) },
      { channel: 3, program: play.strings, volume: 52, pan: 84, room: 80, notes: comp(chords, 4, 'c-------', 4, 44) },
      { channel: 4, program: play.flute, volume: 66, pan: 86, room: 80, notes: from(8, melody('F5:4 | Db5:4 | E5:4 | A5:3 F#5:1 | D5:4 | E5:4 | A5:3 r:1 | G5:4', 58, -12)) },
      { channel: 9, volume: 104, notes: [...beat(16, hit.shaker, 'x-xxx-xx', 40, swing), ...beat(16, hit.rim, '---x--x-', 42, swing), ...beat(16, hit.kick, 'x---x---', 40)] },
    ],
  }
}

function openDoors() {
  const chords = names(`C Am7 Dm7 G7 C Am7 Dm7 G7 | F G7 Em7 Am7 Dm7 G7 C6 C7 |
    F Fm6 Em7 A7 Dm7 G7 C6 G7`)
  const a = `E5:.5 G5:1 E5:.5 G5:1 A5:1 | G5:.5 E5:1 C5:.5 E5:2 | F5:.5 A5:1 F5:.5 A5:1 C6:1 | B5:.5 A5:.5 G5:1 r:2 |
    E5:.5 G5:1 E5:.5 G5:1 C6:1 | B5:.5 A5:1 G5:.5 E5:2 | D5:.5 F5:.5 A5:.5 F5:.5 D5:1 F5:1 | G5:1 A5:.5 B5:.5 r:2 |`
  const b = `C6:1 A5:.5 F5:.5 A5:2 | B5:1 G5:.5 D5:.5 G5:2 | G5:.5 B5:.5 E5:1 G5:1 B5:1 | A5:1.5 E5:.5 C5:2 |
    F5:.5 E5:.5 D5:1 A5:1 F5:1 | G5:.5 F5:.5 D5:1 B4:1 G5:1 | E5:.5 G5:.5 C6:2 r:1 | r:1 Bb5:.5 A5:.5 G5:1 E5:1 |`
  const c = `A5:1.5 C6:.5 A5:1 F5:1 | Ab5:1.5 C6:.5 Ab5:1 F5:1 | G5:1 B5:.5 G5:.5 E5:2 | C#5:.5 E5:.5 G5:1 A5:2 |
    F5:.5 A5:.5 D5:1 F5:1 A5:1 | B5:.5 A5:.5 G5:1 F5:1 D5:1 | C5:.5 E5:.5 G5:.5 E5:.5 C6:1 r:1 | r:1 D5:.5 F5:.5 G5:.5 B5:.5 D5:1`
  const swing = 0.12
  const lead = melody(a + b + c, 88, 0, swing)
  return {
    tempo: 122, beats: 96,
    parts: [
      { channel: 0, program: play.marimba, volume: 112, pan: 56, room: 46, notes: lead },
      { channel: 1, program: play.whistle, volume: 70, pan: 78, room: 70, notes: bars(8, 24, lead).map((note) => ({ ...note, force: 66 })) },
      { channel: 2, program: play.guitar, volume: 92, pan: 40, notes: comp(chords, 4, '--c--c-c', 0.32, 66, swing) },
      { channel: 3, program: play.bass, volume: 84, notes: bassLine(chords, '1---5-3-', 86, swing) },
      { channel: 4, program: play.pluck, volume: 74, pan: 88, room: 60, notes: bars(0, 16, comp(chords, 5, '0-2-1-2-', 0.4, 54, swing)) },
      { channel: 5, program: play.bells, volume: 100, pan: 92, room: 70, notes: [7, 15, 23].flatMap((bar) => from(bar, melody('r:2 G6:.5 B6:.5 D7:1', 58))) },
      { channel: 9, volume: 86, notes: [...beat(24, hit.kick, 'X---x-x-', 64, swing), ...beat(24, hit.clap, '--x---x-', 50), ...beat(24, hit.shaker, 'xxxxxxxx', 44, swing), ...bars(8, 24, beat(24, hit.tambourine, '--x---x-', 36)), ...[7, 15, 23].flatMap((bar) => from(bar, beat(1, hit.wood, '----xxXx', 58)))] },
    ],
  }
}

function rushHour() {
  const chords = names(`Dm Dm Gm A7 Dm Dm Gm A7 | F C7 Gm Dm Bb Gm Em7 A7 |
    Dm Bb F C7 Dm Bb A7 A7`)
  const a = `D5:.5 E5:.5 F5:.5 A5:.5 D5:.5 E5:.5 F5:1 | A5:.5 G#5:.5 A5:.5 F5:.5 D5:2 | G5:.5 A5:.5 Bb5:.5 G5:.5 D5:1 G5:1 | A5:.5 G5:.5 E5:.5 C#5:.5 A4:2 |
    D5:.5 E5:.5 F5:.5 A5:.5 D6:1 A5:1 | F5:.5 E5:.5 D5:.5 F5:.5 A5:2 | Bb5:.5 A5:.5 G5:.5 Bb5:.5 A5:.5 G5:.5 F5:.5 E5:.5 | A5:1 C#6:1 r:2 |`
  const b = `C6:1 A5:1 F5:1 A5:1 | Bb5:.5 A5:.5 G5:1 E5:2 | D5:.5 G5:.5 Bb5:1 D6:1 Bb5:1 | A5:.5 G5:.5 F5:1 A5:2 |
    D6:1 Bb5:1 F5:1 Bb5:1 | A5:.5 G5:.5 D5:1 G5:2 | E5:.5 G5:.5 Bb5:.5 G5:.5 D6:1 Bb5:1 | A5:.5 G5:.5 F5:.5 E5:.5 C#5:1 r:1 |`
  const c = `D5:1 r:.5 D5:.5 F5:.5 E5:.5 D5:1 | F5:1 r:.5 F5:.5 Bb5:.5 A5:.5 F5:1 | A5:1 r:.5 A5:.5 C6:.5 Bb5:.5 A5:1 | G5:.5 A5:.5 G5:.5 E5:.5 C5:2 |
    D5:.5 F5:.5 A5:.5 D6:.5 A5:1 F5:1 | Bb5:.5 A5:.5 F5:.5 D5:.5 Bb4:2 | C#5:.5 E5:.5 G5:.5 E5:.5 A5:1 G5:1 | E5:.5 F5:.5 E5:.5 C#5:.5 A4:1 r:1`
  const lead = melody(a + b + c, 92)
  return {
    tempo: 138, beats: 96,
    parts: [
      { channel: 0, program: play.xylophone, volume: 122, pan: 72, room: 40, notes: lead.map((note) => ({ ...note, force: note.force + 14 })) },
      { channel: 5, program: play.marimba, volume: 82, pan: 58, room: 40, notes: lead },
      { channel: 1, program: play.accordion, volume: 98, pan: 52, room: 40, notes: bars(8, 24, lead).map((note) => ({ ...note, key: note.key - 12, force: 70 })) },
      { channel: 2, program: play.pluck, volume: 64, pan: 36, room: 50, notes: comp(chords, 4, '-c-c-c-c', 0.3, 68) },
      { channel: 3, program: play.bass, volume: 74, notes: bassLine(chords, '1-5-1-5-', 92) },
      { channel: 4, program: play.strings, volume: 70, pan: 90, room: 80, notes: bars(8, 24, comp(chords, 4, 'c-------', 3.9, 52)) },
      { channel: 9, volume: 88, notes: [...beat(24, hit.kick, 'X-x-X-x-', 60), ...beat(24, hit.snare, '--x---xx', 44), ...beat(24, hit.closed, 'xxxxxxxx', 46), ...beat(24, hit.wood, 'x--x--x-', 48), ...[7, 15, 23].flatMap((bar) => from(bar, beat(1, hit.triangle, '------X-', 60)))] },
    ],
  }
}

export const tunes = { snd_bgm_1: kettle(), snd_bgm_battle2: openDoors(), snd_bgm_battle1: rushHour() }
