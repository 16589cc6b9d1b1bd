import { during } from '../items/defineItem';
import type { ItemTable } from '../items/ItemDefinition';
import { ladders } from '../items/ladderRows';
import { defineLadder, giftByLevel, type LadderVariant } from '../items/ladders';
import { MergeEntitiesConfig } from '../MergeEntitiesConfig';

const withEggs: LadderVariant = {
  hasAds: true,
  expiresInto: 'money-1',
  onMerge: (_ladder, level) => giftByLevel('easter-egg', level),
};

/**
 * At Easter, most merges that usually give experience give eggs instead: the higher the level, the better the
 * egg.
 */
export const EasterEventEntitiesConfig: ItemTable = during('easter', {
  ...Object.assign({}, ...ladders.map((ladder) => defineLadder(ladder, withEggs))),
  // The generator that `plant-box` ends with. `defineLadder` leaves it out.
  'plant-box-5': { ...MergeEntitiesConfig['plant-box-5'], generateOnMerge: 'easter-egg-1' },
});
