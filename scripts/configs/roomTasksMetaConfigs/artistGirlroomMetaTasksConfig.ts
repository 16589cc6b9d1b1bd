import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const artistGirlroomMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work('removeOldFurnitureMetaTask', { group: 1, icon: 'cleaning', price: 70 }, xp(30)),
    2: work(
      'yardCleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 100, actionId: 'firstRoomCleaning' },
      xp(60),
    ),
    3: furnish('wallCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'wallCovering' }, xp(180)),
    4: furnish('floorCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'floorCovering' }, xp(300)),
    5: furnish('ceilingCovering', { group: 3, icon: 'interaction', kind: 'ceilingCovering' }, xp(300)),
    6: furnish('chandelierMetaTask', { group: 3, icon: 'interaction', kind: 'chandelier' }, xp(180)),
    7: furnish('bedMetaTask', { group: 4, icon: 'decor', kind: 'bed' }, xp(360)),
    8: furnish('closetMetaTask', { group: 4, icon: 'decor', kind: 'cupBoard' }, xp(240)),
    9: furnish('wallDecorMetaTask', { group: 5, icon: 'interaction', kind: 'shelves' }, xp(180)),
    10: furnish('carpetMetaTask', { group: 5, icon: 'interaction', kind: 'carpet' }, xp(300)),
    11: furnish('desktopMetaTask', { group: 6, icon: 'decor', kind: 'desktop' }, xp(360)),
    12: furnish('workChairMetaTask', { group: 6, icon: 'decor', kind: 'workChair' }, xp(180)),
    13: furnish('jalousieMetaTask', { group: 7, icon: 'interaction', kind: 'jalousie' }, xp(240)),
    14: furnish('toysMetaTask', { group: 7, icon: 'interaction', kind: 'toy' }, xp(180)),
    15: furnish('stoolMetaTask', { group: 8, icon: 'decor', kind: 'coffeeTable' }, xp(240)),
    16: furnish('rabbitBedMetaTask', { group: 8, icon: 'decor', kind: 'rabbitBed' }, xp(120)),
    17: work(
      'giveEvePictureMetaTask',
      { group: 9, icon: 'talk', price: 200, actionId: 'eveGiftPicture' },
      xp(120),
      gift('magic-choice-item-box-1'),
    ),
  },
  openNewRoomTask: nextRoom({ icon: 'Amber' }),
};
