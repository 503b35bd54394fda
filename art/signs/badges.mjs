// Round buttons of enamel with a white mark.
import { dark } from '../lib/colour.mjs'
import { ellipse } from '../lib/pen.mjs'

const badge = (colour, mark, width = 11) => (pen) =>
  pen.solid(ellipse(50, 50, 45), colour, { depth: 10 }) +
  pen.at(0, 2.5, pen.line(mark, dark(colour, 0.5), width, 'opacity=".45"')) + pen.line(mark, '#ffffff', width)

const dot = 'M50 74v.1'

export const badges = {
  add: badge('#7cc24a', 'M50 29V71M29 50H71', 12),
  tick: badge('#5fb53a', 'M29 52L44 67L71 36', 12),
  help: badge('#6fb9e6', `M37 39Q37 26 50 26T63 39Q63 46 55 51Q50 54 50 59${dot}`),
  warning: badge('#ff9138', `M50 26V56${dot}`, 12),
  woman: badge('#f27a9c', `${ellipse(50, 39, 15.5)}M50 55V80M38 68H62`, 9),
  man: badge('#4f9be0', `${ellipse(43, 58, 15.5)}M54 47L71 30M56 29H72V45`, 9),
  up: badge('#7cc24a', 'M50 72V31M32 48L50 30L68 48'),
  down: badge('#ec6a55', 'M50 28V69M32 52L50 70L68 52'),
  left: badge('#ff9138', 'M72 50H31M48 32L30 50L48 68'),
  right: badge('#ff9138', 'M28 50H69M52 32L70 50L52 68'),
  forward: badge('#ff9138', 'M30 32L48 50L30 68M52 32L70 50L52 68'),
}
