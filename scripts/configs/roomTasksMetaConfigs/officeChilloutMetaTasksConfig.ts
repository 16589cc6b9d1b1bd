import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, nextRoom, work, xp } from './taskRows';

export const officeChilloutMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'cleaningMetaTask',
      { group: 1, icon: 'cleaning', price: 50, actionId: 'firstRoomCleaning' },
      xp(35),
    ),
    2: furnish('floorCoveringMetaTask', { group: 2, icon: 'interaction', items: 'floorCovering' }, xp(35)),
    3: furnish('wallCoveringMetaTask', { group: 2, icon: 'interaction', items: 'wallCovering' }, xp(35)),
    4: furnish('ceilingCovering', { group: 2, icon: 'interaction', items: 'ceilingCovering' }, xp(35)),
    5: furnish('catBedMetaTask', { group: 3, icon: 'decor', items: 'catBed' }, xp(55), gift('repair-box-4')),
    6: furnish('wallCatBedMetaTask', { group: 3, icon: 'decor', items: 'wallCatBed' }, xp(55)),
    7: furnish('catToyMetaTask', { group: 3, icon: 'decor', items: 'toy' }, xp(45)),
    8: furnish('jalousieMetaTask', { group: 4, icon: 'interaction', items: 'jalousie' }, xp(40)),
    9: furnish('armchairMetaTask', { group: 4, icon: 'decor', items: 'armchair' }, xp(45)),
    10: furnish('ottomanMetaTask', { group: 4, icon: 'decor', items: 'chair' }, xp(45)),
    11: furnish('aquariumMetaTask', { group: 5, icon: 'interaction', items: 'aquariums' }, xp(55)),
    12: furnish('lightingMetaTask', { group: 5, icon: 'interaction', items: 'chandelier' }, xp(40)),
    13: furnish('carpetMetaTask', { group: 6, icon: 'interaction', items: 'carpet' }, xp(45)),
    14: furnish('tvMetaTask', { group: 6, icon: 'interaction', items: 'tv' }, xp(50)),
    15: furnish('standTVMetaTask', { group: 6, icon: 'decor', items: 'standTV' }, xp(55)),
    16: furnish('fireplaceMetaTask', { group: 7, icon: 'interaction', items: 'fireplace' }, xp(40)),
    17: furnish('shelveMetaTask', { group: 7, icon: 'decor', items: 'shelves' }, xp(40)),
    18: work(
      'lightFireplaceMetaTask',
      { group: 8, icon: 'interaction', price: 0, actionId: 'lightFireplace' },
      xp(40),
    ),
    19: furnish('floorLampMetaTask', { group: 8, icon: 'interaction', items: 'floorLamp' }, xp(45)),
    20: furnish('plantMetaTask', { group: 8, icon: 'garden', items: 'plants' }, xp(45)),
  },
  openNewRoomTask: nextRoom({ icon: 'Amber' }),
};
