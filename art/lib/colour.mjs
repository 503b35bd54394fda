// Colours as "#rrggbb". Shade leans towards plum and light towards cream.
const parse = (hex) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16))
const format = (rgb) => '#' + rgb.map((v) => Math.round(Math.min(255, Math.max(0, v))).toString(16).padStart(2, '0')).join('')

export function mix(from, to, share) {
  const [a, b] = [parse(from), parse(to)]
  return format(a.map((v, i) => v + (b[i] - v) * share))
}

export const light = (colour, share) => mix(colour, '#fff8e6', share)

// Darkens a colour without greying it, with a touch of plum.
export function dark(colour, share) {
  const shadow = parse(mix('#ffffff', mix(colour, '#8a3068', 0.45), share))
  return format(parse(colour).map((v, i) => (v * shadow[i]) / 255))
}
