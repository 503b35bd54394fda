// The large pictures: kitchens, the shop as seen from home, the rooms of the home, logo and loading background.
import { picture } from '../lib/pen.mjs'
import { eventStages } from './events.mjs'
import { lidsOf, shelfThings } from './furnishings.mjs'
import { back, front } from './home-shop.mjs'
import { marketStalls } from './market.mjs'
import { kitchenProps } from './props.mjs'
import { regionViews } from './regions.mjs'
import { rooms } from './rooms.mjs'
import { shopAwning, street } from './street.mjs'
import { loading, logo, homeGround, windowIcon } from './title.mjs'
import { weather } from './weather.mjs'
import { worktop } from './worktop.mjs'

export default function* pictures() {
  for (const shop of [40003, 40004, 40005]) {
    yield { path: `Sprites/${shop}/scene/street`, svg: picture(1080, 1500, (pen) => street(pen, shop)) }
    yield { path: `Sprites/${shop}/scene/awning`, svg: picture(1080, 530, (pen) => shopAwning(pen, shop)) }
    for (const level of shop === 40005 ? [1, 2, 3, 4] : [1]) yield { path: `Sprites/${shop}/fg/shop_fg${level}`, svg: picture(1080, 1720, (pen) => worktop(pen, shop, level)) }
    yield* kitchenProps(shop)
    yield* lidsOf(shop)
    yield { path: `Sprites/${shop}/view/shop_bg`, svg: picture(1080, 1300, (pen) => back(pen, shop)) }
    yield { path: `Sprites/${shop}/view/shop_fg`, svg: picture(1080, 1300, (pen) => front(pen, shop)) }
    yield { path: `Sprites/${shop}/view/ground`, svg: picture(1080, 2520, (pen) => homeGround(pen, shop)) }
  }
  yield* shelfThings()
  yield* rooms()
  yield* regionViews()
  yield* marketStalls()
  yield* eventStages()
  yield* weather()
  yield { path: 'Sprites/title/background', svg: picture(1080, 2520, loading) }
  yield { path: 'Sprites/title/logo', svg: picture(900, 420, logo) }
  yield { path: 'Sprites/title/icon', svg: picture(256, 256, windowIcon) }
}
