// How food and appliances look, by id.
import { crab, oysterInShell, prawn, wing } from '../food/butcher.mjs'
import { cob, shiitake } from '../food/garden.mjs'

// Icon as goods; `as` with colour, icon, shape or piece: what it becomes in a glass, on a plate, on the grill (drinks.mjs,
// bakes.mjs, grills.mjs list the kinds).
export const ingredients = {
  // 40003, the tea bar
  32001: { icon: 'own:tea:#8a4a2c' },
  32002: { icon: 'own:tea:#6fae4c' },
  32003: { icon: 'own:oolong' },
  32004: { icon: 'own:jasmine' },
  32016: { icon: 'own:mango' },
  32017: { icon: 'own:orange' },
  32018: { icon: 'own:lemon', as: 'slice', colour: '#ffdd45' },
  32019: { icon: 'own:strawberry' },
  32021: { icon: 'own:watermelon' },
  32022: { icon: 'own:loquat' },
  32023: { icon: 'own:kumquat', as: 'fruit' },
  32024: { icon: 'own:passion', as: 'fruit' },
  32025: { icon: 'own:mint', as: 'leaf' },
  32031: { icon: 'own:milk', as: 'milk', colour: '#fff1dc' },
  32032: { icon: 'own:pearls', as: 'pearls' },
  32033: { icon: 'own:jar:#a98ad6' },
  32035: { icon: 'own:batter:#ffc93f' },
  32036: { icon: 'own:tub' },
  32037: { icon: 'own:dough:#e9bb78' },
  32040: { icon: 'own:foam:#fff0c2', as: 'cream', colour: '#fff0c2' },
  32041: { icon: 'own:honeyPot', as: 'syrup', colour: '#ffc02e' },
  33001: { icon: 'own:pitcher:#b9481c', as: 'liquid', colour: '#b9481c' },
  33002: { icon: 'own:pitcher:#b6c84a', as: 'liquid', colour: '#b6c84a' },
  33003: { icon: 'own:pitcher:#ff8a1f', as: 'liquid', colour: '#ff8a1f', fruit: 'own:orange' },
  33004: { icon: 'own:ice', as: 'ice' },
  33005: { icon: 'own:pitcher:#f2689a', as: 'liquid', colour: '#f2689a', fruit: 'own:strawberry' },
  33006: { icon: 'own:scoop:#fff0cf', as: 'scoop', colour: '#fff0cf' },
  33007: { icon: 'own:crumble', as: 'crumble', colour: '#d99a5b' },
  33008: { icon: 'own:pitcher:#d9a028', as: 'liquid', colour: '#d9a028' },
  33009: { icon: 'own:pitcher:#e6d77a', as: 'liquid', colour: '#e6d77a' },
  33010: { icon: 'own:pitcher:#ffd424', as: 'liquid', colour: '#ffd424', fruit: 'own:mango' },
  33011: { icon: 'own:pudding', as: 'top' },
  33012: { icon: 'own:pitcher:#f23a36', as: 'liquid', colour: '#f23a36', fruit: 'own:watermelon' },
  33013: { icon: 'own:pitcher:#ffd9a0', as: 'liquid', colour: '#ffd9a0', fruit: 'own:loquat' },
  33014: { icon: 'own:scoop:#b79ae0', as: 'scoop', colour: '#b79ae0' },

  // 40004, the bakery
  31001: { icon: 'own:flour:#f5e2c0' },
  31002: { icon: 'own:cakeFlour' },
  31005: { icon: 'own:pastryFlour' },
  31006: { icon: 'own:cocoaFlour' },
  31007: { icon: 'own:matcha' },
  31021: { icon: 'own:beans', as: 'fruit' },
  31022: { icon: 'own:cheese', as: 'glaze', colour: '#ffc533' },
  31023: { icon: 'own:walnut', as: 'fruit' },
  31024: { icon: 'own:floss', as: 'floss', colour: '#c98a45' },
  31025: { icon: 'own:blueberries', as: 'fruit' },
  31026: { icon: 'own:cherryBlossom', as: 'fruit' },
  31027: { icon: 'own:chestnut', as: 'fruit' },
  31028: { icon: 'own:gingerbread', as: 'fruit' },
  31031: { icon: 'own:foam:#fff6ea', as: 'cream' },
  31032: { icon: 'own:piping', as: 'glaze', colour: '#ffd75a' },
  31033: { icon: 'own:jar:#5d3322', as: 'drizzle', colour: '#5d3322' },
  31035: { icon: 'own:honeyPot', as: 'glaze', colour: '#f7a823' },
  33101: { icon: 'own:dough:#f6dca8', shape: 'bun', colour: '#e8983c' },
  33102: { icon: 'own:batter:#ffe6a6', shape: 'muffin', colour: '#f0ac48' },
  33103: { icon: 'own:pastry', shape: 'tart', colour: '#eba343', filling: '#d98a35' },
  33104: { icon: 'own:batter:#8a5238', shape: 'cake', colour: '#8a4d33' },
  33105: { icon: 'own:batter:#a9cc66', shape: 'cake', colour: '#97bd52' },

  // 40005, the grill house
  32117: { icon: 'own:sticks', as: 'stick' },
  32119: { icon: 'own:tray', as: 'tray' },
  34001: { icon: 'own:corn', piece: 'part', part: cob, sears: true },
  34002: { icon: 'own:greenPepper', piece: 'square', colour: '#4cb05a' },
  34003: { icon: 'own:shiitake', piece: 'part', part: shiitake, sears: true },
  34004: { icon: 'own:aubergine', piece: 'slab', colour: '#8f5ad0' },
  34005: { icon: 'own:potato' },
  34006: { icon: 'own:sweetPotato', piece: 'icon' },
  34007: { icon: 'own:bamboo', piece: 'shoot', colour: '#f2f0b4' },
  34011: { icon: 'own:wings', piece: 'part', part: wing, sears: true, wide: 70, tints: ['#f5c9a8', '#eaa860', '#e08a34'] },
  34012: { icon: 'own:lamb', piece: 'lamb', colour: '#c8444e', crust: '#f0b030' },
  34013: { icon: 'own:steak', piece: 'cube', colour: '#c43348', marbled: true },
  34014: { icon: 'own:prawn', piece: 'part', part: prawn, tints: ['#9fb3c2', '#f0a888', '#ff8a4e'] },
  34015: { icon: 'own:squid', piece: 'wave', colour: '#f3a2b8' },
  34016: { icon: 'own:links', piece: 'link', colour: '#e2553f' },
  34017: { icon: 'own:oysters', piece: 'part', part: oysterInShell, big: true, tints: ['#d5dade', '#f0be78', '#f0be78'] },
  34018: { icon: 'own:crab', piece: 'part', part: crab, big: true, tints: ['#7f9a84', '#f0562a', '#f0562a'] },
  34021: { icon: 'own:jar:#b5763a', dust: '#7a3f14' },
  34022: { icon: 'own:garlic', dust: '#fff0c2' },
  34023: { icon: 'own:mozzarella', melt: '#fff3d0' },
  34024: { icon: 'own:freshNoodles' },
  34025: { icon: 'own:lime', garnish: 'own:lime' },
  34031: { icon: 'own:sauce' },
  33201: { icon: 'own:flatbread', side: 'bread' },
  33202: { icon: 'own:scoop:#ffe49a', side: 'mash', colour: '#ffe49a' },
  33203: { icon: 'own:noodles', side: 'noodles' },
}

