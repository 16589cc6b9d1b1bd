import type { RoomTasks } from '../meta/roomRecord';
import { gift, work } from './taskRows';

export const makeoverRudurRoom3MetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'waitMetaTask',
      { group: 1, icon: 'interaction', price: 2, eventLevel: 'makeoverRudur3Level' },
      gift('energy-bar-1'),
    ),
    2: work(
      'placeTableMetaTask',
      { group: 2, icon: 'decor', price: 3, eventLevel: 'makeoverRudur3Level' },
      gift('energy-3'),
      gift('ruby-2'),
    ),
    3: work(
      'putChairsMetaTask',
      { group: 3, icon: 'decor', price: 4, eventLevel: 'makeoverRudur3Level' },
      gift('money-case-1'),
      gift('card-set-1'),
    ),
    4: work(
      'coverTableclothMetaTask',
      { group: 4, icon: 'interaction', price: 5, eventLevel: 'makeoverRudur3Level' },
      gift('choice-item-box-1'),
    ),
    5: work(
      'garlandsHangMetaTask',
      { group: 5, icon: 'interaction', price: 6, eventLevel: 'makeoverRudur3Level' },
      gift('ruby-4'),
      gift('card-set-3'),
    ),
    6: work(
      'putFlowersMetaTask',
      { group: 6, icon: 'interaction', price: 7, eventLevel: 'makeoverRudur3Level' },
      gift('magic-choice-item-box-1'),
    ),
    7: work(
      'hangCandlesMetaTask',
      { group: 7, icon: 'interaction', price: 8, eventLevel: 'makeoverRudur3Level' },
      gift('designer-pack'),
    ),
    8: work(
      'placeDishesMetaTask',
      { group: 8, icon: 'interaction', price: 9, eventLevel: 'makeoverRudur3Level' },
      gift('improved-magic-choice-item-box-1'),
    ),
    9: work(
      'placeDrinksMetaTask',
      { group: 9, icon: 'interaction', price: 10, eventLevel: 'makeoverRudur3Level' },
      gift('ruby-5'),
      gift('booster-alarm-5'),
      gift('card-set-5'),
    ),
    10: work(
      'takeRewardMetaTask',
      { group: 10, icon: 'interaction', price: 11, eventLevel: 'makeoverRudur3Level' },
      gift('chest-1'),
      gift('magic-chest-1'),
      gift('closed-makeover-casket-1'),
    ),
  },
  openNewRoomTask: null,
};
