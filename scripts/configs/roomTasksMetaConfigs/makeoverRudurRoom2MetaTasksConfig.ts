import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const makeoverRudurRoom2MetaTasksConfig: RoomTasks = {
  tasks: {
    1: furnish(
      'chooseTightsMetaTask',
      { group: 1, icon: 'interaction', kind: 'group24', price: 2, eventLevel: 'makeoverRudur2Level' },
      gift('energy-bar-1'),
    ),
    2: furnish(
      'chooseBottomClothingMetaTask',
      { group: 2, icon: 'interaction', kind: 'group19', price: 3, eventLevel: 'makeoverRudur2Level' },
      gift('energy-3'),
      gift('ruby-2'),
    ),
    3: furnish(
      'chooseTopClothingMetaTask',
      { group: 3, icon: 'interaction', kind: 'group25', price: 4, eventLevel: 'makeoverRudur2Level' },
      gift('money-case-1'),
    ),
    4: furnish(
      'chooseNeckAccessoryMetaTask',
      { group: 4, icon: 'interaction', kind: 'group22', price: 5, eventLevel: 'makeoverRudur2Level' },
      gift('choice-item-box-1'),
      gift('card-set-3'),
    ),
    5: furnish(
      'chooseEarringsMetaTasks',
      { group: 5, icon: 'interaction', kind: 'group21', price: 6, eventLevel: 'makeoverRudur2Level' },
      gift('improved-choice-item-box-1'),
    ),
    6: furnish(
      'chooseBraceletsMetaTask',
      { group: 6, icon: 'interaction', kind: 'group20', price: 7, eventLevel: 'makeoverRudur2Level' },
      gift('ruby-3'),
      gift('booster-scissors-5'),
    ),
    7: furnish(
      'chooseShoesMetaTask',
      { group: 7, icon: 'interaction', kind: 'group23', price: 8, eventLevel: 'makeoverRudur2Level' },
      gift('tools-pack'),
    ),
    8: furnish(
      'chooseHandbagMetaTask',
      { group: 8, icon: 'interaction', kind: 'group18', price: 9, eventLevel: 'makeoverRudur2Level' },
      gift('ruby-5'),
      gift('card-set-4'),
    ),
    9: work(
      'callTaxiMetaTask',
      { group: 9, icon: 'interaction', price: 10, eventLevel: 'makeoverRudur2Level' },
      gift('booster-mirror-5'),
      gift('magic-chest-1'),
    ),
  },
  openNewRoomTask: null,
};
