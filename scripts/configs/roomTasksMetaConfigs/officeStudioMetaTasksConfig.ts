import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const officeStudioMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'cleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 50, actionId: 'firstRoomCleaning' },
      xp(7),
    ),
    2: furnish('floorCoveringMetaTask', { group: 2, icon: 'interaction', items: 'floorCovering' }, xp(9)),
    3: furnish('wallCoveringMetaTask', { group: 3, icon: 'interaction', items: 'wallCovering' }, xp(11)),
    4: furnish('ceilingCovering', { group: 3, icon: 'interaction', items: 'ceilingCovering' }, xp(13)),
    5: furnish('sofaMetaTask', { group: 4, icon: 'decor', items: 'sofa' }, xp(11)),
    6: furnish('jalousieMetaTask', { group: 5, icon: 'interaction', items: 'jalousie' }, xp(13)),
    7: furnish('desktopMetaTask', { group: 5, icon: 'decor', items: 'desktop' }, xp(15)),
    8: furnish('workChairMetaTask', { group: 5, icon: 'decor', items: 'workChair' }, xp(12)),
    9: work(
      'openOfficeDoorMetaTask',
      { group: 6, icon: 'talk', price: 0, actionId: 'openOfficeDoor' },
      xp(15),
      gift('cleaning-box-4'),
    ),
    10: furnish('carpetMetaTask', { group: 7, icon: 'interaction', items: 'carpet' }, xp(18)),
    11: furnish('armchairMetaTask', { group: 7, icon: 'decor', items: 'armchair' }, xp(21)),
    12: furnish('chandelierMetaTask', { group: 7, icon: 'interaction', items: 'chandelier' }, xp(20)),
    13: furnish('shelveMetaTask', { group: 8, icon: 'decor', items: 'shelves' }, xp(23)),
    14: furnish(
      'coffeeTableMetaTask',
      { group: 8, icon: 'decor', items: 'coffeeTable' },
      xp(20),
      gift('ruby-3'),
    ),
    15: furnish('wallPlantMetaTask', { group: 9, icon: 'garden', items: 'wallPlants' }, xp(18)),
    16: furnish('bottomPlantMetaTask', { group: 9, icon: 'garden', items: 'bottomPlants' }, xp(22)),
  },
  openNewRoomTask: nextRoom({ icon: 'Amber' }),
};
