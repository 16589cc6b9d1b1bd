import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const officePartyNewMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'lightOffMetaTask',
      {
        group: 1,
        icon: 'interaction',
        price: 2,
        eventLevel: 'officePartyNewLevel',
        actionId: 'partyLightEnable',
      },
      gift('energy-bar-1'),
    ),
    2: furnish(
      'hangDiscoBallMetaTask',
      { group: 2, icon: 'interaction', kind: 'discoBall', price: 3, eventLevel: 'officePartyNewLevel' },
      gift('ruby-3'),
      gift('card-set-1'),
    ),
    3: furnish(
      'barMetaTask',
      { group: 3, icon: 'decor', kind: 'bar', price: 4, eventLevel: 'officePartyNewLevel' },
      gift('money-case-1'),
      gift('card-set-1'),
    ),
    4: furnish(
      'chairsChooseMetaTask',
      { group: 4, icon: 'decor', kind: 'barArmchair', price: 5, eventLevel: 'officePartyNewLevel' },
      gift('garden-web-box'),
      gift('design-web-box'),
    ),
    5: furnish(
      'cocktailsMakeMetaTask',
      { group: 5, icon: 'interaction', kind: 'cocktails', price: 6, eventLevel: 'officePartyNewLevel' },
      gift('choice-item-box-1'),
      gift('card-set-1'),
    ),
    6: furnish(
      'cakesOrderMetaTask',
      { group: 6, icon: 'interaction', kind: 'cake', price: 7, eventLevel: 'officePartyNewLevel' },
      gift('booster-alarm-4'),
      gift('card-set-2'),
    ),
    7: work(
      'RudurInviteMetaTask',
      { group: 7, icon: 'talk', price: 8, eventLevel: 'officePartyNewLevel' },
      gift('energy-bar-1'),
      gift('cleaning-web-box'),
    ),
    8: furnish(
      // The text key really has this Cyrillic letter.
      'decorate\u0421eilingMetaTask',
      { group: 8, icon: 'interaction', kind: 'decoration', price: 9, eventLevel: 'officePartyNewLevel' },
      gift('improved-choice-item-box-1'),
      gift('card-set-2'),
    ),
    9: furnish(
      'garlandsHangMetaTask',
      { group: 9, icon: 'interaction', kind: 'garlands', price: 10, eventLevel: 'officePartyNewLevel' },
      gift('money-case-1'),
      gift('booster-scissors-3'),
    ),
    10: furnish(
      'controllerDJMetaTask',
      { group: 10, icon: 'interaction', kind: 'pultDJ', price: 11, eventLevel: 'officePartyNewLevel' },
      gift('choice-chest-1'),
      gift('card-set-3'),
    ),
    11: furnish(
      'foodMetaTask',
      { group: 11, icon: 'interaction', kind: 'food', price: 12, eventLevel: 'officePartyNewLevel' },
      gift('ruby-4'),
      gift('cabinet-web-box'),
    ),
    12: furnish(
      'balloonsMetaTask',
      { group: 12, icon: 'interaction', kind: 'balloons', price: 13, eventLevel: 'officePartyNewLevel' },
      gift('energy-bar-1'),
      gift('magic-choice-chest-1'),
      gift('card-set-3'),
    ),
    13: furnish(
      'wallDecorMetaTask',
      { group: 13, icon: 'interaction', kind: 'wallLamp', price: 14, eventLevel: 'officePartyNewLevel' },
      gift('money-case-2'),
      gift('improved-magic-choice-item-box-1'),
      gift('card-set-4'),
    ),
    14: furnish(
      'setTheDanceFloorMetaTask',
      { group: 14, icon: 'interaction', kind: 'danceFloor', price: 15, eventLevel: 'officePartyNewLevel' },
      gift('ruby-5'),
      gift('card-set-4'),
    ),
    15: work(
      'haveSomeFunMetaTask',
      { group: 15, icon: 'interaction', price: 16, eventLevel: 'officePartyNewLevel', actionId: 'partyFun' },
      gift('chest-1'),
      gift('tools-pack'),
      gift('card-set-5'),
    ),
  },
  openNewRoomTask: null,
};
