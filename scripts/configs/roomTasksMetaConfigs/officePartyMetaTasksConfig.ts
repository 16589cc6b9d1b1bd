import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const officePartyMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'lightOffMetaTask',
      {
        group: 1,
        icon: 'interaction',
        price: 2,
        eventLevel: 'officePartyLevel',
        actionId: 'partyLightEnable',
      },
      gift('energy-bar-1'),
      gift('fruit-basket-1'),
    ),
    2: furnish(
      'hangDiscoBallMetaTask',
      { group: 2, icon: 'interaction', kind: 'discoBall', price: 3, eventLevel: 'officePartyLevel' },
      gift('money-case-1'),
    ),
    3: furnish(
      'barMetaTask',
      { group: 3, icon: 'decor', kind: 'bar', price: 4, eventLevel: 'officePartyLevel' },
      gift('ruby-2'),
      gift('fruit-basket-1'),
      gift('card-set-1'),
    ),
    4: furnish(
      'chairsChooseMetaTask',
      { group: 4, icon: 'decor', kind: 'barArmchair', price: 5, eventLevel: 'officePartyLevel' },
      gift('garden-web-box'),
      gift('design-web-box'),
    ),
    5: furnish(
      'cocktailsMakeMetaTask',
      { group: 5, icon: 'interaction', kind: 'cocktails', price: 6, eventLevel: 'officePartyLevel' },
      gift('money-case-1'),
      gift('fruit-basket-1'),
    ),
    6: furnish(
      'cakesOrderMetaTask',
      { group: 6, icon: 'interaction', kind: 'cake', price: 7, eventLevel: 'officePartyLevel' },
      gift('choice-item-box-1'),
      gift('energy-bar-1'),
      gift('card-set-2'),
    ),
    7: work(
      'RudurInviteMetaTask',
      { group: 7, icon: 'talk', price: 8, eventLevel: 'officePartyLevel' },
      gift('energy-bar-2'),
      gift('fruit-basket-1'),
    ),
    8: furnish(
      // The text key really has this Cyrillic letter.
      'decorate\u0421eilingMetaTask',
      { group: 8, icon: 'interaction', kind: 'decoration', price: 9, eventLevel: 'officePartyLevel' },
      gift('improved-choice-item-box-1'),
    ),
    9: furnish(
      'garlandsHangMetaTask',
      { group: 9, icon: 'interaction', kind: 'garlands', price: 10, eventLevel: 'officePartyLevel' },
      gift('money-case-1'),
      gift('card-set-3'),
    ),
    10: furnish(
      'controllerDJMetaTask',
      { group: 10, icon: 'interaction', kind: 'pultDJ', price: 11, eventLevel: 'officePartyLevel' },
      gift('choice-chest-1'),
    ),
    11: furnish(
      'foodMetaTask',
      { group: 11, icon: 'interaction', kind: 'food', price: 12, eventLevel: 'officePartyLevel' },
      gift('ruby-4'),
      gift('cabinet-web-box'),
    ),
    12: furnish(
      'balloonsMetaTask',
      { group: 12, icon: 'interaction', kind: 'balloons', price: 13, eventLevel: 'officePartyLevel' },
      gift('energy-bar-1'),
      gift('magic-choice-chest-1'),
      gift('card-set-4'),
    ),
    13: furnish(
      'wallDecorMetaTask',
      { group: 13, icon: 'interaction', kind: 'wallLamp', price: 14, eventLevel: 'officePartyLevel' },
      gift('money-case-1'),
      gift('improved-magic-choice-item-box-1'),
    ),
    14: furnish(
      'setTheDanceFloorMetaTask',
      { group: 14, icon: 'interaction', kind: 'danceFloor', price: 15, eventLevel: 'officePartyLevel' },
      gift('ruby-5'),
    ),
    15: work(
      'haveSomeFunMetaTask',
      { group: 15, icon: 'interaction', price: 16, eventLevel: 'officePartyLevel', actionId: 'partyFun' },
      gift('chest-1'),
      gift('tools-pack'),
      gift('card-set-5'),
    ),
  },
  openNewRoomTask: null,
};
