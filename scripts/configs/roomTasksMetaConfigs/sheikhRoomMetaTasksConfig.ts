import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const sheikhRoomMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'cleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 100, actionId: 'firstRoomCleaning' },
      xp(90),
    ),
    2: furnish('floorMetaTask', { group: 2, icon: 'interaction', kind: 'floorCovering' }, xp(450)),
    3: furnish('wallCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'wallCovering' }, xp(360)),
    4: furnish('jalousieMetaTask', { group: 3, icon: 'interaction', kind: 'jalousie' }, xp(360)),
    5: furnish('carpetMetaTask', { group: 3, icon: 'interaction', kind: 'carpet' }, xp(450)),
    6: furnish('bedMetaTask', { group: 4, icon: 'decor', kind: 'bed' }, xp(540)),
    7: furnish('doorsMetaTask', { group: 4, icon: 'interaction', kind: 'doors' }, xp(450)),
    8: furnish('balconyMetaTask', { group: 5, icon: 'interaction', kind: 'facadeCovering' }, xp(630)),
    9: furnish('cupBoardMetaTask', { group: 6, icon: 'decor', kind: 'cupBoard' }, xp(540)),
    10: furnish('mirrorMetaTask', { group: 6, icon: 'interaction', kind: 'mirror' }, xp(360)),
    11: furnish('stoolMetaTask', { group: 7, icon: 'decor', kind: 'desktop' }, xp(540)),
    12: furnish(
      'flowersMetaTask',
      { group: 7, icon: 'garden', kind: 'flowers', spawnPoint: 'flowersC1' },
      xp(360),
    ),
    13: furnish(
      'flowersMetaTask',
      { group: 7, icon: 'garden', kind: 'flowers', spawnPoint: 'flowersC2' },
      xp(360),
    ),
    14: furnish('petMetaTask', { group: 8, icon: 'interaction', kind: 'pet' }, xp(720)),
    15: furnish('plantMetaTask', { group: 8, icon: 'garden', kind: 'bottomPlants' }, xp(450)),
    16: furnish('ottomanMetaTask', { group: 9, icon: 'decor', kind: 'armchair' }, xp(450)),
    17: furnish('lightingMetaTask', { group: 9, icon: 'interaction', kind: 'chandelier' }, xp(540)),
    18: furnish('couchMetaTask', { group: 9, icon: 'decor', kind: 'sofa' }, xp(630), gift('choice-chest-1')),
    19: furnish('decorChooseMetaTask', { group: 10, icon: 'interaction', kind: 'decoration' }, xp(450)),
    20: work('takeRewardMetaTask', { group: 11, icon: 'talk', price: 400, actionId: 'takeReward' }, xp(360)),
    21: work('seeRewardMetaTask', { group: 12, icon: 'talk', price: 400, actionId: 'seeReward' }, xp(360)),
  },
  openNewRoomTask: nextRoom({ icon: 'Tom' }),
};
