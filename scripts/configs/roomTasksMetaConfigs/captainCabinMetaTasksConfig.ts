import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const captainCabinMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'cleaningStartMetaTask',
      { group: 1, icon: 'cleaning', price: 150, actionId: 'furnitureRoomCleaning' },
      xp(130),
    ),
    2: work(
      'finishCleaningMetaTask',
      { group: 2, icon: 'cleaning', price: 200, actionId: 'firstRoomCleaning' },
      xp(260),
    ),
    3: work('placePodiumMetaTask', { group: 3, icon: 'interaction', price: 350, cheers: true }, xp(390)),
    4: furnish('installWindowMetaTask', { group: 4, icon: 'interaction', kind: 'group22' }, xp(780)),
    5: furnish('floorCoveringMetaTask', { group: 5, icon: 'interaction', kind: 'group13' }, xp(780)),
    6: furnish('decoratePodiumMetaTask', { group: 5, icon: 'interaction', kind: 'group17' }, xp(1170)),
    7: furnish('wallCoveringMetaTask', { group: 5, icon: 'interaction', kind: 'group21' }, xp(390)),
    8: furnish('ceilingCovering', { group: 5, icon: 'interaction', kind: 'group5' }, xp(780)),
    9: furnish('railingMetaTask', { group: 6, icon: 'interaction', kind: 'group12' }, xp(650)),
    10: furnish('bedMetaTask', { group: 6, icon: 'decor', kind: 'group2' }, xp(910)),
    11: furnish('jalousieMetaTask', { group: 7, icon: 'interaction', kind: 'group8' }, xp(520)),
    12: furnish('cupBoardMetaTask', { group: 7, icon: 'decor', kind: 'group7' }, xp(910)),
    13: furnish('multiLightingMetaTask', { group: 7, icon: 'interaction', kind: 'group15' }, xp(520)),
    14: furnish('trophyMetaTask', { group: 8, icon: 'interaction', kind: 'group11' }, xp(1040)),
    15: furnish('armchairAltMetaTask', { group: 8, icon: 'decor', kind: 'group1' }, xp(520)),
    16: furnish(
      'trophyMetaTask',
      { group: 8, icon: 'interaction', kind: 'group10' },
      xp(1430),
      gift('choice-chest-1'),
    ),
    17: furnish('tableMetaTask', { group: 9, icon: 'decor', kind: 'group20' }, xp(910)),
    18: furnish('chairsMetaTask', { group: 9, icon: 'decor', kind: 'group6' }, xp(520)),
    19: furnish('lightingMetaTask', { group: 10, icon: 'interaction', kind: 'group16' }, xp(650)),
    20: furnish('putItemsOnTableMetaTask', { group: 11, icon: 'interaction', kind: 'group14' }, xp(390)),
    21: furnish('trophyMetaTask', { group: 11, icon: 'interaction', kind: 'group9' }, xp(1170)),
    22: furnish('closetMetaTask', { group: 12, icon: 'decor', kind: 'group3' }, xp(910)),
    23: furnish('fillClosetMetaTask', { group: 13, icon: 'interaction', kind: 'group18' }, xp(390)),
    24: furnish('carpetMetaTask', { group: 14, icon: 'interaction', kind: 'group4' }, xp(1040)),
    25: furnish('spyglassMetaTask', { group: 15, icon: 'interaction', kind: 'group19' }, xp(650)),
  },
  openNewRoomTask: nextRoom({ icon: 'Kiana' }),
};
