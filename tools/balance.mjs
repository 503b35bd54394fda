// Plays the shops with a simple player and prints, per shop level, how long it takes and what it earns:
//   node tools/balance.mjs [days] [seconds a touch]
// Flow of guests, orders, prices, reputation, stars, wages, rent and bills follow the game's own rules. The player is
// a guess: taps at a steady pace, keeps money for the month's bill, buys what a new dish needs first and upgrades
// later, and moves into the next shop as soon as it opens and there is money for it.
import { readContent } from '../content/build.mjs'

const { tables } = await readContent()
const config = tables.GameConfig[0]
const index = (rows) => new Map(rows.map((row) => [row.id, row]))
const dishes = index(tables.dishes)
const ingredients = index(tables.ingredients)
const equips = index(tables.equips)
const shops = index(tables.shops)
const levelRows = new Map(tables.objectLevels.map((row) => [`${row.objectID} ${row.level}`, row]))
const levelOf = (id, level = 1) => levelRows.get(`${id} ${level}`)
const semiRecipe = new Map(tables.dishes.filter((dish) => dish.bSemiProduct).map((dish) => [dish.ingredientForSemiProduct, dish.id]))
const stepsOf = new Map(tables.dishes.map((dish) => [dish.id, []]))
for (const step of tables.productionStep) stepsOf.get(step.dishID).push(step)
const shopLevels = (type) => tables.shopLevels.filter((row) => row.shopId === type)

const pace = +(process.argv[3] ?? 0.75)
let seed = 1
const random = () => {
  seed = (seed + 0x6d2b79f5) | 0
  let t = Math.imul(seed ^ (seed >>> 15), 1 | seed)
  t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
  return ((t ^ (t >>> 14)) >>> 0) / 4294967296
}
const between = (low, high) => low + Math.floor(random() * (high - low + 1))
const dice = (percent) => random() * 100 < percent

// What a dish needs: bought ingredients, appliances in order, taps of the player, appliances that take time.
const needs = new Map(tables.dishes.filter((dish) => !dish.bSemiProduct).map((dish) => {
  const need = { bought: [], appliances: [], taps: 1, makers: [] }
  for (const step of stepsOf.get(dish.id)) {
    if (step.ingredientID || step.equipmentID) need.taps++
    if (step.equipmentID) need.appliances.push(step.equipmentID)
    if (step.equipmentID && step.bTimeLimit) need.makers.push(step.equipmentID)
    const recipe = semiRecipe.get(step.ingredientID)
    if (!recipe) {
      if (ingredients.get(step.ingredientID)?.kind > 0) need.bought.push(step.ingredientID)
      continue
    }
    for (const part of stepsOf.get(recipe)) {
      if (!part.equipmentID) continue
      need.appliances.push(part.equipmentID)
      need.makers.push(part.equipmentID)
      if (part.ingredientID) need.bought.push(part.ingredientID)
    }
  }
  return [dish.id, need]
}))
const unitPrice = (id) => levelOf(id).basePrice
const costOf = (dish) => needs.get(dish).bought.reduce((sum, id) => sum + unitPrice(id), 0)
export const basePrice = (dish) => {
  let k = 0
  const appliances = needs.get(dish).appliances.reduce((sum, id) => sum + equips.get(id).contribution + (equips.get(id).contribution >= 1 ? k++ : 0), 0)
  return appliances + 2 * costOf(dish) + levelOf(dish).basePrice
}

const inSeason = (dish, month) =>
  needs.get(dish).bought.every((id) => [0, Math.floor(((month - 1) % 12) / 3) + 1].includes(ingredients.get(id).season))
const proficiencyLevel = (points) => [50, 150, 500, 1000, 1500].filter((limit) => points >= limit).length

function found(type, player) {
  const kit = shops.get(type)
  const shop = { type, reputation: 0, level: 1, stars: 0, points: 0, days: 0, opened: player.day, debt: 0, sold: new Map(), equipment: new Map(kit.initialEquipments.map((id) => [id, 1])), stocked: new Set(kit.initialIngredients) }
  for (const id of shopLevels(type)[0].newRecipes) player.learned.set(id, 0)
  player.shops.push(shop)
  return shop
}
const menuOf = (shop, player) =>
  [...player.learned.keys()].filter((id) => dishes.get(id).shopID === shop.type && needs.get(id).appliances.every((need) => shop.equipment.has(need))
    && needs.get(id).bought.every((need) => shop.stocked.has(need)) && inSeason(id, player.month))
const priceOf = (id, shop, player) => basePrice(id) + shop.stars + proficiencyLevel(player.learned.get(id))

