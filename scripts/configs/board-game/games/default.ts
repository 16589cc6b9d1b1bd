import { crystals, energy } from '../../event-games/recipes/record';
import { pay, type RewardRecord } from '../../general/rewardRecord';
import { mergeItemsEnum } from '../../merge/mergeItemsEnum';
import type { CellType } from '../SeasonBoard';
import { seasonLessons } from './lessons';
import { type FourBuildings, layRing } from './ring';
import { raise } from './seasonTables';

const buildings: FourBuildings = [
  'building-luna-park',
  'building-cafe',
  'building-tower',
  'building-aqua-park',
];

const points = (amount: number): RewardRecord => pay('boardGamePassPoint', amount);

/**
 * The ring of the dice board from before the seasons. Its event no longer starts, but players may still be in
 * the middle of it.
 */
export const DefaultBoardGameField = layRing(
  'uuuuurruuurrrrdrdddddllldlll',
  `start energy empty points back again empty 1
   points empty back points present empty 2 energy
   points again points 3 back empty present points
   4 empty points back`,
  buildings,
);

const presents = (level: 1 | 5): number[] =>
  (['plant-flower', 'tree-apple', 'pinata-candy', 'design-food', 'ruby'] as const).map(
    (line) => mergeItemsEnum[`${line}-${level}`],
  );

export const DefaultBoardGameCells: CellType[] = [
  {
    type: 'start-cell',
    decorators: ['cell-start', 'cell-experience'],
    giveRewardWhenEnding: { x1: [points(20)], x10: [points(240)] },
  },
  { type: 'empty-cell', decorators: ['cell-default'] },
  {
    type: 'give-energy-cell',
    decorators: ['cell-default'],
    giveRewardWhenEnding: { x1: [energy(5)], x10: [energy(60)] },
  },
  { type: 'give-dice-roll-cell', decorators: ['cell-default'], isDiceRollAgain: true },
  {
    type: 'give-present-cell',
    decorators: ['cell-default'],
    giveRandomMergeItemWhenEnding: { x1: presents(1), x10: presents(5) },
  },
  {
    type: 'give-exp-cell',
    decorators: ['cell-default', 'cell-experience'],
    giveRewardWhenEnding: { x1: [points(12)], x10: [points(120)] },
  },
  { type: 'move-back-cell', decorators: ['cell-default'], addMoves: -2 },
  ...buildings.map((addLevel, index) => ({
    type: `building-cell-${index + 1}`,
    decorators: ['cell-building', 'player-position'],
    addLevel,
  })),
];

/** On this board, each level of a building adds points instead of cards. */
const levelPoints = (level: number, isTenfold: boolean): RewardRecord =>
  points(level * (isTenfold ? 80 : 30));

export const DefaultBoardGameBuildings = [
  raise(
    'building-luna-park',
    [
      [['energy-bar-1'], ['energy-bar-3']],
      [['money-5'], ['money-6']],
      [
        ['designer-pack', energy(20)],
        ['designer-pack', energy(80)],
      ],
    ],
    levelPoints,
  ),
  raise(
    'building-cafe',
    [
      [
        ['money-case-1', 'design-food-4'],
        ['money-case-3', 'design-food-5'],
      ],
      [['money-case-1'], ['money-case-3']],
      [
        ['magic-chest-1', energy(20)],
        ['magic-chest-3', energy(80)],
      ],
    ],
    levelPoints,
  ),
  raise(
    'building-tower',
    [
      [
        [crystals(5), 'money-5'],
        [crystals(30), 'money-6'],
      ],
      [[crystals(10)], [crystals(60)]],
      [
        ['shopping-pack', energy(20)],
        ['shopping-pack', energy(80)],
      ],
    ],
    levelPoints,
  ),
  raise(
    'building-aqua-park',
    [
      [['money-case-1'], ['money-case-3']],
      [['shop-crane-4'], ['shop-crane-5']],
      [
        ['chest-1', energy(20)],
        ['chest-3', energy(80)],
      ],
    ],
    levelPoints,
  ),
];

export const DefaultBoardGameTutorials = seasonLessons('default');
