import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const richladyBathroomMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'cleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 70, actionId: 'firstRoomCleaning' },
      xp(30),
      gift('cabinet-4'),
    ),
    2: furnish('floorCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'floorCovering' }, xp(80)),
    3: furnish('wallCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'wallCovering' }, xp(80)),
    4: furnish('ceilingCovering', { group: 2, icon: 'interaction', kind: 'ceilingCovering' }, xp(120)),
    5: furnish('sinkMetaTask', { group: 3, icon: 'interaction', kind: 'sink' }, xp(80)),
    6: furnish('mirrorMetaTask', { group: 3, icon: 'interaction', kind: 'mirror' }, xp(80)),
    7: furnish('armchairMetaTask', { group: 4, icon: 'decor', kind: 'armchair' }, xp(40)),
    8: furnish('decorationMetaTask', { group: 4, icon: 'interaction', kind: 'painting' }, xp(40)),
    9: furnish('showerMetaTask', { group: 5, icon: 'interaction', kind: 'shower' }, xp(80)),
    10: furnish('carpetMetaTask', { group: 5, icon: 'interaction', kind: 'carpet' }, xp(40)),
    11: furnish('plantMetaTask', { group: 5, icon: 'garden', kind: 'plants' }, xp(40)),
    12: furnish('shelveMetaTask', { group: 6, icon: 'decor', kind: 'staticShelves' }, xp(80)),
    13: furnish('toiletMetaTask', { group: 6, icon: 'interaction', kind: 'toilet' }, xp(120)),
    14: furnish('rugMetaTask', { group: 6, icon: 'interaction', kind: 'rug' }, xp(40)),
    15: furnish(
      'bathtubMetaTask',
      { group: 7, icon: 'interaction', kind: 'bathtub' },
      xp(120),
      gift('choice-item-box-1'),
    ),
    16: furnish('cupBoardMetaTask', { group: 8, icon: 'decor', kind: 'cupBoard' }, xp(80)),
    17: furnish('decorationMetaTask', { group: 8, icon: 'interaction', kind: 'decoration' }, xp(80)),
    18: furnish('stoolMetaTask', { group: 8, icon: 'decor', kind: 'stool' }, xp(80)),
    19: furnish('wallLampMetaTask', { group: 9, icon: 'interaction', kind: 'wallLamp' }, xp(40)),
    20: furnish('lightingMetaTask', { group: 9, icon: 'interaction', kind: 'floorLamp' }, xp(40)),
    21: work('runBathMetaTask', { group: 10, icon: 'interaction', price: 120, actionId: 'runBath' }, xp(40)),
    22: work(
      'placeCandlesMetaTask',
      { group: 11, icon: 'interaction', price: 150, actionId: 'placeCandles' },
      xp(40),
    ),
    23: work(
      'relaxMetaTask',
      { group: 12, icon: 'interaction', price: 100, actionId: 'doraviRelax' },
      xp(40),
    ),
  },
  openNewRoomTask: nextRoom({ icon: 'Annette' }),
};
