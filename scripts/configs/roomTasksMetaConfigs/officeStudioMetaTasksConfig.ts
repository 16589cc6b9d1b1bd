import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const officeStudioMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'cleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 50, actionId: 'firstRoomCleaning' },
      xp(7),
    ),
    2: furnish('floorCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'floorCovering' }, xp(9)),
    3: furnish('wallCoveringMetaTask', { group: 3, icon: 'interaction', kind: 'wallCovering' }, xp(11)),
    4: furnish('ceilingCovering', { group: 3, icon: 'interaction', kind: 'ceilingCovering' }, xp(13)),
    5: furnish('sofaMetaTask', { group: 4, icon: 'decor', kind: 'sofa' }, xp(11)),
    6: furnish('jalousieMetaTask', { group: 5, icon: 'interaction', kind: 'jalousie' }, xp(13)),
    7: furnish('desktopMetaTask', { group: 5, icon: 'decor', kind: 'desktop' }, xp(15)),
    8: furnish('workChairMetaTask', { group: 5, icon: 'decor', kind: 'workChair' }, xp(12)),
    9: work(
      'openOfficeDoorMetaTask',
      { group: 6, icon: 'talk', price: 0, actionId: 'openOfficeDoor' },
      xp(15),
      gift('cleaning-box-4'),
    ),
    10: furnish('carpetMetaTask', { group: 7, icon: 'interaction', kind: 'carpet' }, xp(18)),
    11: furnish('armchairMetaTask', { group: 7, icon: 'decor', kind: 'armchair' }, xp(21)),
    12: furnish('chandelierMetaTask', { group: 7, icon: 'interaction', kind: 'chandelier' }, xp(20)),
    13: furnish('shelveMetaTask', { group: 8, icon: 'decor', kind: 'shelves' }, xp(23)),
    14: furnish(
      'coffeeTableMetaTask',
      { group: 8, icon: 'decor', kind: 'coffeeTable' },
      xp(20),
      gift('ruby-3'),
    ),
    15: furnish('wallPlantMetaTask', { group: 9, icon: 'garden', kind: 'wallPlants' }, xp(18)),
    16: furnish('bottomPlantMetaTask', { group: 9, icon: 'garden', kind: 'bottomPlants' }, xp(22)),
  },
  openNewRoomTask: nextRoom({ icon: 'Amber' }),
};
