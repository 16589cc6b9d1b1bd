import { EventNames } from '../event-games/EventNames';
import { twoWay } from '../twoWay';
import { mergeItemsEnum } from './mergeItemsEnum';
import type { MergeLine } from './mergeItemsLines';

/** Selling any other generator has to be confirmed. */
const linesToSellWithoutConfirmation: MergeLine[] = [
  'plant-box',
  'plant-tree',
  'shop-crane',
  'cabinet-sewing',
  'pinata',
  'waste-paper',
  'pinata-origami',
  'pool-pump',
  'fruit-basket',
  'ny-socks',
  'ny-sleigh',
  'ny-snowman',
];

/** Wherever a line's items are listed, only the first item of these lines is shown. */
const linesToHideAfterFirstItem: MergeLine[] = [
  'closed-blender',
  'open-blender',
  'closed-djconsole',
  'open-djconsole',
  'closed-ny-spruce',
  'open-ny-spruce',
  'closed-ny-stove',
  'open-ny-stove',
  'closed-easter-basket',
  'open-easter-basket',
  'closed-makeover1-mirror',
  'closed-makeover2-mirror',
  'closed-makeover3-mirror',
  'open-makeover1-mirror',
  'open-makeover2-mirror',
  'open-makeover3-mirror',
  'closed-makeoverrudur1-mirror',
  'closed-makeoverrudur2-mirror',
  'closed-makeoverrudur3-mirror',
  'open-makeoverrudur1-mirror',
  'open-makeoverrudur2-mirror',
  'open-makeoverrudur3-mirror',
];

/** The titles of these items always show the level, where others say "Max" for the highest one. */
const linesToAlwaysShowLevel: MergeLine[] = ['closed-easter-basket', 'open-easter-basket'];

/** What the game knows about merge items outside the board's own configuration. */
export const mergeConfig = {
  /** The folder of the items' pictures and prefabs, in the bundle `resources`. */
  itemsViewsPath: 'merge',
  items: twoWay(mergeItemsEnum),
  defaultMergeMusic: 'musicGarden' as const,
  linesToSellWithoutConfirmation,
  linesToHideAfterFirstItem,
  linesToAlwaysShowLevel,
  /** While one of these runs, the board shows all of its orders, even if the player needs no money. */
  eventsToShowTasks: [EventNames.CHAMPIONSHIP] as string[],
  /** Order lists that are always shown in full. */
  mergeGameTasksKeyToAlwaysShowTasks: ['christmasCourtyard'],
  /** While one of these runs, the orders pay for its own room. `TROPHY_ROOM` no longer starts. */
  eventsWithMoneyTasks: [EventNames.TROPHY_ROOM] as string[],
  /** Where a saved item is: on the board, put away by the player, or waiting for a free cell. */
  places: twoWay({ field: 1, inventory: 2, storage: 3 }),
  /** Kinds of items; `base` ones contain and produce nothing. */
  types: twoWay({ base: 1, generator: 2, webBox: 3, box: 4, resource: 5, chest: 6, booster: 7 }),
  /** All items are common so far. No code reads this. */
  rarity: twoWay({ common: 1, uncommon: 2, rare: 3, epic: 4, legendary: 5 }),
  /** Shows waiting times on the board as bars instead of dials. */
  showEntityStatusBar: true,
};
