import { crystals, energy } from '../../event-games/recipes/record';
import { seasonLessons } from './lessons';
import { type FourBuildings, layRing, SEASON_PATH } from './ring';
import { cards, type LevelGifts, raise, seasonCells, seasonGifts } from './seasonTables';

const buildings: FourBuildings = [
  'building-fairground',
  'building-ski-resort',
  'building-fairy-house',
  'building-ice-rink',
];
const { gardening, catering, beauty, savings } = seasonGifts;

export const WinterBoardGameField = layRing(
  SEASON_PATH,
  `start points points present points again points 1
   points energy points back points points 2 present
   points back points points 3 points again energy
   points points 4 points back points energy points`,
  buildings,
);

export const WinterBoardGameCells = seasonCells('winterBoardGamePassPoint', buildings);

const fairground: LevelGifts = [
  [['cash-case-1'], ['improved-choice-item-box-1', crystals(5)]],
  [
    ['booster-mirror-2', crystals(5)],
    ['booster-mirror-4', crystals(10)],
  ],
  beauty[2],
];

export const WinterBoardGameBuildings = [
  raise('building-fairy-house', gardening, cards(2)),
  raise(
    'building-ice-rink',
    // Only the first level pays other gifts than `catering`.
    [[['choice-item-box-1'], ['cash-case-3', energy(10)]], ...catering.slice(1)],
    cards(2),
  ),
  raise('building-fairground', fairground, cards(2)),
  raise('building-ski-resort', savings, cards(2)),
];

export const WinterBoardGameTutorials = seasonLessons('winter');
