import { seasonLessons } from './lessons';
import { type FourBuildings, layRing, SEASON_PATH } from './ring';
import { cards, raise, seasonCells, seasonGifts } from './seasonTables';

const buildings: FourBuildings = [
  'building-ice-cream',
  'building-surfing-school',
  'building-yacht',
  'building-amusement-park',
];
const { gardening, catering, beauty, savings } = seasonGifts;

export const SummerBoardGameField = layRing(
  SEASON_PATH,
  `start points points energy points points points 1
   points points present points energy points 2 points
   back points points points 3 points again points
   points energy 4 back points points present points`,
  buildings,
);

export const SummerBoardGameCells = seasonCells('summerBoardGamePassPoint', buildings);

export const SummerBoardGameBuildings = [
  raise('building-ice-cream', gardening, cards(1)),
  raise('building-surfing-school', catering, cards(1)),
  raise('building-yacht', beauty, cards(1)),
  raise('building-amusement-park', savings, cards(1)),
];

export const SummerBoardGameTutorials = seasonLessons('summer');
