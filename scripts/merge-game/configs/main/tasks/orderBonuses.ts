import type { EventName } from '#scripts/configs/event-games/EventNames';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeOrderReward } from '../../../orders/MergeOrder';

const { boardGameDiceRoll, cashDashPoint, mergeItem, winterBoardGameDiceRoll } = resourcesEnum;
const { autumnBoardGameDiceRoll, springBoardGameDiceRoll, summerBoardGameDiceRoll } = resourcesEnum;

/** What events add to an order: the level of the item that they give, or its amount. */
export interface Bonuses {
  /** Level of the items for the pool, the garden party and the galleries, which every order gives. */
  others: number;
  pumpkins?: number;
  fruit?: number;
  dice?: number;
  /** Dice in summer and autumn, if they differ from `dice`. */
  lateDice?: number;
  sweets?: number;
  cards?: number;
  /** Cards of the travel collection, if they differ from `cards`. */
  travel?: number;
  /** Only given together with fruit. If left out, the same as `sweets`. */
  cocktail?: number;
  winter?: number;
}

interface Gift {
  event: EventName;
  of: (bonuses: Bonuses) => number | undefined;
  resource?: number;
  /** An item whose amount is the bonus. */
  item?: string;
  /** A line whose level is the bonus, up to `last`. */
  line?: string;
  last?: number;
}

const lateDiceOf = ({ dice, lateDice = dice }: Bonuses) => lateDice;
const cocktailOf = ({ fruit, sweets, cocktail = sweets }: Bonuses) => fruit && cocktail;

/** The sweets of the very best orders are of a line of their own. */
const nameOf = (line: string, level: number): string =>
  line === 'xmas2024-sweets' && level > 4 ? 'xmas2024-supersweets-1' : `${line}-${level}`;

/** What events pay on top of an order, in this sequence. */
const gifts: readonly Gift[] = [
  { event: 'halloween', of: ({ pumpkins }) => pumpkins, item: 'pumpkin-1' },
  { event: 'officeParty', of: ({ fruit }) => fruit, line: 'fruit' },
  { event: 'swimDay', of: ({ others }) => others, line: 'pool-pump' },
  { event: 'gardenParty', of: ({ others }) => others, line: 'vinyl' },
  { event: 'boardGame', of: ({ dice }) => dice, resource: boardGameDiceRoll },
  { event: 'springBoardGame', of: ({ dice }) => dice, resource: springBoardGameDiceRoll },
  { event: 'summerBoardGame', of: lateDiceOf, resource: summerBoardGameDiceRoll },
  { event: 'autumnBoardGame', of: lateDiceOf, resource: autumnBoardGameDiceRoll },
  { event: 'xmas', of: ({ sweets }) => sweets, line: 'xmas2024-sweets' },
  { event: 'artGallery', of: ({ others }) => others, line: 'palette', last: 3 },
  { event: 'artGallery2025', of: ({ pumpkins }) => pumpkins, item: 'artGallery2025-palette-1' },
  { event: 'photoGallery', of: ({ others }) => others, line: 'photo-roll', last: 3 },
  { event: 'halloweenCollectionGame', of: ({ cards }) => cards, line: 'card-set' },
  { event: 'travel2025CollectionGame', of: ({ cards, travel = cards }) => travel, line: 'card-set' },
  { event: 'officePartyNew', of: cocktailOf, line: 'new-cocktail', last: 4 },
  { event: 'winterBoardGame', of: ({ winter }) => winter, resource: winterBoardGameDiceRoll },
];

function rewardOf({ event, resource, item, line, last = 10 }: Gift, bonus: number): MergeOrderReward {
  if (resource) return { type: 'resource', resource, amount: bonus, event };
  const [amount, mergeItemId] = line ? [1, nameOf(line, Math.min(bonus, last))] : [bonus, item];
  return { type: 'resource', resource: mergeItem, amount, event, mergeItemId };
}

/** Returns what the events add to an order, with as many points for the cash dash as there is money. */
export function orderBonuses(money: number, bonuses: Bonuses): MergeOrderReward[] {
  const points = { type: 'resource', resource: cashDashPoint, amount: money, event: 'cashDash' };
  const others = gifts.flatMap((gift) => {
    const bonus = gift.of(bonuses);
    return bonus ? [rewardOf(gift, bonus)] : [];
  });
  return [points, ...others];
}
