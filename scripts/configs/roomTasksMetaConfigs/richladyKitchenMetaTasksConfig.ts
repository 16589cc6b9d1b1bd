import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const richladyKitchenMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'kitchenCleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 100, actionId: 'firstRoomCleaning' },
      xp(70),
    ),
    2: work('alcoveMetaTask', { group: 2, icon: 'interaction', price: 150 }, xp(70)),
    3: furnish('installWindowsMetaTask', { group: 3, icon: 'interaction', kind: 'windows' }, xp(210)),
    4: furnish('floorCoveringMetaTask', { group: 3, icon: 'interaction', kind: 'floorCovering' }, xp(280)),
    5: furnish('wallCoveringMetaTask', { group: 4, icon: 'interaction', kind: 'wallCovering' }, xp(210)),
    6: furnish('kitchenLowerSetMetaTask', { group: 4, icon: 'decor', kind: 'kitchenLowerSet' }, xp(350)),
    7: furnish('sinkMetaTask', { group: 5, icon: 'interaction', kind: 'sink' }, xp(210)),
    8: furnish('stoveMetaTask', { group: 5, icon: 'interaction', kind: 'stove' }, xp(280)),
    9: furnish('kitchenHoodMetaTask', { group: 5, icon: 'interaction', kind: 'hood' }, xp(140)),
    10: furnish('barMetaTask', { group: 6, icon: 'decor', kind: 'desktop' }, xp(350), gift('choice-chest-1')),
    11: furnish('barChairsMetaTask', { group: 6, icon: 'decor', kind: 'chair' }, xp(210)),
    12: furnish('kitchenUpperSetMetaTask', { group: 7, icon: 'decor', kind: 'kitchenUpperSet' }, xp(280)),
    13: furnish('kitchenTileMetaTask', { group: 7, icon: 'interaction', kind: 'wallTile' }, xp(210)),
    14: furnish('fridgeMetaTask', { group: 7, icon: 'interaction', kind: 'fridge' }, xp(280)),
    15: furnish('carpetMetaTask', { group: 8, icon: 'interaction', kind: 'carpet' }, xp(140)),
    16: furnish('diningTableMetaTask', { group: 8, icon: 'decor', kind: 'table' }, xp(280)),
    17: furnish('chairsChooseMetaTask', { group: 8, icon: 'decor', kind: 'armchair' }, xp(210)),
    18: furnish('chandelierMetaTask', { group: 9, icon: 'interaction', kind: 'chandelier' }, xp(280)),
    19: furnish('multiLightingMetaTask', { group: 9, icon: 'interaction', kind: 'lighting' }, xp(140)),
    20: furnish('coffeeMakerMetaTask', { group: 10, icon: 'interaction', kind: 'coffeeMaker' }, xp(210)),
    21: furnish('utensilsMetaTask', { group: 10, icon: 'interaction', kind: 'utensils' }, xp(140)),
    22: furnish('vaseFlowersMetaTask', { group: 11, icon: 'interaction', kind: 'flowers' }, xp(210)),
    23: furnish('foodMetaTask', { group: 11, icon: 'interaction', kind: 'food' }, xp(70)),
    24: furnish('tableItemsMetaTask', { group: 12, icon: 'interaction', kind: 'tableDecoration' }, xp(140)),
  },
  openNewRoomTask: nextRoom({ icon: 'Sheikh' }),
};
