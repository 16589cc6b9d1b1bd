import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { MergeLine } from '#scripts/configs/merge/mergeItemsLines';
import { boosterItems } from './items/boosterItems';
import { boxItems } from './items/boxItems';
import { chestItems, treatItems } from './items/chestItems';
import { choiceBoxItems } from './items/choiceBoxItems';
import { defineLine } from './items/defineItem';
import { fireplaceItems } from './items/fireplaceItems';
import { presentItems, webBoxItems } from './items/giftItems';
import type { ItemDefinition } from './items/ItemDefinition';
import { ladderItems } from './items/ladders';
import { resourceItems } from './items/resourceItems';
import { seasonRounds } from './items/seasonRounds';
import { seasonSources } from './items/seasonSources';
import { seasonThings } from './items/seasonThings';
import { selfMadeItems } from './items/selfMadeItems';
import { usedUpItems } from './items/usedUpItems';
import { wornItems } from './items/wornItems';

/** Boxes of the start boards: no level, nothing to merge into, and the board says what is inside. */
const boxes = (line: MergeLine) =>
  defineLine(line, () => ({ kind: { box: {} }, level: undefined, mergeIn: undefined }));

/** Every merge item of the game, by name. Events and rooms override parts of it with tables of their own. */
export const MergeEntitiesConfig = {
  ...boxes('box'),
  ...boxes('ny-box'),
  ...resourceItems,
  ...boosterItems,
  ...webBoxItems,
  ...choiceBoxItems,
  ...chestItems,
  ...presentItems,
  ...boxItems,
  ...usedUpItems,
  ...selfMadeItems,
  ...wornItems,
  ...ladderItems,
  ...seasonThings,
  ...seasonSources,
  ...seasonRounds,
  ...fireplaceItems,
  // Last, as an item's window names its sources in this order, and most of these chests are from past events.
  ...treatItems,
  // Nothing gives this item yet.
  ...defineLine('tutor-umbrella', () => ({ kind: { base: {} }, sell: 1 })),
} as Readonly<Record<MergeItemName, ItemDefinition>>;
