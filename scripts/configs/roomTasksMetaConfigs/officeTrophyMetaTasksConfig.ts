import type { RoomTasks } from '../meta/roomRecord';
import { gift, work, xp } from './taskRows';

export const officeTrophyMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'yardCleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 150, actionId: 'firstRoomCleaning', cheers: true },
      xp(60),
    ),
    2: work(
      'wallCoveringMetaTask',
      { group: 2, icon: 'interaction', price: 240, cheers: true },
      gift('repair-web-box'),
      xp(70),
    ),
    3: work('floorCeilingMetaTask', { group: 3, icon: 'interaction', price: 320, cheers: true }, xp(80)),
    4: work('placeShelvesMetaTask', { group: 4, icon: 'decor', price: 350, cheers: true }, xp(80)),
    5: work('carpetMetaTask', { group: 5, icon: 'interaction', price: 250, cheers: true }, xp(70)),
    6: work(
      'placeTableMetaTask',
      { group: 6, icon: 'decor', price: 290, cheers: true },
      gift('cleaning-web-box'),
      xp(70),
    ),
    7: work('placePodiumMetaTask', { group: 7, icon: 'interaction', price: 390, cheers: true }, xp(80)),
    8: work('placePlantMetaTask', { group: 8, icon: 'garden', price: 310, cheers: true }, xp(80)),
    9: work(
      'placePlantMetaTask',
      { group: 9, icon: 'garden', price: 310, cheers: true },
      gift('cleaning-web-box'),
      xp(80),
    ),
    10: work('placeTableMetaTask', { group: 10, icon: 'decor', price: 420, cheers: true }, xp(90)),
    11: work('placeLampMetaTask', { group: 11, icon: 'interaction', price: 270, cheers: true }, xp(70)),
    12: work('placeLightingMetaTask', { group: 12, icon: 'interaction', price: 240, cheers: true }, xp(70)),
    13: work(
      'placeArmchairMetaTask',
      { group: 13, icon: 'decor', price: 510, cheers: true },
      gift('repair-web-box'),
      xp(100),
    ),
    14: work('placeStairsMetaTask', { group: 14, icon: 'interaction', price: 780, cheers: true }, xp(120)),
  },
  openNewRoomTask: null,
};
