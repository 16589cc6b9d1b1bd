import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const makeoverRoom2MetaTasksConfig: RoomTasks = {
  tasks: {
    1: furnish(
      'chooseBottomClothingMetaTask',
      { group: 1, icon: 'interaction', kind: 'group2', price: 2, eventLevel: 'makeover2Level' },
      gift('energy-3'),
      gift('ruby-1'),
    ),
    2: furnish(
      'chooseTopClothingMetaTask',
      { group: 2, icon: 'interaction', kind: 'group6', price: 3, eventLevel: 'makeover2Level' },
      gift('design-web-box'),
      gift('ruby-3'),
    ),
    3: furnish(
      'chooseNeckAccessoryMetaTask',
      { group: 3, icon: 'interaction', kind: 'group4', price: 4, eventLevel: 'makeover2Level' },
      gift('choice-item-box-1'),
      gift('booster-scissors-4'),
      gift('card-set-2'),
    ),
    4: furnish(
      'chooseBraceletsMetaTask',
      { group: 4, icon: 'interaction', kind: 'group3', price: 5, eventLevel: 'makeover2Level' },
      gift('ruby-3'),
      gift('plant-box-5'),
    ),
    5: furnish(
      'chooseShoesMetaTask',
      { group: 5, icon: 'interaction', kind: 'group5', price: 6, eventLevel: 'makeover2Level' },
      gift('shop-crane-4'),
      gift('improved-choice-item-box-1'),
    ),
    6: furnish(
      'chooseHandbagMetaTask',
      { group: 6, icon: 'interaction', kind: 'group1', price: 7, eventLevel: 'makeover2Level' },
      gift('ruby-5'),
      gift('card-set-4'),
    ),
    7: work(
      'callTaxiMetaTask',
      { group: 7, icon: 'interaction', price: 8, eventLevel: 'makeover2Level' },
      gift('magic-chest-1'),
      gift('tools-pack'),
    ),
  },
  openNewRoomTask: null,
};
