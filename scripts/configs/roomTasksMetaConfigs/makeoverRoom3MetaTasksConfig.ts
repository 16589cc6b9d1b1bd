import type { RoomTasks } from '../meta/roomRecord';
import { gift, work } from './taskRows';

export const makeoverRoom3MetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'waitForFoodMetaTask',
      { group: 1, icon: 'interaction', price: 2, eventLevel: 'makeover3Level' },
      gift('energy-3'),
      gift('ruby-1'),
    ),
    2: work(
      'waitForDrinksMetaTask',
      { group: 2, icon: 'interaction', price: 3, eventLevel: 'makeover3Level' },
      gift('improved-magic-choice-item-box-1'),
      gift('booster-scissors-4'),
    ),
    3: work(
      'lightCandlesMetaTask',
      { group: 3, icon: 'interaction', price: 4, eventLevel: 'makeover3Level' },
      gift('garden-web-box'),
      gift('money-6'),
    ),
    4: work(
      'putFlowersMetaTask',
      { group: 4, icon: 'interaction', price: 5, eventLevel: 'makeover3Level' },
      gift('booster-scissors-3'),
      gift('ruby-3'),
      gift('card-set-3'),
    ),
    5: work(
      'hangGarlandMetaTask',
      { group: 5, icon: 'interaction', price: 6, eventLevel: 'makeover3Level' },
      gift('cabinet-sewing-4'),
      gift('improved-magic-choice-item-box-1'),
    ),
    6: work(
      'takeRewardMetaTask',
      { group: 6, icon: 'interaction', price: 7, eventLevel: 'makeover3Level' },
      gift('ruby-5'),
      gift('booster-alarm-5'),
      gift('card-set-5'),
    ),
    7: work(
      'openGiftMetaTask',
      { group: 7, icon: 'interaction', price: 8, eventLevel: 'makeover3Level' },
      gift('chest-1'),
      gift('magic-chest-1'),
      gift('closed-makeover-casket-1'),
    ),
  },
  openNewRoomTask: null,
};
