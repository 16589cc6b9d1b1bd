import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const artistGardenMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'fillUpPitMetaTask',
      { group: 1, icon: 'garden', price: 70, actionId: 'firstRoomCleaning' },
      xp(30),
    ),
    2: furnish('facadeCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'facadeCovering' }, xp(100)),
    3: furnish('fenceMetaTask', { group: 2, icon: 'interaction', kind: 'fencing' }, xp(50)),
    4: furnish('fountainPartAMetaTask', { group: 2, icon: 'interaction', kind: 'fountainPartA' }, xp(200)),
    5: furnish('pavilionMetaTask', { group: 3, icon: 'interaction', kind: 'pavilions' }, xp(250)),
    6: furnish('plantsMetaTask', { group: 3, icon: 'garden', kind: 'outdoorPlants' }, xp(100)),
    7: furnish('tableMetaTask', { group: 4, icon: 'decor', kind: 'table' }, xp(100)),
    8: furnish('chairsMetaTask', { group: 4, icon: 'decor', kind: 'chair', spawnPoint: 'chairC1' }, xp(100)),
    9: furnish('chairsMetaTask', { group: 4, icon: 'decor', kind: 'chair', spawnPoint: 'chairC2' }, xp(100)),
    10: furnish('fountainPartBMetaTask', { group: 5, icon: 'interaction', kind: 'fountainPartB' }, xp(250)),
    11: furnish('statueMetaTask', { group: 5, icon: 'interaction', kind: 'gardenFigures' }, xp(150)),
    12: furnish('landCoveringMetaTask', { group: 5, icon: 'interaction', kind: 'gardenPath' }, xp(150)),
    13: furnish('decorationMetaTask', { group: 6, icon: 'interaction', kind: 'decoration' }, xp(150)),
    14: furnish(
      'lightingMetaTask',
      { group: 6, icon: 'interaction', kind: 'outdoorLighting', spawnPoint: 'lightingC1' },
      xp(100),
    ),
    15: furnish(
      'lightingMetaTask',
      { group: 6, icon: 'interaction', kind: 'outdoorLighting', spawnPoint: 'lightingC2' },
      xp(100),
    ),
    16: furnish(
      'fountainPartCMetaTask',
      { group: 6, icon: 'interaction', kind: 'fountainPartC' },
      xp(300),
      gift('improved-choice-item-box-1'),
    ),
    // The text is "A piano under the sky".
    17: furnish('metaTask422', { group: 7, icon: 'interaction', kind: 'piano' }, xp(150)),
    18: work(
      'activateFountainMetaTask',
      { group: 7, icon: 'interaction', price: 100, actionId: 'activateFountain' },
      xp(50),
    ),
    19: furnish('artistEaselMetaTask', { group: 7, icon: 'interaction', kind: 'easel' }, xp(50)),
  },
  openNewRoomTask: nextRoom({ icon: 'Eve' }),
};
