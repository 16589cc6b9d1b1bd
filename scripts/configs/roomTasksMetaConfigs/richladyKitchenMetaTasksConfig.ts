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
    3: furnish('installWindowsMetaTask', { group: 3, icon: 'interaction', items: 'windows' }, xp(210)),
    4: furnish('floorCoveringMetaTask', { group: 3, icon: 'interaction', items: 'floorCovering' }, xp(280)),
    5: furnish('wallCoveringMetaTask', { group: 4, icon: 'interaction', items: 'wallCovering' }, xp(210)),
    6: furnish('kitchenLowerSetMetaTask', { group: 4, icon: 'decor', items: 'kitchenLowerSet' }, xp(350)),
    7: furnish('sinkMetaTask', { group: 5, icon: 'interaction', items: 'sink' }, xp(210)),
    8: furnish('stoveMetaTask', { group: 5, icon: 'interaction', items: 'stove' }, xp(280)),
    9: furnish('kitchenHoodMetaTask', { group: 5, icon: 'interaction', items: 'hood' }, xp(140)),
    10: furnish(
      'barMetaTask',
      { group: 6, icon: 'decor', items: 'desktop' },
      xp(350),
      gift('choice-chest-1'),
    ),
    11: furnish('barChairsMetaTask', { group: 6, icon: 'decor', items: 'chair' }, xp(210)),
    12: furnish('kitchenUpperSetMetaTask', { group: 7, icon: 'decor', items: 'kitchenUpperSet' }, xp(280)),
    13: furnish('kitchenTileMetaTask', { group: 7, icon: 'interaction', items: 'wallTile' }, xp(210)),
    14: furnish('fridgeMetaTask', { group: 7, icon: 'interaction', items: 'fridge' }, xp(280)),
    15: furnish('carpetMetaTask', { group: 8, icon: 'interaction', items: 'carpet' }, xp(140)),
    16: furnish('diningTableMetaTask', { group: 8, icon: 'decor', items: 'table' }, xp(280)),
    17: furnish('chairsChooseMetaTask', { group: 8, icon: 'decor', items: 'armchair' }, xp(210)),
    18: furnish('chandelierMetaTask', { group: 9, icon: 'interaction', items: 'chandelier' }, xp(280)),
    19: furnish('multiLightingMetaTask', { group: 9, icon: 'interaction', items: 'lighting' }, xp(140)),
    20: furnish('coffeeMakerMetaTask', { group: 10, icon: 'interaction', items: 'coffeeMaker' }, xp(210)),
    21: furnish('utensilsMetaTask', { group: 10, icon: 'interaction', items: 'utensils' }, xp(140)),
    22: furnish('vaseFlowersMetaTask', { group: 11, icon: 'interaction', items: 'flowers' }, xp(210)),
    23: furnish('foodMetaTask', { group: 11, icon: 'interaction', items: 'food' }, xp(70)),
    24: furnish('tableItemsMetaTask', { group: 12, icon: 'interaction', items: 'tableDecoration' }, xp(140)),
  },
  openNewRoomTask: nextRoom({ icon: 'Sheikh' }),
};
