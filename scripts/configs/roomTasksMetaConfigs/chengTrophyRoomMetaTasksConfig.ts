import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const chengTrophyRoomMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work('cleaningStartMetaTask', { group: 1, icon: 'cleaning', price: 200 }, xp(360)),
    2: work('finishCleaningMetaTask', { group: 2, icon: 'cleaning', price: 300 }, xp(540)),
    3: work('removeOldMapMetaTask', { group: 3, icon: 'cleaning', price: 350, cheers: true }, xp(540)),
    4: furnish('wallCoveringMetaTask', { group: 4, icon: 'interaction', kind: 'group1' }, xp(900)),
    5: furnish('floorCoveringMetaTask', { group: 4, icon: 'interaction', kind: 'group2' }, xp(1260)),
    6: furnish('ceilingCovering', { group: 4, icon: 'interaction', kind: 'group3' }, xp(1440)),
    7: furnish('multiLightingMetaTask', { group: 5, icon: 'interaction', kind: 'group5' }, xp(900)),
    8: furnish('carpetMetaTask', { group: 6, icon: 'interaction', kind: 'group4' }, xp(1080)),
    9: furnish('chooseDioramaTableMetaTask', { group: 7, icon: 'decor', kind: 'group24' }, xp(1440)),
    10: furnish(
      'makeDioramaMetaTask',
      { group: 8, icon: 'interaction', kind: 'group25' },
      xp(1980),
      gift('improved-choice-item-box-1'),
    ),
    11: furnish('chairsChooseMetaTask', { group: 9, icon: 'decor', kind: 'group26' }, xp(1080)),
    12: furnish('changeWorkDeskMetaTask', { group: 10, icon: 'decor', kind: 'group6' }, xp(1440)),
    13: furnish('putItemsOnTableMetaTask', { group: 11, icon: 'interaction', kind: 'group8' }, xp(720)),
    14: furnish('chairsMetaTask', { group: 12, icon: 'decor', kind: 'group7' }, xp(1080)),
    15: furnish('chooseArmorStandMetaTask', { group: 13, icon: 'interaction', kind: 'group9' }, xp(1800)),
    16: furnish('placeArmorMetaTask', { group: 14, icon: 'interaction', kind: 'group10' }, xp(2340)),
    17: work('removeShelvesMetaTask', { group: 15, icon: 'cleaning', price: 450, cheers: true }, xp(720)),
    18: furnish('closetMetaTask', { group: 16, icon: 'decor', kind: 'group11' }, xp(1440)),
    19: furnish('fillClosetMetaTask', { group: 17, icon: 'interaction', kind: 'group12' }, xp(1080)),
    20: furnish('closetMetaTask', { group: 18, icon: 'decor', kind: 'group13' }, xp(1440)),
    21: furnish('fillClosetMetaTask', { group: 19, icon: 'interaction', kind: 'group14' }, xp(1080)),
    22: furnish('wallDecorMetaTask', { group: 20, icon: 'interaction', kind: 'group15' }, xp(900)),
    23: furnish('wallDecorMetaTask', { group: 21, icon: 'interaction', kind: 'group16' }, xp(900)),
    24: furnish('placePedestalsMetaTask', { group: 22, icon: 'interaction', kind: 'group17' }, xp(1260)),
    25: furnish('chooseFigurineMetaTask', { group: 23, icon: 'interaction', kind: 'group18' }, xp(1620)),
    26: furnish('chooseFigurineMetaTask', { group: 24, icon: 'interaction', kind: 'group19' }, xp(1620)),
    27: furnish(
      'chooseCentralFigurineMetaTask',
      { group: 25, icon: 'interaction', kind: 'group20' },
      xp(2340),
      gift('magic-choice-chest-1'),
    ),
    28: furnish('chooseConsoleTableMetaTask', { group: 26, icon: 'decor', kind: 'group21' }, xp(1440)),
    29: furnish('putItemsOnTableMetaTask', { group: 27, icon: 'interaction', kind: 'group22' }, xp(900)),
    30: work('openSafeMetaTask', { group: 28, icon: 'interaction', price: 400 }, xp(720)),
    // `checkCompositeItemsByTask` changes furniture. None in this room responds to it, so that only the safe
    // changes, which is a fixed part of the room.
    31: work(
      'takeRelicFromSafeMetaTask',
      { group: 29, icon: 'interaction', price: 450, actionId: 'checkCompositeItemsByTask' },
      xp(720),
    ),
    32: work(
      'closeSafeMetaTask',
      { group: 30, icon: 'interaction', price: 550, actionId: 'checkCompositeItemsByTask' },
      xp(900),
    ),
    33: furnish('hangPaintingMetaTask', { group: 31, icon: 'interaction', kind: 'group23' }, xp(1260)),
  },
  openNewRoomTask: nextRoom({ icon: 'Cheng' }),
};
