// Outlines as SVG path data, and random numbers for scattering things.
const n = (value) => +value.toFixed(2)

export const ellipse = (cx, cy, rx, ry = rx) =>
  `M${n(cx - rx)} ${n(cy)}a${n(rx)} ${n(ry)} 0 1 0 ${n(2 * rx)} 0a${n(rx)} ${n(ry)} 0 1 0 ${n(-2 * rx)} 0z`

export function box(x, y, w, h, r = 0) {
  const q = Math.min(r, w / 2, h / 2)
  return `M${n(x + q)} ${n(y)}h${n(w - 2 * q)}a${q} ${q} 0 0 1 ${q} ${q}v${n(h - 2 * q)}a${q} ${q} 0 0 1 ${-q} ${q}h${n(2 * q - w)}a${q} ${q} 0 0 1 ${-q} ${-q}v${n(2 * q - h)}a${q} ${q} 0 0 1 ${q} ${-q}z`
}

// A closed outline through the points, rounded at each by its third number or by `r`.
export function round(points, r = 8) {
  const corner = points.map(([x, y, own], i) => {
    const radius = own ?? r
    const towards = ([px, py]) => {
      const length = Math.hypot(px - x, py - y) || 1
      const share = Math.min(0.5, radius / length)
      return [n(x + (px - x) * share), n(y + (py - y) * share)]
    }
    const [from, to] = [towards(points.at(i - 1)), towards(points[(i + 1) % points.length])]
    return `${from.join(' ')}Q${n(x)} ${n(y)} ${to.join(' ')}`
  })
  return `M${corner.join('L')}z`
}

// Random numbers from 0 to 1, always the same for a seed.
export function dice(seed) {
  let state = seed * 2654435761 + 12345
  return () => {
    state = (Math.imul(state ^ (state >>> 15), 2246822519) + 3266489917) | 0
    return ((state ^ (state >>> 13)) >>> 0) / 4294967296
  }
}

// Draws something on the left and on the right: `paint` gets -1, then 1.
export const both = (paint) => [-1, 1].map((side) => paint(side)).join('')