// Drawing and enamel (appliances.mjs).
export const appliances = {
  22001: { draw: 'teapot', enamel: 'red' },
  22002: { draw: 'juicer', enamel: 'mint' },
  22003: { draw: 'blender', enamel: 'sky' },
  22004: { draw: 'iceMaker', enamel: 'sky' },
  22005: { draw: 'glass' },
  22006: { draw: 'iceCream', enamel: 'red' },
  22007: { draw: 'oven', enamel: 'cream' },
  22010: { draw: 'mixer', enamel: 'mint' },
  22011: { draw: 'oven', enamel: 'cream', inside: [] },
  22012: { draw: 'drinkMachine', enamel: 'red' },
  22013: { draw: 'plate' },
  22020: { draw: 'grill' },
  22024: { draw: 'pot', enamel: 'red' },
  22025: { draw: 'dispenser', enamel: 'mint', inside: ['own:flatbread'] },
}

// For what the tables name and this file does not yet.
export function guess({ kind, shopID, id }) {
  const hue = ['#f08a5a', '#f2c14e', '#8fc96a', '#e8738f', '#b58ae0'][id % 5]
  if (shopID === 40004) return kind === 4 ? { icon: 'own:dough', as: 'dough', shape: 'bun' } : { icon: `own:jar:${hue}`, as: 'drizzle', colour: hue }
  if (shopID === 40005) return { icon: `own:meat:${hue}`, piece: 'cube', colour: hue, as: kind === 0 ? 'stick' : undefined }
  return kind === 4 ? { icon: `own:pitcher:${hue}`, as: 'liquid', colour: hue } : { icon: `own:jar:${hue}`, as: 'jelly', colour: hue }
}

// What the bakery's drink machine pours, by dish.
export const machineDrinks = {
  51043: '#8a4d30',
}
