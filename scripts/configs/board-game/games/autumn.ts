import { crystals } from '../../event-games/recipes/record';
import { seasonLessons } from './lessons';
import { type FourBuildings, layRing, SEASON_PATH } from './ring';
import { cards, raise, seasonCells, seasonGifts } from './seasonTables';

const buildings: FourBuildings = ['building-farm', 'building-fair', 'building-camp', 'building-school'];
const { gardening, catering, beauty, savings } = seasonGifts;

export const AutumnBoardGameField = layRing(
  SEASON_PATH,
  `start points points points present back points 1
   points points points points energy points 2 back
   points present again points 3 points energy points
   points back 4 energy points points points points`,
  buildings,
);

export const AutumnBoardGameCells = seasonCells('autumnBoardGamePassPoint', buildings);

export const AutumnBoardGameBuildings = [
  raise('building-farm', gardening, cards(1)),
  raise(
    'building-fair',
    // Only the first level pays other gifts than `catering`.
    [[['choice-item-box-1'], ['improved-choice-item-box-1', crystals(5)]], ...catering.slice(1)],
    cards(1),
  ),
  raise('building-camp', beauty, cards(1)),
  raise('building-school', savings, cards(1)),
];

export const AutumnBoardGameTutorials = seasonLessons('autumn');
