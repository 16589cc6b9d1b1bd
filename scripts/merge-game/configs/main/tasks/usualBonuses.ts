import type { Bonuses } from './orderBonuses';

/** Bonuses, each with the lowest price of the orders that have it. */
type Steps = readonly (readonly [price: number, bonus: number])[];

const OTHERS: Steps = [
  [180, 2],
  [260, 3],
  [340, 4],
  [484, 5],
];
const PUMPKINS: Steps = [
  [54, 1],
  [180, 2],
  [277, 3],
  [394, 4],
  [479, 5],
  [511, 6],
  [615, 8],
  [1000, 15],
];
const FRUIT: Steps = [
  [54, 1],
  [136, 2],
  [190, 3],
  [277, 4],
  [479, 5],
  [620, 6],
];
const SWEETS: Steps = [
  [54, 1],
  [230, 2],
  [394, 3],
  [615, 4],
  [1000, 5],
];
const DICE: Steps = [
  [94, 1],
  [190, 2],
  [260, 3],
  [330, 4],
  [394, 5],
  [454, 6],
  [480, 7],
  [512, 8],
];
const WINTER_DICE: Steps = [
  [136, 1],
  [230, 2],
  [325, 3],
  [415, 4],
  [480, 5],
  [615, 7],
  [1000, 15],
];
const CARDS: Steps = [
  [136, 1],
  [200, 2],
  [325, 3],
  [483, 4],
  [1000, 5],
];

const at = (money: number, steps: Steps): number | undefined =>
  steps.findLast(([price]) => money >= price)?.[1];

/** What events add to an order without bonuses of its own. It grows with the price. */
export const usualBonuses = (money: number): Bonuses => ({
  others: at(money, OTHERS) ?? 1,
  pumpkins: at(money, PUMPKINS),
  fruit: at(money, FRUIT),
  dice: at(money, DICE),
  sweets: at(money, SWEETS),
  cards: at(money, CARDS),
  winter: at(money, WINTER_DICE),
});
