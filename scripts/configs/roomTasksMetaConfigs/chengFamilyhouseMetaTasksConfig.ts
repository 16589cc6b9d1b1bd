import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const chengFamilyhouseMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work('yardCleaningMetaTask', { group: 1, icon: 'cleaning', price: 200 }, xp(340)),
    2: furnish('erectWallsMetaTask', { group: 2, icon: 'interaction', kind: 'group1' }, xp(1530)),
    3: furnish('hangLanternsMetaTask', { group: 3, icon: 'interaction', kind: 'group2' }, xp(1020)),
    4: furnish('flowersMetaTask', { group: 3, icon: 'garden', kind: 'group3' }, xp(850)),
    5: work('trimTreeCroneMetaTask', { group: 4, icon: 'interaction', price: 500, cheers: true }, xp(850)),
    6: work(
      'removeChairsAndTableMetaTask',
      { group: 5, icon: 'cleaning', price: 550, cheers: true },
      xp(850),
    ),
    7: furnish('stoolMetaTask', { group: 6, icon: 'decor', kind: 'group4' }, xp(1530)),
    8: furnish('chairsChooseMetaTask', { group: 6, icon: 'decor', kind: 'group5' }, xp(1020)),
    9: furnish(
      'restoreFoundationMetaTask',
      { group: 7, icon: 'interaction', kind: 'group6' },
      xp(2380),
      gift('improved-choice-item-box-1'),
    ),
    10: furnish('placeStairsMetaTask', { group: 8, icon: 'interaction', kind: 'group7' }, xp(1700)),
    11: furnish('facadeMetaTask', { group: 9, icon: 'interaction', kind: 'group8' }, xp(2720)),
    12: furnish(
      'roofMetaTask',
      { group: 10, icon: 'interaction', kind: 'group9' },
      xp(3230),
      gift('choice-chest-1'),
    ),
    13: furnish('chooseDoorMetaTask', { group: 11, icon: 'interaction', kind: 'group10' }, xp(1530)),
    14: furnish('hangLanternsMetaTask', { group: 12, icon: 'interaction', kind: 'group11' }, xp(1360)),
    15: furnish('flowersMetaTask', { group: 12, icon: 'garden', kind: 'group12' }, xp(1020)),
    16: furnish('flowersMetaTask', { group: 13, icon: 'garden', kind: 'group13' }, xp(1020)),
    17: work('removePlankMetaTask', { group: 14, icon: 'cleaning', price: 650, cheers: true }, xp(1020)),
    18: work('cleanPondMetaTask', { group: 15, icon: 'cleaning', price: 750, cheers: true }, xp(1190)),
    19: work('fillPondMetaTask', { group: 16, icon: 'interaction', price: 800, cheers: true }, xp(1360)),
    20: furnish('landCoveringMetaTask', { group: 17, icon: 'interaction', kind: 'group14' }, xp(1700)),
    21: furnish('bridgeMetaTask', { group: 18, icon: 'interaction', kind: 'group15' }, xp(2550)),
    22: furnish('fenceMetaTask', { group: 18, icon: 'interaction', kind: 'group16' }, xp(1530)),
    23: furnish('statueMetaTask', { group: 19, icon: 'interaction', kind: 'group17' }, xp(1870)),
  },
  openNewRoomTask: nextRoom({ icon: 'Cheng' }),
};
