import { seasonLessons } from './lessons';
import { type FourBuildings, layRing, SEASON_PATH } from './ring';
import { cards, raise, seasonCells, seasonGifts } from './seasonTables';

const buildings: FourBuildings = [
  'building-fountain',
  'building-windmill',
  'building-flower-shop',
  'building-balloon',
];
const { gardening, catering, beauty, savings } = seasonGifts;

export const SpringBoardGameField = layRing(
  SEASON_PATH,
  `start points points points energy points points 1
   points again points energy points points 2 points
   back present points points 3 points points points
   points energy 4 back points points present points`,
  buildings,
);

export const SpringBoardGameCells = seasonCells('springBoardGamePassPoint', buildings);

export const SpringBoardGameBuildings = [
  raise('building-fountain', gardening, cards(1)),
  raise('building-windmill', catering, cards(1)),
  raise('building-flower-shop', beauty, cards(1)),
  raise('building-balloon', savings, cards(1)),
];

export const SpringBoardGameTutorials = seasonLessons('spring');
