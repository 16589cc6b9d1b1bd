import { crystals, energy, type Gift, gifts } from '../../event-games/recipes/record';
import type { ResourceName } from '../../general/resourcesEnum';
import { pay, type RewardRecord } from '../../general/rewardRecord';
import { type MergeItemName, mergeItemsEnum } from '../../merge/mergeItemsEnum';
import type { Building, CellType, RewardTable } from '../SeasonBoard';
import type { FourBuildings } from './ring';

/** Rewards for the usual piece and for the premium one, each with the dice multipliers 1 and 10. */
const table = (
  [once, tenfold]: readonly [number, number],
  [onceTicket, tenfoldTicket]: readonly [number, number],
  reward: (amount: number) => RewardRecord,
): RewardTable => ({
  x1: [reward(once)],
  x10: [reward(tenfold)],
  x1Ticket: [reward(onceTicket)],
  x10Ticket: [reward(tenfoldTicket)],
});

const oneOf = (...names: MergeItemName[]): number[] => names.map((name) => mergeItemsEnum[name]);

/**
 * Returns the cells of a season. Seasons differ only in the resource that counts their points, and in their
 * buildings.
 */
export function seasonCells(point: ResourceName, buildings: FourBuildings): CellType[] {
  const points = (amount: number) => pay(point, amount);
  return [
    {
      type: 'start-cell',
      decorators: ['cell-start', 'cell-experience'],
      giveRewardWhenPassing: table([12, 120], [14, 144], points),
    },
    { type: 'empty-cell', decorators: ['cell-default'] },
    {
      type: 'give-energy-cell',
      decorators: ['cell-default'],
      giveRewardWhenEnding: table([5, 50], [5, 50], energy),
    },
    { type: 'give-dice-roll-cell', decorators: ['cell-default'], isDiceRollAgain: true },
    {
      type: 'give-present-cell',
      decorators: ['cell-default'],
      giveRandomMergeItemWhenEnding: {
        x1: oneOf(
          'design-web-box',
          'garden-web-box',
          'cleaning-web-box',
          'repair-web-box',
          'cabinet-web-box',
          'shop-web-box',
          'card-set-1',
        ),
        x10: oneOf('choice-item-box-1', 'magic-choice-item-box-1', 'ruby-3', 'card-set-3'),
      },
    },
    {
      type: 'give-exp-cell',
      decorators: ['cell-default', 'cell-experience'],
      giveRewardWhenEnding: table([10, 100], [12, 120], points),
    },
    { type: 'move-back-cell', decorators: ['cell-default'], addMoves: -2 },
    ...buildings.map((addLevel, index) => ({
      type: `building-cell-${index + 1}`,
      decorators: ['cell-building', 'player-position'],
      giveRewardWhenEnding: table([15, 150], [18, 180], points),
      addLevel,
    })),
  ];
}

/** What the three levels of a building pay, each with the dice multipliers 1 and 10. */
export type LevelGifts = readonly (readonly [once: readonly Gift[], tenfold: readonly Gift[]])[];

/** Returns a building that pays these gifts as it gains levels. */
export function raise(
  type: string,
  levels: LevelGifts,
  /** Added to the gifts of each level. */
  bonus: (level: number, isTenfold: boolean) => Gift,
): Building {
  const rewards = levels.map(([once, tenfold], index) => ({
    x1: gifts(...once, bonus(index + 1, false)),
    x10: gifts(...tenfold, bonus(index + 1, true)),
  }));
  return {
    type,
    maxLevel: levels.length,
    levelRewards: Object.fromEntries(rewards.map((reward, index) => [index + 1, reward])),
  };
}

/** A pack of cards, one grade higher with each level and `more` grades higher with the multiplier 10. */
export const cards =
  (more: 1 | 2) =>
  (level: number, isTenfold: boolean): Gift =>
    `card-set-${level + (isTenfold ? more : 0)}`;

/** Gifts that buildings of several seasons pay, named after their contents. */
export const seasonGifts = {
  gardening: [
    [['energy-bar-1'], ['energy-bar-3', crystals(5)]],
    [
      ['plant-flower-3', energy(20)],
      ['plant-box-5', energy(50)],
    ],
    [
      ['improved-choice-item-box-1', energy(50)],
      ['shopping-pack', crystals(20)],
    ],
  ],
  catering: [
    [['energy-bar-1'], ['energy-bar-3', crystals(5)]],
    [
      ['cash-case-1', 'design-food-3'],
      ['cash-case-3', 'design-food-5'],
    ],
    [
      ['choice-item-box-1', energy(50)],
      ['designer-pack', crystals(20)],
    ],
  ],
  beauty: [
    [['cash-case-1'], ['cash-case-3', energy(10)]],
    [
      ['booster-mirror-2', crystals(5)],
      ['booster-mirror-5', crystals(10)],
    ],
    [
      ['choice-chest-1', energy(50)],
      ['chest-1', crystals(20)],
    ],
  ],
  savings: [
    [['money-case-1'], ['money-case-3', energy(10)]],
    [
      ['money-case-1', energy(20)],
      ['money-case-3', crystals(10)],
    ],
    [
      ['magic-choice-chest-1', energy(50)],
      ['magic-chest-1', crystals(20)],
    ],
  ],
} satisfies Record<string, LevelGifts>;
