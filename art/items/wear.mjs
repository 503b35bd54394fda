// What people wear, as items of the bag: clothes on a tailor's dummy, as in a catalogue; the rest by itself.
import { box } from '../lib/pen.mjs'
import { cloth, outfits } from '../people/clothes.mjs'
import { earrings, glasses } from '../people/face.mjs'
import { hats } from '../people/hair.mjs'

const dummy = '#f4dcb8'
const [garment, spectacles, hat, earStuds] = [0, 7, 8, 9]

export function wear(pen, { effectParam1: part, effectParam2: index, effectParam3: female }) {
  const gender = female ? 'f' : 'm'
  const own = index - 2 // number 1 of glasses, hats and earrings is none
  if (part === garment) return page(pen, cloth(pen, !female, { ...outfits[gender][index - 1], body: dummy }))
  if (part === spectacles) return pen.at(128, -224, (female ? glasses : glasses.slice(1))[own](pen), { scale: 0.76 })
  if (part === hat) return pen.at(128, 24, hats[gender][own](pen), { scale: 0.47 })
  return part === earStuds ? [70, 186].map((x) => pen.at(x - 154 * 3, 128 - 510 * 3, earrings[own](pen, 1), { scale: 3 })).join('') : ''
}

function page(pen, clothes) {
  const sheet = box(22, 10, 212, 236, 30)
  const ground = pen.solid(sheet, '#fff1dc', { depth: 8 })
  return ground + pen.clip(sheet, pen.at(128, -378, clothes, { scale: 0.7 }))
}
