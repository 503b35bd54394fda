// Makes the game's sounds: node sound/bake.mjs OUT
// Tunes and figures are played by fluidsynth with the General MIDI sound font; a tune is cut so that it loops without a seam.
import { execFile } from 'node:child_process'
import { existsSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { promisify } from 'node:util'
import { Baked, hashFiles } from '../tools/baked.mjs'

const out = process.argv[2]
const baked = new Baked(out, 'sound', hashFiles(fileURLToPath(new URL('.', import.meta.url))))
if (!baked.current) await bake()

async function bake() {
  const font = ['/usr/share/sounds/sf2/FluidR3_GM.sf2', '/usr/share/sounds/sf2/default-GM.sf2'].find((file) => existsSync(file))
  if (!font) throw new Error('the sound font is missing: install the packages fluidsynth and fluid-soundfont-gm')
  const { midi } = await import('./midi.mjs')
  const { tunes } = await import('./tunes.mjs')
  const { figures, mixShapes, shapes } = await import('./effects.mjs')
  const { rate, readWav, wav } = await import('./wav.mjs')

  const folder = mkdtempSync(join(tmpdir(), 'sound-'))
  const perform = async (name, score) => {
    const [notes, take] = [join(folder, name + '.mid'), join(folder, name + '.wav')]
    writeFileSync(notes, midi(score.tempo, score.parts))
    await promisify(execFile)('fluidsynth', ['-ni', '-q', '-g', '0.5', '-r', String(rate), '-T', 'wav', '-F', take, font, notes])
    return readWav(readFileSync(take))
  }

  // The second round; its last moment blends into what really came before its first.
  const loop = (samples, round, blend = 960) => samples.slice(round, 2 * round).map((v, i) => {
    const share = Math.max(0, i - round + blend) / blend
    return v * (1 - share) + samples[i] * share
  })

  const made = {}
  const keep = (name, data) => {
    made[`Audio/${name}.wav`] = 'made'
    baked.write(`Audio/${name}.wav`, data)
  }
  const jobs = [
    ...Object.entries(tunes).map(([name, tune]) => async () => {
      // Played twice; the second round begins with the echo of the first, as it will when it loops.
      const twice = tune.parts.map((part) => ({ ...part, notes: [...part.notes, ...part.notes.map((note) => ({ ...note, beat: note.beat + tune.beats }))] }))
      const round = Math.round((tune.beats * 60 * rate) / tune.tempo)
      keep(name, wav((await perform(name, { ...tune, parts: twice })).map((side) => loop(side, round)), 0.6))
    }),
    ...Object.entries(figures).map(([name, figure]) => async () => {
      const length = Math.round(figure.seconds * rate)
      const [left, right] = await perform(name, figure)
      const mono = Float32Array.from({ length }, (_, i) => ((left[i] ?? 0) + (right[i] ?? 0)) * Math.min(1, (length - i) / (0.15 * rate)))
      keep(name, wav([mono], 0.6))
    }),
    ...Object.entries(shapes).map(([name, layers]) => async () => keep(name, wav([mixShapes(layers)], 0.45))),
  ]
  try {
    await Promise.all([0, 1, 2].map(async () => {
      for (let job = jobs.shift(); job; job = jobs.shift()) await job()
    }))
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
  baked.finish(made)
  console.log(`sound: ${Object.keys(made).length} sounds made`)
}
