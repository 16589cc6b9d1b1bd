import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const williamKitchenMetaTasksConfig: RoomTasks = {
  // The numbered names are keys of texts: `assets/locales/meta/en.json` says what each task is.
  tasks: {
    1: work('removeTrashMetaTask', { group: 1, icon: 'cleaning', price: 500, cheers: true }, xp(2200)),
    2: work('metaTask29', { group: 2, icon: 'cleaning', price: 650, cheers: true }, xp(2640)),
    3: furnish('metaTask4', { group: 3, icon: 'interaction', items: 'group1' }, xp(5720)),
    4: work('metaTask31', { group: 4, icon: 'cleaning', price: 750, cheers: true }, xp(3080)),
    5: furnish('metaTask287', { group: 5, icon: 'interaction', items: 'group2' }, xp(4840)),
    6: work('metaTask288', { group: 6, icon: 'cleaning', price: 700 }, xp(3080)),
    7: work('metaTask289', { group: 7, icon: 'cleaning', price: 800 }, xp(3520)),
    8: furnish(
      'metaTask220',
      { group: 8, icon: 'decor', items: 'group3' },
      xp(7040),
      gift('choice-item-box-1'),
    ),
    9: furnish('sinkMetaTask', { group: 9, icon: 'interaction', items: 'group4' }, xp(5720)),
    10: work('metaTask290', { group: 10, icon: 'cleaning', price: 850 }, xp(3520)),
    11: work('metaTask70', { group: 11, icon: 'cleaning', price: 700, cheers: true }, xp(3080)),
    12: furnish('fridgeMetaTask', { group: 12, icon: 'interaction', items: 'group5' }, xp(6160)),
    13: work('metaTask291', { group: 13, icon: 'cleaning', price: 750 }, xp(3080)),
    14: work('metaTask292', { group: 14, icon: 'cleaning', price: 900, cheers: true }, xp(3960)),
    15: furnish('wallsMetaTask', { group: 15, icon: 'interaction', items: 'group6' }, xp(6600)),
    16: work('metaTask50', { group: 15, icon: 'cleaning', price: 850 }, xp(3520)),
    17: furnish('ceilingCovering', { group: 16, icon: 'interaction', items: 'group7' }, xp(7920)),
    18: furnish('metaTask51', { group: 17, icon: 'interaction', items: 'group8' }, xp(6160)),
    19: work('metaTask293', { group: 18, icon: 'cleaning', price: 900, cheers: true }, xp(3960)),
    20: furnish('metaTask294', { group: 19, icon: 'interaction', items: 'group9' }, xp(3080)),
    21: furnish(
      'metaTask295',
      { group: 20, icon: 'interaction', items: 'group10' },
      xp(6600),
      gift('energy-bar-1'),
    ),
    22: furnish('metaTask296', { group: 21, icon: 'interaction', items: 'group11' }, xp(4840)),
    23: furnish('metaTask297', { group: 21, icon: 'interaction', items: 'group12' }, xp(3080)),
    24: furnish('stoveMetaTask', { group: 22, icon: 'interaction', items: 'group13' }, xp(7040)),
    25: furnish('metaTask298', { group: 23, icon: 'interaction', items: 'group14' }, xp(4400)),
    26: furnish('metaTask299', { group: 23, icon: 'interaction', items: 'group15' }, xp(7480)),
    27: furnish('metaTask300', { group: 24, icon: 'interaction', items: 'group16' }, xp(5280)),
    28: furnish('decorChooseMetaTask', { group: 25, icon: 'interaction', items: 'group17' }, xp(7480)),
    29: furnish('metaTask301', { group: 26, icon: 'interaction', items: 'group18' }, xp(5720)),
  },
  openNewRoomTask: nextRoom({ icon: 'William' }),
};
