import type { ItemDefinition, ItemTable } from '../items/ItemDefinition';
import { ladders } from '../items/ladderRows';
import { defineLadder, giftByLevel, type LadderVariant } from '../items/ladders';
import { MergeEntitiesConfig } from '../MergeEntitiesConfig';

const EVENT = 'easter';

const withEggs: LadderVariant = {
  event: EVENT,
  expiresInto: 'money-1',
  onMerge: (_ladder, level) => giftByLevel('easter-egg', level),
};

/** The generator that `plant-box` ends with. `defineLadder` leaves it out. */
const { 'plant-box-5': planter } = MergeEntitiesConfig;
const festivePlanter: ItemDefinition = {
  ...planter,
  generateOnMerge: 'easter-egg-1',
  hasEventInfoDecorator: false,
  event: EVENT,
};

/**
 * At Easter, most merges that usually give experience give eggs instead: the higher the level, the better the
 * egg.
 */
export const EasterEventEntitiesConfig: ItemTable = {
  ...(Object.assign({}, ...ladders.map((ladder) => defineLadder(ladder, withEggs))) as Record<
    string,
    ItemDefinition
  >),
  'plant-box-5': festivePlanter,
};
