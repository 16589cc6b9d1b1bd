import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const frontYardHalloweenMetaTasksConfig: RoomTasks = {
  tasks: {
    1: furnish(
      'fenceMetaTask',
      { group: 1, icon: 'interaction', kind: 'group6', price: 2, eventLevel: 'halloweenLevel' },
      gift('energy-bar-1'),
    ),
    2: furnish(
      'windowsDecorMetaTask',
      { group: 2, icon: 'interaction', kind: 'group5', price: 3, eventLevel: 'halloweenLevel' },
      gift('ruby-2'),
      gift('card-set-1'),
    ),
    3: furnish(
      'fauxTreeMetaTask',
      { group: 3, icon: 'interaction', kind: 'group1', price: 4, eventLevel: 'halloweenLevel' },
      gift('booster-alarm-3'),
      gift('energy-bar-1'),
    ),
    4: furnish(
      'treeDecorMetaTask',
      { group: 4, icon: 'interaction', kind: 'group2', price: 5, eventLevel: 'halloweenLevel' },
      gift('booster-scissors-3'),
      gift('garden-web-box'),
      gift('card-set-1'),
    ),
    5: furnish(
      'signBoardMetaTask',
      { group: 5, icon: 'interaction', kind: 'group7', price: 6, eventLevel: 'halloweenLevel' },
      gift('ruby-3'),
      gift('booster-mirror-3'),
    ),
    6: furnish(
      'fauxTreeMetaTask',
      { group: 6, icon: 'interaction', kind: 'group3', price: 7, eventLevel: 'halloweenLevel' },
      gift('designer-pack'),
      gift('card-set-1'),
    ),
    7: furnish(
      'treeDecorMetaTask',
      { group: 7, icon: 'interaction', kind: 'group4', price: 8, eventLevel: 'halloweenLevel' },
      gift('energy-bar-1'),
      gift('money-case-1'),
    ),
    8: furnish(
      'decorChooseMetaTask',
      { group: 8, icon: 'interaction', kind: 'group8', price: 9, eventLevel: 'halloweenLevel' },
      gift('ruby-4'),
      gift('card-set-3'),
    ),
    9: furnish(
      'garageDoorDecorMetaTask',
      { group: 9, icon: 'interaction', kind: 'group9', price: 10, eventLevel: 'halloweenLevel' },
      gift('money-case-1'),
      gift('choice-chest-1'),
      gift('card-set-3'),
    ),
    10: furnish(
      'garlandMetaTask',
      { group: 10, icon: 'interaction', kind: 'group10', price: 11, eventLevel: 'halloweenLevel' },
      gift('tools-pack'),
      gift('energy-bar-2'),
      gift('card-set-4'),
    ),
    11: work(
      'haveSomeFunMetaTask',
      { group: 11, icon: 'interaction', price: 12, eventLevel: 'halloweenLevel' },
      gift('magic-choice-chest-1'),
      gift('money-case-2'),
      gift('card-set-5'),
    ),
  },
  openNewRoomTask: null,
};
