import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const richladyGardenMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'gardenCleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 50, actionId: 'firstRoomCleaning' },
      xp(25),
      gift('garden-box-4'),
    ),
    2: furnish('facadeCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'facadeCovering' }, xp(25)),
    3: furnish('windowsMetaTask', { group: 3, icon: 'interaction', kind: 'windows' }, xp(25)),
    4: furnish('doorsMetaTask', { group: 3, icon: 'interaction', kind: 'doors' }, xp(30), gift('shop-box-4')),
    5: furnish('fountainMetaTask', { group: 4, icon: 'interaction', kind: 'fountains' }, xp(35)),
    6: furnish('landCoveringMetaTask', { group: 4, icon: 'interaction', kind: 'gardenPath' }, xp(40)),
    7: furnish('tableMetaTask', { group: 5, icon: 'decor', kind: 'table' }, xp(35)),
    8: furnish('chairsMetaTask', { group: 5, icon: 'decor', kind: 'chair', spawnPoint: 'chairA1' }, xp(35)),
    9: furnish('chairsMetaTask', { group: 5, icon: 'decor', kind: 'chair', spawnPoint: 'chairA2' }, xp(30)),
    10: furnish('flowersMetaTask', { group: 6, icon: 'garden', kind: 'facadeFlowers' }, xp(30)),
    11: furnish('umbrellaMetaTask', { group: 6, icon: 'interaction', kind: 'umbrella' }, xp(40)),
    12: furnish(
      'treeMetaTask',
      { group: 7, icon: 'garden', kind: 'gardenTree' },
      xp(45),
      gift('energy-bar-1'),
    ),
    13: furnish(
      'flowersMetaTask',
      { group: 7, icon: 'garden', kind: 'outdoorPlants', spawnPoint: 'plantA1' },
      xp(45),
    ),
    14: furnish(
      'flowersMetaTask',
      { group: 7, icon: 'garden', kind: 'outdoorPlants', spawnPoint: 'plantA2' },
      xp(45),
    ),
    15: furnish(
      'gardenFiguresMetaTask',
      { group: 8, icon: 'interaction', kind: 'gardenFigures', spawnPoint: 'figureA1' },
      xp(40),
    ),
    16: furnish(
      'gardenFiguresMetaTask',
      { group: 8, icon: 'interaction', kind: 'gardenFigures', spawnPoint: 'figureA2' },
      xp(40),
    ),
    17: furnish(
      'lightingMetaTask',
      { group: 9, icon: 'interaction', kind: 'outdoorLighting', spawnPoint: 'lightingA1' },
      xp(45),
    ),
    18: furnish(
      'lightingMetaTask',
      { group: 9, icon: 'interaction', kind: 'outdoorLighting', spawnPoint: 'lightingA2' },
      xp(50),
    ),
  },
  openNewRoomTask: nextRoom({ icon: 'Rudur' }),
};
