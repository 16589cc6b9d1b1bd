import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeOrderReward } from '../../../orders/MergeOrder';

/** How much an event adds to orders of this price or more. */
type Steps = readonly (readonly [price: number, bonus: number])[];

const { boardGameDiceRoll, cashDashPoint, mergeItem, winterBoardGameDiceRoll } = resourcesEnum;
const { autumnBoardGameDiceRoll, springBoardGameDiceRoll, summerBoardGameDiceRoll } = resourcesEnum;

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
const SEASONAL: Steps = [
  [1, 1],
  [180, 2],
  [260, 3],
  [340, 4],
  [484, 5],
];
const SWEETS: Steps = [
  [54, 1],
  [230, 2],
  [394, 3],
  [615, 4],
];
const GALLERY: Steps = [
  [1, 1],
  [180, 2],
  [260, 3],
];
const DICE: Steps = [
  [94, 1],
  [190, 2],
  [260, 3],
  [330, 4],
  [394, 5],
  [454, 6],
  [484, 7],
  [600, 8],
];
const WINTER_DICE: Steps = [
  [136, 1],
  [230, 2],
  [325, 3],
  [415, 4],
  [484, 5],
  [600, 7],
  [1000, 15],
];
const CARDS: Steps = [
  [136, 1],
  [200, 2],
  [325, 3],
  [484, 4],
  [1000, 5],
];

/** Events pay on top of an order, in this order. Items go by level, except those that come in numbers. */
const bonuses: readonly { event: string; steps: Steps; resource?: number; line?: string; item?: string }[] = [
  { event: 'halloween', steps: PUMPKINS, item: 'pumpkin-1' },
  { event: 'officeParty', steps: FRUIT, line: 'fruit' },
  { event: 'swimDay', steps: SEASONAL, line: 'pool-pump' },
  { event: 'gardenParty', steps: SEASONAL, line: 'vinyl' },
  { event: 'boardGame', steps: DICE, resource: boardGameDiceRoll },
  { event: 'springBoardGame', steps: DICE, resource: springBoardGameDiceRoll },
  { event: 'summerBoardGame', steps: DICE, resource: summerBoardGameDiceRoll },
  { event: 'autumnBoardGame', steps: DICE, resource: autumnBoardGameDiceRoll },
  { event: 'xmas', steps: SWEETS, line: 'xmas2024-sweets' },
  { event: 'artGallery', steps: GALLERY, line: 'palette' },
  { event: 'artGallery2025', steps: PUMPKINS, item: 'artGallery2025-palette-1' },
  { event: 'photoGallery', steps: GALLERY, line: 'photo-roll' },
  { event: 'halloweenCollectionGame', steps: CARDS, line: 'card-set' },
  { event: 'travel2025CollectionGame', steps: CARDS, line: 'card-set' },
  { event: 'officePartyNew', steps: SWEETS, line: 'new-cocktail' },
  { event: 'winterBoardGame', steps: WINTER_DICE, resource: winterBoardGameDiceRoll },
];

function bonusesOf(money: number): MergeOrderReward[] {
  const points = { type: 'resource', resource: cashDashPoint, amount: money, event: 'cashDash' };
  const others = bonuses.flatMap(({ event, steps, resource = mergeItem, line, item }): MergeOrderReward[] => {
    const bonus = steps.findLast(([price]) => money >= price)?.[1];
    if (bonus === undefined) return [];
    const amount = line ? 1 : bonus;
    const mergeItemId = line ? `${line}-${bonus}` : item;
    return [{ type: 'resource', resource, amount, event, ...(mergeItemId && { mergeItemId }) }];
  });
  return [points, ...others];
}

const known = new Map<number, readonly MergeOrderReward[]>();

/** Thousands of orders share a few hundred prices, and so their bonuses. */
export function orderBonuses(money: number): readonly MergeOrderReward[] {
  const list = known.get(money) ?? bonusesOf(money);
  known.set(money, list);
  return list;
}
