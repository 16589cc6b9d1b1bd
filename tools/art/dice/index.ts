import type { BundleRecipes } from '../recipe';
import { buildingPictures } from './buildings';
import { cellPictures, steps } from './cells';
import { diePictures, dieSkeleton, pairOfDice } from './die';
import { groundPictures } from './grounds';
import { piece, piecePictures } from './piece';
import { site, sitePictures } from './site';

/** Puts files into the folder of the dice boards. `diceBoardFolders` lists the parts that a board loads. */
const inFolder = <Value>(pictures: Readonly<Record<string, Value>>): Record<string, Value> =>
  Object.fromEntries(Object.entries(pictures).map(([path, value]) => [`board-game/${path}`, value]));

/** Cells, dice, piece and buildings of the boards that are played at weekends. */
export const diceSets = (): BundleRecipes[] => [
  {
    bundle: 'resources',
    pictures: {
      ...inFolder({
        ...cellPictures(),
        ...diePictures(),
        ...piecePictures(),
        ...groundPictures(),
        ...buildingPictures(),
      }),
      ...sitePictures(),
      'ui/board-game/dice': pairOfDice(),
    },
    skeletons: inFolder({
      'spines/cells/Steps': steps,
      'spines/dice': dieSkeleton,
      'spines/players/doravi/doravi': piece,
      'spines/site': site,
    }),
  },
];
