// The signs of the screens, by subject; art/icons.json says which icon shows which sign.
import { badges } from './badges.mjs'
import { courses } from './courses.mjs'
import { devices } from './devices.mjs'
import { faces } from './faces.mjs'
import { fair } from './fair.mjs'
import { hands } from './hands.mjs'
import { household } from './household.mjs'
import { paper } from './paper.mjs'
import { persons } from './people.mjs'
import { tools } from './tools.mjs'
import { town } from './town.mjs'
import { treasure } from './treasure.mjs'
import { wares } from './wares.mjs'

export const signs = [badges, courses, devices, faces, fair, hands, household, paper, persons, tools, town, treasure, wares]
