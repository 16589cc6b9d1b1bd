import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const sheikhGardenMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'yardCleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 100, actionId: 'firstRoomCleaning' },
      xp(80),
    ),
    2: work(
      'findEvidenceMetaTask',
      { group: 2, icon: 'interaction', price: 170, actionId: 'findEvidence' },
      xp(80),
    ),
    3: work('talkSheikhMetaTask', { group: 3, icon: 'talk', price: 210, actionId: 'talkSheikh' }, xp(160)),
    4: furnish('facadeCoveringMetaTask', { group: 4, icon: 'interaction', kind: 'facadeCovering' }, xp(320)),
    5: furnish('floorMetaTask', { group: 4, icon: 'interaction', kind: 'floorCovering' }, xp(240)),
    6: furnish('installWindowsMetaTask', { group: 5, icon: 'interaction', kind: 'windows' }, xp(160)),
    7: furnish('columnsMetaTask', { group: 5, icon: 'interaction', kind: 'pillar' }, xp(240)),
    8: furnish('facadeCoveringMetaTask', { group: 5, icon: 'interaction', kind: 'wallCovering' }, xp(400)),
    9: furnish('stoolMetaTask', { group: 6, icon: 'decor', kind: 'table' }, xp(320)),
    10: furnish('chairsMetaTask', { group: 6, icon: 'decor', kind: 'chair', spawnPoint: 'chairC1' }, xp(160)),
    11: furnish(
      'chairsMetaTask',
      { group: 6, icon: 'decor', kind: 'chair', spawnPoint: 'chairC2' },
      xp(160),
      gift('improved-choice-item-box-1'),
    ),
    12: furnish('petMetaTask', { group: 7, icon: 'interaction', kind: 'pet' }, xp(400)),
    13: furnish('treeChooseMetaTask', { group: 7, icon: 'garden', kind: 'bottomPlants' }, xp(240)),
    14: furnish('fountainMetaTask', { group: 8, icon: 'interaction', kind: 'fountainPartA' }, xp(480)),
    15: furnish(
      'flowersMetaTask',
      { group: 8, icon: 'garden', kind: 'flowers', spawnPoint: 'flowersC1' },
      xp(240),
    ),
    16: furnish(
      'flowersMetaTask',
      { group: 8, icon: 'garden', kind: 'flowers', spawnPoint: 'flowersC2' },
      xp(240),
    ),
    17: furnish('fountainMetaTask', { group: 9, icon: 'interaction', kind: 'fountainPartB' }, xp(560)),
    18: furnish(
      'decorChooseMetaTask',
      { group: 9, icon: 'interaction', kind: 'decoration', spawnPoint: 'decorC1' },
      xp(320),
    ),
    19: furnish(
      'decorChooseMetaTask',
      { group: 9, icon: 'interaction', kind: 'decoration', spawnPoint: 'decorC2' },
      xp(320),
    ),
    20: furnish('fountainMetaTask', { group: 10, icon: 'interaction', kind: 'fountainPartC' }, xp(640)),
    21: furnish('lightingMetaTask', { group: 10, icon: 'interaction', kind: 'outdoorLighting' }, xp(320)),
    22: furnish('prepareRecreationAreaMetaTask', { group: 10, icon: 'interaction', kind: 'carpet' }, xp(400)),
    23: work(
      'activateFountainMetaTask',
      { group: 11, icon: 'interaction', price: 200, actionId: 'activateFountain' },
      xp(160),
    ),
  },
  openNewRoomTask: nextRoom({ icon: 'Karima' }),
};
