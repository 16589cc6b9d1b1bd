import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const gardenPartyMetaTasksConfig: RoomTasks = {
  tasks: {
    1: furnish(
      'garlandsHangMetaTask',
      { group: 1, icon: 'interaction', kind: 'garlands', price: 2, eventLevel: 'gardenPartyLevel' },
      gift('energy-3'),
      gift('ruby-1'),
    ),
    2: furnish(
      'barMetaTask',
      { group: 2, icon: 'decor', kind: 'bar', price: 3, eventLevel: 'gardenPartyLevel' },
      gift('design-web-box'),
      gift('card-set-1'),
    ),
    3: furnish(
      'chairsChooseMetaTask',
      { group: 3, icon: 'decor', kind: 'barArmchair', price: 4, eventLevel: 'gardenPartyLevel' },
      gift('money-case-1'),
      gift('card-set-1'),
    ),
    4: furnish(
      'cocktailsMakeMetaTask',
      { group: 4, icon: 'interaction', kind: 'cocktails', price: 5, eventLevel: 'gardenPartyLevel' },
      gift('booster-mirror-3'),
      gift('vinyl-stack-1'),
    ),
    5: furnish(
      'cakesOrderMetaTask',
      { group: 5, icon: 'interaction', kind: 'cake', price: 6, eventLevel: 'gardenPartyLevel' },
      gift('money-case-1'),
      gift('card-set-1'),
    ),
    6: furnish(
      'flagsHangMetaTask',
      { group: 6, icon: 'interaction', kind: 'flags', price: 7, eventLevel: 'gardenPartyLevel' },
      gift('energy-bar-1'),
      gift('vinyl-stack-1'),
    ),
    7: furnish(
      'hangDiscoBallMetaTask',
      { group: 7, icon: 'interaction', kind: 'discoBall', price: 8, eventLevel: 'gardenPartyLevel' },
      gift('choice-item-box-1'),
      gift('card-set-2'),
    ),
    8: work(
      'callAmberMetaTask',
      { group: 8, icon: 'talk', price: 9, eventLevel: 'gardenPartyLevel' },
      gift('cleaning-web-box'),
      gift('energy-3'),
      gift('vinyl-stack-1'),
    ),
    9: furnish(
      'stoolMetaTask',
      { group: 9, icon: 'decor', kind: 'stool', price: 10, eventLevel: 'gardenPartyLevel' },
      gift('money-case-1'),
      gift('card-set-2'),
    ),
    10: furnish(
      'foodMetaTask',
      { group: 10, icon: 'interaction', kind: 'food', price: 11, eventLevel: 'gardenPartyLevel' },
      gift('energy-bar-1'),
      gift('vinyl-stack-1'),
      gift('card-set-3'),
    ),
    11: furnish(
      'placeFoldingScreenMetaTask',
      { group: 11, icon: 'interaction', kind: 'foldingScreen', price: 12, eventLevel: 'gardenPartyLevel' },
      gift('money-case-1'),
      gift('improved-choice-item-box-1'),
    ),
    12: furnish(
      'wallDecorMetaTask',
      { group: 12, icon: 'interaction', kind: 'wallLamp', price: 13, eventLevel: 'gardenPartyLevel' },
      gift('ruby-4'),
      gift('designer-pack'),
      gift('card-set-3'),
    ),
    13: furnish(
      'balloonsMetaTask',
      { group: 13, icon: 'interaction', kind: 'balloons', price: 14, eventLevel: 'gardenPartyLevel' },
      gift('energy-bar-1'),
    ),
    14: furnish(
      'setTheDanceFloorMetaTask',
      { group: 14, icon: 'interaction', kind: 'danceFloor', price: 15, eventLevel: 'gardenPartyLevel' },
      gift('booster-mirror-5'),
      gift('card-set-4'),
    ),
    15: work(
      'RudurInviteMetaTask',
      { group: 15, icon: 'talk', price: 16, eventLevel: 'gardenPartyLevel' },
      gift('money-case-1'),
      gift('magic-choice-chest-1'),
    ),
    16: furnish(
      'controllerDJMetaTask',
      { group: 16, icon: 'interaction', kind: 'pultDJ', price: 17, eventLevel: 'gardenPartyLevel' },
      gift('ruby-5'),
      gift('booster-alarm-5'),
      gift('card-set-4'),
    ),
    17: work(
      'haveSomeFunMetaTask',
      {
        group: 17,
        icon: 'interaction',
        price: 18,
        eventLevel: 'gardenPartyLevel',
        actionId: 'gardenPartyFun',
      },
      gift('magic-chest-1'),
      gift('tools-pack'),
      gift('card-set-5'),
    ),
  },
  openNewRoomTask: null,
};
