// The sky over the town: a sheet of clouds, and rain.
import { dice, ellipse, picture } from '../lib/pen.mjs'

// 1024 x 1024 in 2 columns and 4 rows of 512 x 256: eight clouds.
function clouds(pen) {
  const cloud = (i) => {
    const throws = dice(i + 3)
    const puffs = Array.from({ length: 7 + (i % 3) }, (_, n, count = 7 + (i % 3)) => {
      const along = (n + 0.5) / count
      const size = 34 + Math.sin(along * Math.PI) * (30 + throws() * 26)
      return [70 + along * 372, 176 - size * 0.55, size]
    })
    const shapes = (colour, dx, dy, more) => puffs.map(([x, y, r]) => pen.path(ellipse(x + dx, y + dy, r * 1.12, r), colour, more)).join('')
    const soft = `filter="${pen.blur(7)}"`
    return `<g ${soft}>${shapes('#b9c9e6', 0, 8, '')}${shapes('#ffffff', -3, -3, '')}</g>` +
      puffs.map(([x, y, r]) => pen.glow(x - r * 0.2, y - r * 0.3, r * 0.8, r * 0.6, '#ffffff', 0.9)).join('')
  }
  return Array.from({ length: 8 }, (_, i) => pen.at((i % 2) * 512, Math.floor(i / 2) * 256, cloud(i))).join('')
}

// A falling raindrop, 32 x 128.
const rain = (pen) => pen.path('M16 4Q20 70 22 108A6.500 9 0 0 1 10 108Q12 70 16 4z',
  pen.linear([['#dff2ff', 0, 0], ['#bfe0fa', 0.6, 0.7], ['#ffffff', 1, 0.95]]))

export function* weather() {
  yield { path: 'Sprites/city/clouds', svg: picture(1024, 1024, clouds) }
  yield { path: 'Sprites/vfx/rain', svg: picture(32, 128, rain) }
}
