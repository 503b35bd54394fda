export const rate = 32000

/** Channels of samples in -1..1 to a 16-bit WAV file, each sample times `gain`, and `silence` seconds after them. */
export function wav(channels, gain = 1, silence = 0) {
  const count = channels[0].length
  const data = Buffer.alloc(44 + (count + silence * rate) * channels.length * 2)
  data.write('RIFF', 0)
  data.writeUInt32LE(data.length - 8, 4)
  data.write('WAVEfmt ', 8)
  data.writeUInt32LE(16, 16)
  data.writeUInt16LE(1, 20)
  data.writeUInt16LE(channels.length, 22)
  data.writeUInt32LE(rate, 24)
  data.writeUInt32LE(rate * channels.length * 2, 28)
  data.writeUInt16LE(channels.length * 2, 32)
  data.writeUInt16LE(16, 34)
  data.write('data', 36)
  data.writeUInt32LE(data.length - 44, 40)
  for (let i = 0, at = 44; i < count; i++) for (const samples of channels) at = data.writeInt16LE(Math.round(samples[i] * gain * 32767), at)
  return data
}

/** The samples of a 16-bit stereo WAV file, one list a channel. */
export function readWav(file) {
  const start = file.indexOf('data') + 8
  const count = Math.floor((file.length - start) / 4)
  return [0, 2].map((side) => Float32Array.from({ length: count }, (_, i) => file.readInt16LE(start + i * 4 + side) / 32768))
}
