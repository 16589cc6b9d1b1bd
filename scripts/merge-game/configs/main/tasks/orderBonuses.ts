import type { EventName } from '#scripts/configs/event-games/EventNames';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeOrderReward } from '../../../orders/MergeOrder';

const { boardGameDiceRoll, cashDashPoint, mergeItem, winterBoardGameDiceRoll } = resourcesEnum;
const { autumnBoardGameDiceRoll, springBoardGameDiceRoll, summerBoardGameDiceRoll } = resourcesEnum;

/** What events add to an order: the level of the item that they give, or its amount. */
export interface Bonuses {
  /** Level of the items for `swimDay`, `gardenParty`, `artGallery`, `photoGallery`. Every order has one. */
  others: number;
  /**
   * Number of pumpkins at Halloween, and of palettes for `artGallery2025`. Players still get only one, as the
   * order's card shows only one.
   */
  pumpkins?: number;
  /** Level of the fruit. */
  fruit?: number;
  /** Number of dice rolls for `boardGame` and `springBoardGame`. */
  dice?: number;
  /** The same in summer and autumn, if it differs from `dice`. */
  lateDice?: number;
  /** Level of the sweets. */
  sweets?: number;
  /** Level of the card pack. */
  cards?: number;
  /** The same for the travel collection, if it differs from `cards`. */
  travel?: number;
  /** Level of the cocktail. Only given together with fruit. If left out, the same as `sweets`. */
  cocktail?: number;
  /** Number of dice rolls for `winterBoardGame`. */
  winter?: number;
}

interface Gift {
  event: EventName;
  /** Picks the bonus that counts for this event. */
  of: (bonuses: Bonuses) => number | undefined;
  /** A resource whose amount is the bonus. */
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
