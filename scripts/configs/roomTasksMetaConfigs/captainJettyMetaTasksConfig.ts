import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const captainJettyMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'readNoteMetaTask',
      { group: 1, icon: 'interaction', price: 150, actionId: 'captainReedPaper' },
      xp(110),
    ),
    2: work(
      'yardCleaningMetaTask',
      { group: 2, icon: 'cleaning', price: 200, actionId: 'firstRoomCleaning' },
      xp(220),
    ),
    3: work('drainWaterMetaTask', { group: 3, icon: 'interaction', price: 250 }, xp(220)),
    4: work('makePlatformMetaTask', { group: 4, icon: 'interaction', price: 510 }, xp(550)),
    5: furnish('repairJettyMetaTask', { group: 5, icon: 'interaction', kind: 'floorCovering' }, xp(770)),
    // Despite its name, `captainDrainWater` plays the arrival of William's yacht.
    6: work(
      'runBathMetaTask',
      { group: 6, icon: 'interaction', price: 420, actionId: 'captainDrainWater' },
      xp(440),
    ),
    7: furnish(
      'placeHouseMetaTask',
      { group: 7, icon: 'interaction', kind: 'house' },
      xp(1430),
      gift('choice-chest-1'),
    ),
    8: furnish('rubberRingMetaTask', { group: 8, icon: 'interaction', kind: 'decoration' }, xp(330)),
    9: furnish('sofaMetaTask', { group: 8, icon: 'decor', kind: 'sofa' }, xp(990)),
    10: furnish('armchairAltMetaTask', { group: 8, icon: 'decor', kind: 'armchair' }, xp(770)),
    11: furnish('stoolMetaTask', { group: 9, icon: 'decor', kind: 'desktop' }, xp(660)),
    12: furnish('rugMetaTask', { group: 9, icon: 'interaction', kind: 'carpet' }, xp(550)),
    13: furnish('plantMetaTask', { group: 9, icon: 'garden', kind: 'bottomPlants' }, xp(440)),
    14: furnish('deckChairMetaTask', { group: 10, icon: 'decor', kind: 'sunbed' }, xp(770)),
    15: furnish('beachUmbrellaMetaTask', { group: 10, icon: 'interaction', kind: 'umbrella' }, xp(660)),
    16: furnish('plantMetaTask', { group: 11, icon: 'garden', kind: 'plants' }, xp(880)),
    17: furnish('lightingMetaTask', { group: 11, icon: 'interaction', kind: 'floorLamp' }, xp(990)),
    18: work('packBagsMetaTask', { group: 12, icon: 'interaction', price: 500 }, xp(550)),
    19: work(
      'cutRibbonMetaTask',
      { group: 13, icon: 'interaction', price: 600, actionId: 'captainCutTape' },
      xp(660),
    ),
    20: work(
      'journeyMetaTask',
      { group: 14, icon: 'interaction', price: 1000, actionId: 'captainGoTrip' },
      xp(1100),
    ),
  },
  openNewRoomTask: nextRoom({ icon: 'Surfer' }),
};
