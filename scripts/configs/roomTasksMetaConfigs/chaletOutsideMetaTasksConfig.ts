import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const chaletOutsideMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work('yardCleaningMetaTask', { group: 1, icon: 'cleaning', price: 250, cheers: true }, xp(460)),
    2: work('removeOldStumpMetaTask', { group: 1, icon: 'cleaning', price: 350, cheers: true }, xp(690)),
    3: work('cleanSnowMetaTask', { group: 2, icon: 'cleaning', price: 450, cheers: true }, xp(920)),
    4: work('yardCleaningMetaTask', { group: 3, icon: 'cleaning', price: 450, cheers: true }, xp(920)),
    5: work('readNoteMetaTask', { group: 4, icon: 'interaction', price: 350, cheers: true }, xp(690)),
    6: furnish('fixVerandaMetaTask', { group: 5, icon: 'interaction', kind: 'group1' }, xp(2070)),
    7: furnish('railingMetaTask', { group: 6, icon: 'interaction', kind: 'group2' }, xp(1840)),
    8: furnish('placeLanternsMetaTask', { group: 7, icon: 'interaction', kind: 'group3' }, xp(1380)),
    9: work('cleanRoofSnowMetaTask', { group: 8, icon: 'cleaning', price: 450, cheers: true }, xp(920)),
    10: furnish(
      'facadeMetaTask',
      { group: 9, icon: 'interaction', kind: 'group4' },
      xp(3450),
      gift('choice-item-box-1'),
    ),
    11: furnish('installWindowsMetaTask', { group: 9, icon: 'interaction', kind: 'group5' }, xp(2070)),
    12: furnish('chooseDoorMetaTask', { group: 10, icon: 'interaction', kind: 'group6' }, xp(2760)),
    13: furnish(
      'fixRoofMetaTask',
      { group: 11, icon: 'interaction', kind: 'group7' },
      xp(3680),
      gift('magic-choice-chest-1'),
    ),
    14: furnish('makePathMetaTask', { group: 12, icon: 'interaction', kind: 'group8' }, xp(2990)),
    15: furnish('placeLanternsMetaTask', { group: 13, icon: 'interaction', kind: 'group9' }, xp(2530)),
    16: furnish('fixMailBoxMetaTask', { group: 14, icon: 'interaction', kind: 'group10' }, xp(1840)),
    17: furnish('choppingBlockMetaTask', { group: 15, icon: 'interaction', kind: 'group11' }, xp(2990)),
    18: work('cleanSnowMetaTask', { group: 16, icon: 'cleaning', price: 550, cheers: true }, xp(1150)),
    19: work(
      'upgradeSnowmanMetaTask',
      { group: 17, icon: 'interaction', price: 650, cheers: true },
      xp(1380),
    ),
    20: furnish('dressSnowmanMetaTask', { group: 18, icon: 'interaction', kind: 'group12' }, xp(1610)),
    21: work(
      'removeFirewoodPileMetaTask',
      { group: 19, icon: 'cleaning', price: 500, cheers: true },
      xp(1150),
    ),
    22: furnish('buildWoodshedMetaTask', { group: 20, icon: 'interaction', kind: 'group13' }, xp(3450)),
    23: work('fillWoodshedMetaTask', { group: 21, icon: 'interaction', price: 1070, cheers: true }, xp(2300)),
    24: furnish('placeBenchMetaTask', { group: 22, icon: 'decor', kind: 'group14' }, xp(2070)),
    25: furnish('placeFireplaceMetaTask', { group: 23, icon: 'interaction', kind: 'group15' }, xp(2990)),
    26: furnish('treeMetaTask', { group: 24, icon: 'garden', kind: 'group16' }, xp(1150)),
    27: furnish('makeBirdfeederMetaTask', { group: 25, icon: 'interaction', kind: 'group17' }, xp(1380)),
    28: furnish('armchairAltMetaTask', { group: 26, icon: 'decor', kind: 'group18' }, xp(2070)),
  },
  openNewRoomTask: nextRoom({ icon: 'RobinWinter' }),
};
