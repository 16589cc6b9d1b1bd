import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const officeFrontYardMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work('fixGarageDoorMetaTask', { group: 1, icon: 'interaction', price: 40 }, xp(3)),
    2: work(
      'yardCleaningMetaTask',
      { group: 2, icon: 'cleaning', price: 110, actionId: 'firstRoomCleaning' },
      xp(4),
      gift('design-box-4'),
    ),
    3: furnish('flowersMetaTask', { group: 3, icon: 'garden', kind: 'facadeFlowers' }, xp(5)),
    4: furnish('treeMetaTask', { group: 4, icon: 'garden', kind: 'gardenTree' }, xp(6)),
    5: furnish('fixMailBoxMetaTask', { group: 4, icon: 'interaction', kind: 'mailboxes' }, xp(6)),
    6: work(
      'hangDoorplateMetaTask',
      { group: 5, icon: 'interaction', price: 100, actionId: 'hangDoorplate' },
      xp(5),
    ),
  },
  openNewRoomTask: nextRoom({ icon: 'Doravi' }),
};
