import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const artistGarretMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'yardCleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 150, actionId: 'firstClean' },
      xp(100),
    ),
    2: work(
      'destroyWallMetaTask',
      { group: 2, icon: 'interaction', price: 250, actionId: 'destroyWall' },
      xp(200),
    ),
    3: work(
      'yardCleaningMetaTask',
      { group: 3, icon: 'cleaning', price: 330, actionId: 'secondClean' },
      xp(300),
    ),
    4: furnish('installWindowsMetaTask', { group: 4, icon: 'interaction', kind: 'windows' }, xp(600)),
    5: furnish('wallCoveringMetaTask', { group: 5, icon: 'interaction', kind: 'wallCovering' }, xp(500)),
    6: furnish('floorCoveringMetaTask', { group: 5, icon: 'interaction', kind: 'floorCovering' }, xp(700)),
    7: furnish('artistEaselMetaTask', { group: 6, icon: 'interaction', kind: 'easel' }, xp(400)),
    8: furnish('closetMetaTask', { group: 7, icon: 'decor', kind: 'shelves' }, xp(800)),
    9: furnish('chairsMetaTask', { group: 7, icon: 'decor', kind: 'chair' }, xp(400)),
    10: furnish(
      'statueMetaTask',
      { group: 8, icon: 'interaction', kind: 'statue' },
      xp(900),
      gift('magic-choice-chest-1'),
    ),
    11: furnish('objectsMetaTask', { group: 8, icon: 'interaction', kind: 'tableDecoration' }, xp(600)),
    12: work(
      'beginEaselMetaTask',
      { group: 9, icon: 'interaction', price: 400, actionId: 'beginWork' },
      xp(400),
    ),
    13: furnish('whatnotMetaTask', { group: 10, icon: 'decor', kind: 'whatnot' }, xp(700)),
    14: furnish('turntableMetaTask', { group: 10, icon: 'interaction', kind: 'turntable' }, xp(800)),
    15: furnish('carpetMetaTask', { group: 10, icon: 'interaction', kind: 'carpet' }, xp(500)),
    16: furnish('installationMetaTask', { group: 11, icon: 'interaction', kind: 'installation' }, xp(700)),
    17: furnish('plantMetaTask', { group: 11, icon: 'garden', kind: 'bottomPlants' }, xp(400)),
    18: work(
      'continueWorkEaselMetaTask',
      { group: 12, icon: 'interaction', price: 450, actionId: 'continueWork' },
      xp(400),
    ),
    19: furnish('lightingMetaTask', { group: 13, icon: 'interaction', kind: 'outdoorLighting' }, xp(600)),
    20: furnish('pillowsMetaTask', { group: 13, icon: 'interaction', kind: 'pillows' }, xp(400)),
    21: furnish('armchairAltMetaTask', { group: 13, icon: 'decor', kind: 'armchair' }, xp(800)),
    22: work(
      'finishEaselMetaTask',
      { group: 14, icon: 'interaction', price: 600, actionId: 'finishWork' },
      xp(600),
    ),
  },
  openNewRoomTask: nextRoom({ icon: 'William' }),
};
