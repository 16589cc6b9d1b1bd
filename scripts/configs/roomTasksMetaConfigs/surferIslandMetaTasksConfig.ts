import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const surferIslandMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'callSurferMetaTask',
      { group: 1, icon: 'talk', price: 150, actionName: 'callSurferMetaTask' },
      xp(120),
    ),
    2: work(
      'yardCleaningMetaTask',
      { group: 2, icon: 'cleaning', price: 200, actionId: 'firstRoomCleaning' },
      xp(240),
    ),
    3: work('demolishHouseMetaTask', { group: 3, icon: 'interaction', price: 250 }, xp(240)),
    4: furnish('makePlatformMetaTask', { group: 4, icon: 'interaction', kind: 'group1' }, xp(720)),
    5: furnish('houseWallsMetaTask', { group: 5, icon: 'interaction', kind: 'group2' }, xp(600)),
    6: furnish('roofMetaTask', { group: 6, icon: 'interaction', kind: 'group3' }, xp(840)),
    7: furnish('houseFenceMetaTask', { group: 6, icon: 'interaction', kind: 'group4' }, xp(480)),
    8: furnish('hammockMetaTask', { group: 7, icon: 'interaction', kind: 'group6' }, xp(240)),
    9: work('kennyMetaTask', { group: 8, icon: 'talk', price: 300, actionName: 'kennyMetaTask' }, xp(360)),
    10: furnish('foodMetaTask', { group: 9, icon: 'interaction', kind: 'group5' }, xp(480)),
    11: furnish('deckChairsMetaTask', { group: 10, icon: 'decor', kind: 'group8' }, xp(720)),
    12: furnish('umbrellaMetaTask', { group: 10, icon: 'interaction', kind: 'group9' }, xp(600)),
    13: work(
      'aboutSpiritMetaTask',
      { group: 11, icon: 'talk', price: 300, actionName: 'aboutSpiritMetaTask' },
      xp(360),
    ),
    14: furnish('spiritStatueMetaTask', { group: 12, icon: 'interaction', kind: 'group17' }, xp(840)),
    15: furnish(
      'boatMetaTask',
      { group: 13, icon: 'interaction', kind: 'group11' },
      xp(1200),
      gift('magic-choice-chest-1'),
    ),
    16: furnish('surfboardStandMetaTask', { group: 13, icon: 'interaction', kind: 'group13' }, xp(720)),
    17: furnish('plantMetaTask', { group: 14, icon: 'garden', kind: 'group10' }, xp(360)),
    18: furnish('loungeZoneMetaTask', { group: 14, icon: 'interaction', kind: 'group7' }, xp(720)),
    19: furnish('grillMetaTask', { group: 15, icon: 'interaction', kind: 'group12' }, xp(600)),
    20: furnish('lightingMetaTask', { group: 15, icon: 'interaction', kind: 'group16' }, xp(360)),
    21: furnish('armchairsMetaTask', { group: 15, icon: 'decor', kind: 'group14' }, xp(840)),
    22: work(
      'bonfireRestMetaTask',
      { group: 16, icon: 'interaction', price: 300, actionName: 'bonfireRestMetaTask' },
      xp(360),
    ),
    23: work(
      'aboutCaptainMetaTask',
      { group: 17, icon: 'talk', price: 400, actionName: 'aboutCaptainMetaTask' },
      xp(480),
    ),
    24: work(
      'aboutSurferMetaTask',
      { group: 18, icon: 'talk', price: 400, actionName: 'aboutSurferMetaTask' },
      xp(480),
    ),
    25: work(
      'talkTillMorningMetaTask',
      { group: 19, icon: 'talk', price: 450, actionName: 'talkTillMorningMetaTask' },
      xp(480),
    ),
    26: work(
      'footprintsMetaTask',
      { group: 20, icon: 'interaction', price: 350, actionName: 'footprintsMetaTask' },
      xp(360),
    ),
    27: work(
      'summonSpiritMetaTask',
      { group: 21, icon: 'talk', price: 600, actionName: 'summonSpiritMetaTask' },
      xp(720),
    ),
    28: work(
      'revealSpiritMetaTask',
      { group: 22, icon: 'talk', price: 300, actionName: 'revealSpiritMetaTask' },
      xp(360),
    ),
    29: furnish('sandCastleMetaTask', { group: 23, icon: 'interaction', kind: 'group15' }, xp(720)),
  },
  openNewRoomTask: nextRoom({ icon: 'William' }),
};
