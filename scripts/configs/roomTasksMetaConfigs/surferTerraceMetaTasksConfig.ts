import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const surferTerraceMetaTasksConfig: RoomTasks = {
  tasks: {
    1: furnish('floorMetaTask', { group: 1, icon: 'interaction', kind: 'group1' }, xp(1470)),
    2: furnish('makePlatformMetaTask', { group: 2, icon: 'interaction', kind: 'group2' }, xp(1890)),
    3: furnish('facadeMetaTask', { group: 3, icon: 'interaction', kind: 'group3' }, xp(2310)),
    4: furnish('plantMetaTask', { group: 4, icon: 'garden', kind: 'group4' }, xp(1470)),
    5: work('drainWaterMetaTask', { group: 5, icon: 'interaction', price: 550, cheers: true }, xp(1050)),
    6: furnish('repairPoolMetaTask', { group: 6, icon: 'interaction', kind: 'group5' }, xp(2730)),
    7: work('runBathMetaTask', { group: 7, icon: 'interaction', price: 650, cheers: true }, xp(1260)),
    8: furnish('chooseAirMattressMetaTask', { group: 8, icon: 'interaction', kind: 'group6' }, xp(1890)),
    9: furnish('decorChooseMetaTask', { group: 9, icon: 'interaction', kind: 'group7' }, xp(2730)),
    10: work('yardCleaningMetaTask', { group: 10, icon: 'cleaning', price: 320, cheers: true }, xp(630)),
    11: furnish('barMetaTask', { group: 11, icon: 'decor', kind: 'group8' }, xp(2520)),
    12: furnish('barChairsMetaTask', { group: 12, icon: 'decor', kind: 'group9' }, xp(2100)),
    13: furnish(
      'arcMetaTask',
      { group: 13, icon: 'interaction', kind: 'group10' },
      xp(3150),
      gift('choice-item-box-1'),
    ),
    14: work(
      'removeClothesDryerMetaTask',
      { group: 14, icon: 'cleaning', price: 730, cheers: true },
      xp(1470),
    ),
    15: furnish('deckChairMetaTask', { group: 15, icon: 'decor', kind: 'group11' }, xp(1470)),
    16: furnish('deckChairMetaTask', { group: 15, icon: 'decor', kind: 'group12' }, xp(1470)),
    17: furnish('stoolMetaTask', { group: 16, icon: 'decor', kind: 'group13' }, xp(2310)),
    18: furnish('umbrellaMetaTask', { group: 16, icon: 'interaction', kind: 'group14' }, xp(1890)),
    19: furnish(
      'armchairAltMetaTask',
      { group: 17, icon: 'decor', kind: 'group15' },
      xp(3150),
      gift('magic-choice-chest-1'),
    ),
    20: work('yardCleaningMetaTask', { group: 18, icon: 'cleaning', price: 290, cheers: true }, xp(420)),
    21: furnish('armchairsMetaTask', { group: 19, icon: 'decor', kind: 'group16' }, xp(3150)),
    22: furnish('stoolMetaTask', { group: 20, icon: 'decor', kind: 'group17' }, xp(2520)),
    23: furnish('putItemsOnTableMetaTask', { group: 21, icon: 'interaction', kind: 'group18' }, xp(1680)),
    24: furnish('barbecueDeckMetaTask', { group: 22, icon: 'interaction', kind: 'group19' }, xp(2730)),
    25: furnish('chooseFenceMetaTask', { group: 23, icon: 'interaction', kind: 'group20' }, xp(3990)),
    26: work('hearMikeOutMetaTask', { group: 24, icon: 'talk', price: 500, cheers: true }, xp(1050)),
    27: work('hearKianaOutMetaTask', { group: 25, icon: 'talk', price: 350, cheers: true }, xp(630)),
  },
  openNewRoomTask: nextRoom({ icon: 'Surfer' }),
};