const flowOf = (shop) => {
  const fresh = shop.opened === 1 && shop.days < 10 ? 1.2 : 1
  return (shops.get(shop.type).basicCustomerFlow + 0.18 * Math.min(1, shop.reputation / 6000) ** 0.25 + 0.045 * shop.stars + 0.03) * fresh
}
function orderOf(shop, menu) {
  const { twoDishP, threeDishP } = shopLevels(shop.type)[shop.level - 1]
  const best = [...shop.sold].filter(([, count]) => count > 100).sort((a, b) => b[1] - a[1]).slice(0, 3).map(([id]) => id)
  const wishes = menu.map((id) => [id, best.includes(id) ? (dice(70) ? between(1, 9) : 0) : between(1, dishes.get(id).orderPossibility + 9)])
  return wishes.sort((a, b) => b[1] - a[1]).slice(0, dice(twoDishP) ? 2 : dice(threeDishP) ? 3 : 1).map(([id]) => id)
}

function playDay(shop, player) {
  const menu = menuOf(shop, player)
  const length = config.totalTimeForDailyMode + 2 * player.strength + Math.floor((player.strength + 15 * player.staff) / 10)
  const untilServed = player.day <= 5 || [0, 6].includes(player.day % 7)
  const flow = flowOf(shop) * (0.9 + 0.2 * random())
  let guests = Math.floor(flow * length - 0.25 * flow * (length - 100))
  if (untilServed && guests < 30) guests += 4
  if (player.day === 1) guests = 5

  // Whoever works slowest, the player or a maker, sets the pace.
  const limit = untilServed ? length * 1.35 : length
  const busy = new Map()
  const spend = (who, seconds) => busy.set(who, (busy.get(who) ?? 0) + seconds)
  let income = 0
  let cost = 0
  let served = 0
  let reputation = 0
  for (let guest = 0; guest < guests; guest++) {
    const order = orderOf(shop, menu)
    spend('player', 0.8)
    for (const id of order) {
      spend('player', needs.get(id).taps * pace)
      for (const maker of needs.get(id).makers) {
        const row = levelOf(maker, shop.equipment.get(maker))
        spend('player', pace / row.outputCount)
        spend(maker, row.productionStepTime / row.outputCount / row.objectCount)
      }
    }
    if (Math.max(...busy.values()) > limit) break
    served++
    reputation += 1 + order.filter(() => dice(25)).length
    for (const id of order) {
      income += priceOf(id, shop, player)
      cost += costOf(id) * 1.05
      shop.sold.set(id, (shop.sold.get(id) ?? 0) + 1)
      player.learned.set(id, player.learned.get(id) + 1)
    }
  }
  shop.days++
  shop.reputation = Math.min(shopLevels(shop.type).at(-1).exp, shop.reputation + reputation)
  shop.debt += cost
  player.cash += income
  if (dice(served / guests > 0.8 ? 80 : 45)) shop.points++
  return { guests, served, income, cost, reputation }
}

// A shop left to its staff: the same flow, shorter days, half the income goes into bills.
function idleDay(shop, player) {
  const guests = Math.min(50, Math.floor(flowOf(shop) * config.totalTimeForDailyMode))
  const menu = menuOf(shop, player)
  const income = (guests * 1.4 * menu.reduce((sum, id) => sum + priceOf(id, shop, player), 0)) / menu.length
  player.cash += income
  shop.debt += income / 2
}

function shopping(shop, player) {
  const reserve = 60 + player.shops.reduce((sum, each) => sum + each.debt, 0) + wages(player) * 0.6 + rent(player)
  const buy = (price, keep) => player.cash - price >= keep && ((player.cash -= price), true)
  const missing = (id) => needs.get(id).appliances.filter((need) => !shop.equipment.has(need))
  for (const id of player.learned.keys()) {
    if (dishes.get(id).shopID !== shop.type) continue
    for (const need of missing(id)) {
      const row = levelOf(need)
      if (row.shopLevel <= shop.level && buy(row.upgradeCost, 20)) shop.equipment.set(need, 1)
    }
    if (missing(id).length || !inSeason(id, player.month)) continue
    for (const need of needs.get(id).bought) if (!shop.stocked.has(need) && buy(unitPrice(need) * 20, 0)) shop.stocked.add(need)
  }
  if (player.saveFor) return
  const upgrades = [...shop.equipment].map(([id, level]) => levelOf(id, level + 1)).filter((row) => row && row.shopLevel <= shop.level)
  for (const row of upgrades.sort((a, b) => a.upgradeCost - b.upgradeCost))
    if (buy(row.upgradeCost, reserve)) shop.equipment.set(row.objectID, row.level)
}
const wages = (player) => [0, 120, 420, 900][player.staff]
const rent = (player) => player.shops.slice(1).reduce((sum, _, position) => sum + 1000 * (position + 1), 0)

