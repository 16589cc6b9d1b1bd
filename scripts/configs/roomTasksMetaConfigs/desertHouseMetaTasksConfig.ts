import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const desertHouseMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'getToKnowHakimMetaTask',
      { group: 1, icon: 'talk', price: 200, actionName: 'getToKnowHakimMetaTask' },
      xp(300),
    ),
    2: work(
      'yardCleaningMetaTask',
      { group: 2, icon: 'cleaning', price: 250, actionId: 'firstRoomCleaning' },
      xp(300),
    ),
    3: work('demolishOldHouseMetaTask', { group: 3, icon: 'interaction', price: 350, cheers: true }, xp(450)),
    4: furnish('buildFirstFloorMetaTask', { group: 4, icon: 'interaction', kind: 'group1' }, xp(1200)),
    5: furnish('buildLeftExtensionMetaTask', { group: 5, icon: 'interaction', kind: 'group2' }, xp(1350)),
    6: furnish('placeStairsMetaTask', { group: 6, icon: 'interaction', kind: 'group3' }, xp(900)),
    7: furnish('buildSecondFloorMetaTask', { group: 7, icon: 'interaction', kind: 'group4' }, xp(1350)),
    8: furnish('chooseDoorMetaTask', { group: 8, icon: 'interaction', kind: 'group5' }, xp(600)),
    9: furnish('buildBalconyMetaTask', { group: 8, icon: 'interaction', kind: 'group6' }, xp(1200)),
    10: furnish('buildCanopyMetaTask', { group: 8, icon: 'interaction', kind: 'group7' }, xp(900)),
    11: furnish(
      'buildRightExtensionMetaTask',
      { group: 9, icon: 'interaction', kind: 'group8' },
      xp(1800),
      gift('magic-choice-item-box-1'),
    ),
    // `\u0421` is a Cyrillic letter, with which the scene is named in `storyScenes.ts`.
    12: work(
      'petCamelMetaTask',
      { group: 10, icon: 'interaction', price: 250, actionName: 'pet\u0421amelMetaTask' },
      xp(300),
    ),
    13: furnish('chooseCamelBedMetaTask', { group: 11, icon: 'interaction', kind: 'group9' }, xp(750)),
    14: work('removeOldWellMetaTask', { group: 12, icon: 'cleaning', price: 350, cheers: true }, xp(450)),
    15: furnish('fountainPartAMetaTask', { group: 13, icon: 'interaction', kind: 'group10' }, xp(1200)),
    16: furnish('fountainPartCMetaTask', { group: 14, icon: 'interaction', kind: 'group11' }, xp(1500)),
    17: work(
      'activateFountainMetaTask',
      { group: 15, icon: 'interaction', price: 500, actionId: 'activateFountain', cheers: true },
      xp(750),
    ),
    18: work('removeOldCounterMetaTask', { group: 16, icon: 'cleaning', price: 840, cheers: true }, xp(1200)),
    19: furnish('tradeShopsMetaTask', { group: 17, icon: 'interaction', kind: 'group12' }, xp(1650)),
    20: furnish('canopiesMetaTask', { group: 18, icon: 'interaction', kind: 'group13' }, xp(1500)),
    21: furnish('placeRackMetaTask', { group: 18, icon: 'decor', kind: 'group14' }, xp(1350)),
    22: furnish(
      'landCoveringMetaTask',
      { group: 19, icon: 'interaction', kind: 'group15' },
      xp(1950),
      gift('choice-chest-1'),
    ),
    23: furnish('placePlantMetaTask', { group: 19, icon: 'garden', kind: 'group16' }, xp(600)),
    24: work('findOutTruthMetaTask', { group: 20, icon: 'talk', price: 350 }, xp(450)),
    25: work('findStatuetteMetaTask', { group: 21, icon: 'talk', price: 450, cheers: true }, xp(600)),
    26: furnish('hangLanternMetaTask', { group: 22, icon: 'interaction', kind: 'group17' }, xp(900)),
    27: furnish('placeGoodsMetaTask', { group: 23, icon: 'interaction', kind: 'group18' }, xp(1050)),
  },
  openNewRoomTask: nextRoom({ icon: 'Cheng' }),
};
