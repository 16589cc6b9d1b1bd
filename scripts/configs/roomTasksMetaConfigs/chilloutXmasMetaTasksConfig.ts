import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const chilloutXmasMetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'installWindowMetaTask',
      { group: 1, icon: 'interaction', price: 2, eventLevel: 'xmasLevel', cheers: true },
      gift('energy-bar-1'),
    ),
    2: furnish(
      'fireplaceMetaTask',
      { group: 2, icon: 'interaction', kind: 'group8', price: 3, eventLevel: 'xmasLevel' },
      gift('booster-alarm-3'),
      gift('design-web-box'),
    ),
    3: work(
      'removeBoxesMetaTask',
      { group: 3, icon: 'cleaning', price: 4, eventLevel: 'xmasLevel', cheers: true },
      gift('ruby-2'),
      gift('card-set-1'),
    ),
    4: furnish(
      'placeFirMetaTask',
      { group: 4, icon: 'garden', kind: 'group3', price: 5, eventLevel: 'xmasLevel' },
      gift('energy-4'),
      gift('card-set-1'),
    ),
    5: furnish(
      'decorateFirMetaTask',
      { group: 5, icon: 'interaction', kind: 'group4', price: 6, eventLevel: 'xmasLevel' },
      gift('choice-item-box-1'),
      gift('card-set-1'),
    ),
    6: furnish(
      'giftsUnderFirMetaTask',
      { group: 6, icon: 'interaction', kind: 'group5', price: 7, eventLevel: 'xmasLevel' },
      gift('money-case-1'),
      gift('shop-web-box'),
    ),
    7: furnish(
      'wallsMetaTask',
      { group: 7, icon: 'interaction', kind: 'group1', price: 8, eventLevel: 'xmasLevel' },
      gift('cash-case-2'),
      gift('card-set-2'),
    ),
    8: furnish(
      'carpetMetaTask',
      { group: 8, icon: 'interaction', kind: 'group12', price: 9, eventLevel: 'xmasLevel' },
      gift('energy-3'),
      gift('design-web-box'),
    ),
    9: furnish(
      'jalousieMetaTask',
      { group: 9, icon: 'interaction', kind: 'group2', price: 10, eventLevel: 'xmasLevel' },
      gift('improved-choice-item-box-1'),
      gift('card-set-2'),
    ),
    10: furnish(
      'chandelierMetaTask',
      { group: 10, icon: 'interaction', kind: 'group6', price: 11, eventLevel: 'xmasLevel' },
      gift('money-case-1'),
      gift('shop-web-box'),
    ),
    11: furnish(
      'stoolMetaTask',
      { group: 11, icon: 'decor', kind: 'group7', price: 12, eventLevel: 'xmasLevel' },
      gift('repair-web-box'),
      gift('shop-web-box'),
      gift('card-set-3'),
    ),
    12: furnish(
      'wallDecorMetaTask',
      { group: 12, icon: 'interaction', kind: 'group9', price: 13, eventLevel: 'xmasLevel' },
      gift('magic-choice-item-box-1'),
      gift('card-set-2'),
    ),
    13: furnish(
      'placePlantMetaTask',
      { group: 13, icon: 'garden', kind: 'group15', price: 14, eventLevel: 'xmasLevel' },
      gift('ruby-3'),
      gift('booster-alarm-4'),
      gift('card-set-2'),
    ),
    14: furnish(
      'draperyMetaTask',
      { group: 14, icon: 'interaction', kind: 'group13', price: 15, eventLevel: 'xmasLevel' },
      gift('designer-pack'),
      gift('card-set-3'),
    ),
    15: furnish(
      'armchairAltMetaTask',
      { group: 15, icon: 'decor', kind: 'group10', price: 16, eventLevel: 'xmasLevel' },
      gift('energy-bar-2'),
      gift('improved-magic-choice-item-box-1'),
    ),
    16: furnish(
      'lightingMetaTask',
      { group: 16, icon: 'interaction', kind: 'group11', price: 17, eventLevel: 'xmasLevel' },
      gift('money-case-2'),
      gift('card-set-3'),
    ),
    17: furnish(
      'garlandsHangMetaTask',
      { group: 17, icon: 'interaction', kind: 'group16', price: 18, eventLevel: 'xmasLevel' },
      gift('tools-pack'),
      gift('card-set-4'),
    ),
    18: furnish(
      'ottomanMetaTask',
      { group: 18, icon: 'decor', kind: 'group17', price: 19, eventLevel: 'xmasLevel' },
      gift('closed-xmas-punch-1'),
      gift('card-set-4'),
    ),
    19: furnish(
      'decorChooseMetaTask',
      { group: 19, icon: 'interaction', kind: 'group14', price: 20, eventLevel: 'xmasLevel' },
      gift('magic-chest-2'),
      gift('card-set-5'),
      gift('shopping-pack'),
    ),
  },
  openNewRoomTask: null,
};
