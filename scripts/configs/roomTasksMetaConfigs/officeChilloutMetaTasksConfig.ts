import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const officeChilloutMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'cleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 50, actionId: 'firstRoomCleaning' },
      xp(35),
    ),
    2: furnish('floorCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'floorCovering' }, xp(35)),
    3: furnish('wallCoveringMetaTask', { group: 2, icon: 'interaction', kind: 'wallCovering' }, xp(35)),
    4: furnish('ceilingCovering', { group: 2, icon: 'interaction', kind: 'ceilingCovering' }, xp(35)),
    5: furnish('catBedMetaTask', { group: 3, icon: 'decor', kind: 'catBed' }, xp(55), gift('repair-box-4')),
    6: furnish('wallCatBedMetaTask', { group: 3, icon: 'decor', kind: 'wallCatBed' }, xp(55)),
    7: furnish('catToyMetaTask', { group: 3, icon: 'decor', kind: 'toy' }, xp(45)),
    8: furnish('jalousieMetaTask', { group: 4, icon: 'interaction', kind: 'jalousie' }, xp(40)),
    9: furnish('armchairMetaTask', { group: 4, icon: 'decor', kind: 'armchair' }, xp(45)),
    10: furnish('ottomanMetaTask', { group: 4, icon: 'decor', kind: 'chair' }, xp(45)),
    11: furnish('aquariumMetaTask', { group: 5, icon: 'interaction', kind: 'aquariums' }, xp(55)),
    12: furnish('lightingMetaTask', { group: 5, icon: 'interaction', kind: 'chandelier' }, xp(40)),
    13: furnish('carpetMetaTask', { group: 6, icon: 'interaction', kind: 'carpet' }, xp(45)),
    14: furnish('tvMetaTask', { group: 6, icon: 'interaction', kind: 'tv' }, xp(50)),
    15: furnish('standTVMetaTask', { group: 6, icon: 'decor', kind: 'standTV' }, xp(55)),
    16: furnish('fireplaceMetaTask', { group: 7, icon: 'interaction', kind: 'fireplace' }, xp(40)),
    17: furnish('shelveMetaTask', { group: 7, icon: 'decor', kind: 'shelves' }, xp(40)),
    18: work(
      'lightFireplaceMetaTask',
      { group: 8, icon: 'interaction', price: 0, actionId: 'lightFireplace' },
      xp(40),
    ),
    19: furnish('floorLampMetaTask', { group: 8, icon: 'interaction', kind: 'floorLamp' }, xp(45)),
    20: furnish('plantMetaTask', { group: 8, icon: 'garden', kind: 'plants' }, xp(45)),
  },
  openNewRoomTask: nextRoom({ icon: 'Amber' }),
};
