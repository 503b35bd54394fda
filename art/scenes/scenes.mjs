// The large pictures: kitchens, the shop as seen from home, the rooms of the home, logo and loading background.
import { picture } from '../lib/pen.mjs'
import { shopAwning, street } from './street.mjs'
import { worktop } from './worktop.mjs'

export default function* pictures() {
  for (const shop of [40003, 40004, 40005]) {
    yield { path: `Sprites/${shop}/scene/street`, svg: picture(1080, 1500, (pen) => street(pen, shop)) }
    yield { path: `Sprites/${shop}/scene/awning`, svg: picture(1080, 330, (pen) => shopAwning(pen, shop)) }
    for (const level of shop === 40005 ? [1, 2, 3, 4] : [1]) yield { path: `Sprites/${shop}/fg/shop_fg${level}`, svg: picture(1080, 1720, (pen) => worktop(pen, shop, level)) }
  }
}
