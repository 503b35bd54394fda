// Short effects: little figures for the band's instruments, and pops, swishes and knocks made from scratch.
import { readLine } from './midi.mjs'
import { rate } from './wav.mjs'

const figure = (program, tempo, text, length, more = {}) => ({ tempo, seconds: length, parts: [{ channel: 0, program, volume: 110, room: 46, notes: readLine(text).notes.map((note) => ({ ...note, force: 96 })), ...more }] })

/** Played by the sound font: program, tempo, notes, seconds. */
export const figures = {
  snd_new_cup: figure(9, 240, 'C7:.5 G7:1', 0.7),
  snd_dish_ready: figure(8, 220, 'G5:.5 C6:.5 E6:1', 1.1),
  snd_mainQueue_ready: figure(14, 200, 'E6:1', 1.3),
  snd_got_all_dish: figure(12, 260, 'C5:.5 E5:.5 G5:.5 C6:.5 C6+E6:1', 1.1),
  snd_combo: figure(13, 300, 'G5:.5 B5:.5 D6:.5 G6:1', 0.7),
  snd_buyItem: figure(9, 260, 'B6:.5 E7:1.5', 0.9),
  snd_upgrade: figure(8, 210, 'C5:.5 E5:.5 G5:.5 C6:.5 E6:.5 G6:.5 C6+E6+G6+C7:2', 1.9),
  snd_win: { tempo: 150, seconds: 3, parts: [
    { channel: 0, program: 56, volume: 92, room: 60, notes: readLine('G4:.5 C5:.5 E5:.5 G5:1 E5:.5 C5+E5+G5:3').notes.map((note) => ({ ...note, force: 92 })) },
    { channel: 1, program: 9, volume: 92, room: 70, notes: readLine('r:3 C6:.25 E6:.25 G6:.25 C7:2').notes.map((note) => ({ ...note, force: 86 })) },
    { channel: 9, volume: 84, notes: [0, 0.5, 1, 1.5, 2.5, 3].map((beat) => ({ key: beat === 3 ? 49 : 38, beat, length: 0.4, force: beat === 3 ? 66 : 52 })) },
  ] },
  snd_goal_completed: figure(11, 230, 'E5:.5 A5:.5 C#6:.5 E6:1.5', 1.3),
  snd_hint: figure(12, 240, 'E5:.5 A5:.5', 0.45),
  snd_error: figure(12, 260, 'E4:.6 C4:.8', 0.6),
  snd_cityEvent: figure(73, 180, 'D5:.5 G5:.5 B5:.5 A5:.5 D6:1.5', 1.6),
}

let state = 1
const chance = () => {
  state = (Math.imul(state, 1664525) + 1013904223) | 0
  return (state >>> 0) / 2147483648 - 1
}

// A tone that glides from one pitch to another and dies away.
const tone = (from, to, seconds, { at = 0, loud = 1, fade = 5, overtone = 0 } = {}) => ({ at, seconds, loud, wave: () => {
  let phase = 0
  return (t) => {
    const share = t / seconds
    phase += (from * (to / from) ** share * 2 * Math.PI) / rate
    return (Math.sin(phase) + overtone * Math.sin(phase * 2.76)) * Math.exp(-fade * share) * Math.min(1, t * 700) * Math.min(1, (1 - share) * 12)
  }
} })

// Filtered noise; the filter moves from one pitch to another.
const air = (from, to, seconds, { at = 0, loud = 1, swell = 0.3, narrow = 0.35 } = {}) => ({ at, seconds, loud, wave: () => {
  let [low, band] = [0, 0]
  return (t) => {
    const share = t / seconds
    const cut = 2 * Math.sin((Math.PI * from * (to / from) ** share) / rate)
    low += cut * band
    band += cut * (chance() - low - narrow * band)
    return band * (share < swell ? share / swell : (1 - share) / (1 - swell)) ** 1.5
  }
} })

/** Made from scratch: layers of tones and air. */
export const shapes = {
  snd_click: [tone(620, 880, 0.07, { fade: 4 }), tone(1500, 900, 0.025, { loud: 0.35 })],
  snd_inactiveTap: [tone(240, 150, 0.1, { fade: 5 }), air(500, 200, 0.06, { loud: 0.3, swell: 0.1 })],
  snd_openwindow: [air(500, 2600, 0.24, { loud: 0.5, swell: 0.6 }), tone(420, 760, 0.18, { at: 0.05, loud: 0.55, fade: 3 })],
  snd_tabswitch: [air(2400, 1300, 0.09, { loud: 0.4, swell: 0.2 }), tone(700, 940, 0.07, { at: 0.02, loud: 0.6, fade: 4 })],
  snd_open_bottle: [tone(330, 900, 0.06, { fade: 2 }), tone(170, 90, 0.09, { loud: 0.7 }), air(5200, 3600, 0.55, { at: 0.07, loud: 0.35, swell: 0.08, narrow: 0.9 })],
}

export function mixShapes(layers) {
  state = 1
  const samples = new Float32Array(Math.ceil(Math.max(...layers.map(({ at, seconds }) => at + seconds)) * rate) + 200)
  for (const { at, seconds, loud, wave } of layers) {
    const sound = wave()
    for (let i = 0, start = Math.round(at * rate); i < seconds * rate; i++) samples[start + i] += loud * sound(i / rate)
  }
  return samples
}
