import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const treehouseMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'yardCleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 150, actionId: 'firstRoomCleaning' },
      xp(140),
    ),
    2: furnish('floorCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'group1' }, xp(700)),
    3: furnish('chooseFenceMetaTask', { group: 2, icon: 'interaction', kind: 'group2' }, xp(560)),
    4: furnish('buildPlatformMetaTask', { group: 3, icon: 'interaction', kind: 'group3' }, xp(980)),
    5: furnish('placeStairsMetaTask', { group: 4, icon: 'interaction', kind: 'group4' }, xp(980)),
    6: furnish(
      'buildHouseMetaTask',
      { group: 5, icon: 'interaction', kind: 'group5' },
      xp(1540),
      gift('improved-magic-choice-item-box-1'),
    ),
    7: furnish('makeNestMetaTask', { group: 6, icon: 'interaction', kind: 'group6' }, xp(700)),
    8: furnish('jalousieMetaTask', { group: 6, icon: 'interaction', kind: 'group7' }, xp(1120)),
    9: furnish('chooseRackMetaTask', { group: 6, icon: 'decor', kind: 'group8' }, xp(980)),
    10: furnish('fillRackMetaTask', { group: 7, icon: 'interaction', kind: 'group9' }, xp(560)),
    11: furnish('bedMetaTask', { group: 7, icon: 'decor', kind: 'group10' }, xp(1120)),
    12: furnish('chooseDreamCatcherMetaTask', { group: 8, icon: 'interaction', kind: 'group11' }, xp(560)),
    13: furnish('lightingMetaTask', { group: 8, icon: 'interaction', kind: 'group12' }, xp(840)),
    14: furnish(
      'plantsMetaTask',
      { group: 9, icon: 'garden', kind: 'group13', spawnPoint: 'plantA1' },
      xp(560),
    ),
    15: furnish(
      'plantsMetaTask',
      { group: 9, icon: 'garden', kind: 'group13', spawnPoint: 'plantA2' },
      xp(560),
    ),
    16: furnish('flowersMetaTask', { group: 9, icon: 'garden', kind: 'group14' }, xp(840)),
    17: work(
      'talkHeartToHeartMetaTask',
      { group: 10, icon: 'talk', price: 400, actionName: 'talkHeartToHeartMetaTask' },
      xp(560),
    ),
    18: furnish('stoolMetaTask', { group: 11, icon: 'decor', kind: 'group15' }, xp(1260)),
    19: furnish('lightingMetaTask', { group: 11, icon: 'interaction', kind: 'group16' }, xp(1120)),
    20: furnish(
      'chooseHangingChairMetaTask',
      { group: 11, icon: 'decor', kind: 'group17' },
      xp(1540),
      gift('magic-choice-chest-1'),
    ),
    21: furnish(
      'chooseMusicalInstrumentMetaTask',
      { group: 12, icon: 'interaction', kind: 'group18' },
      xp(1400),
    ),
    22: furnish('chooseMaskMetaTask', { group: 13, icon: 'interaction', kind: 'group19' }, xp(700)),
    23: furnish('chooseTotemMetaTask', { group: 14, icon: 'interaction', kind: 'group20' }, xp(1400)),
    24: furnish('garlandsHangMetaTask', { group: 15, icon: 'interaction', kind: 'group21' }, xp(560)),
  },
  openNewRoomTask: nextRoom({ icon: 'Hakim' }),
};