export function play(days, start = 1) {
  seed = start
  const player = { day: 1, month: 1, cash: 1000, strength: 20, staff: 0, shops: [], learned: new Map() }
  let shop = found(40003, player)
  const log = []
  let row
  const begin = () => log.push((row = { shop: shop.type, level: shop.level, from: player.day, days: 0, guests: 0, served: 0, income: 0, cost: 0, reputation: 0, dishes: menuOf(shop, player).length, cash: player.cash, low: player.cash }))
  begin()
  while (player.day <= days) {
    const result = playDay(shop, player)
    for (const key of Object.keys(result)) row[key] += result[key]
    row.days++
    for (const other of player.shops) if (other !== shop) idleDay(other, player)
    player.day++
    if (player.day % config.maxDaysPerMonth === 1) {
      player.month++
      player.cash -= rent(player) + wages(player) + player.shops.reduce((sum, each) => sum + each.debt, 0)
      for (const each of player.shops) each.debt = 0
      const next = [5, 10, 15, 15, 15][shop.stars]
      const keep = [0, 5, 10, 15, 15, 15][shop.stars]
      shop.stars += shop.points >= next ? 1 : shop.points >= keep ? 0 : -1
      shop.points = 0
    }
    row.low = Math.min(row.low, player.cash)
    const levels = shopLevels(shop.type)
    while (shop.level < levels.length && shop.reputation >= levels[shop.level].exp) {
      shop.level++
      const taught = levels[shop.level - 1].newRecipes
      if (taught.length) player.learned.set(taught[0], 0)
      for (const id of taught.slice(1)) if (player.cash > 2000) (player.cash -= 300), player.learned.set(id, 0)
      player.staff = Math.max(player.staff, [3, 8, 14].filter((level) => shop.level >= level).length)
      shopping(shop, player)
      begin()
    }
    const next = tables.shops.find((each) => each.bPlayerUse && each.id === shop.type + 1)
    player.saveFor = next && shop.level >= 18 ? next.newShopCost : 0
    shopping(shop, player)
    if (next && shop.level >= 20 && player.cash >= next.newShopCost + 1500) {
      player.cash -= next.newShopCost
      shop = found(next.id, player)
      shopping(shop, player)
      begin()
    }
  }
  return log
}

if (process.argv[1]?.endsWith('balance.mjs')) {
  const runs = [1, 2, 3, 4, 5, 6, 7, 8].map((start) => play(+(process.argv[2] ?? 420), start))
  const keys = [...new Map(runs.flat().map((row) => [`${row.shop} ${row.level}`, row])).keys()].sort()
  const order = keys.sort((a, b) => a.split(' ')[0] - b.split(' ')[0] || a.split(' ')[1] - b.split(' ')[1])
  console.log('shop  level  day  days  guests/day  served  income/day  ingredients  dishes  cash  lowest  reputation/day')
  for (const key of order) {
    const rows = runs.map((run) => run.find((row) => `${row.shop} ${row.level}` === key)).filter(Boolean)
    const mean = (pick) => rows.reduce((sum, row) => sum + pick(row), 0) / rows.length
    const perDay = (name) => mean((row) => row[name] / Math.max(1, row.days))
    const cells = [mean((row) => row.from), mean((row) => row.days), perDay('guests'), 100 * perDay('served') / perDay('guests'), perDay('income'), (100 * perDay('cost')) / perDay('income'), mean((row) => row.dishes), mean((row) => row.cash), Math.min(...rows.map((row) => row.low)), perDay('reputation')]
    const [day, length, guests, served, income, cost, menu, cash, low, fame] = cells.map((cell) => (Number.isFinite(cell) ? cell : 0))
    console.log(`${key.replace(' ', '  ').padEnd(10)} ${day.toFixed(0).padStart(5)} ${length.toFixed(1).padStart(5)} ${guests.toFixed(0).padStart(11)} ${served.toFixed(0).padStart(6)}% ${income.toFixed(0).padStart(11)} ${cost.toFixed(0).padStart(11)}% ${menu.toFixed(0).padStart(7)} ${cash.toFixed(0).padStart(6)} ${low.toFixed(0).padStart(7)} ${fame.toFixed(0).padStart(8)}`)
  }
}
