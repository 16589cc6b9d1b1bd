import type { ItemDefinition, ItemTable } from '../items/ItemDefinition';
import { ladders } from '../items/ladderRows';
import { climb, giftByLevel, type LadderVariant } from '../items/ladders';
import { MergeEntitiesConfig } from '../MergeEntitiesConfig';

const EVENT = 'easter';

const hiding: LadderVariant = {
  event: EVENT,
  expiresInto: 'money-1',
  onMerge: (_ladder, level) => giftByLevel('easter-egg', level),
};

/** The everyday generator, with an egg beside it. */
const { 'plant-box-5': planter } = MergeEntitiesConfig;
const festivePlanter: ItemDefinition = {
  ...planter,
  generateOnMerge: 'easter-egg-1',
  hasEventInfoDecorator: false,
  event: EVENT,
};

/** While it is Easter, merges bring eggs to light; the higher the thing, the finer the egg. */
export const EasterEventEntitiesConfig: ItemTable = {
  ...(Object.assign({}, ...ladders.map((ladder) => climb(ladder, hiding))) as Record<string, ItemDefinition>),
  'plant-box-5': festivePlanter,
};
