import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

export const makeoverRoom1MetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'takeShowerMetaTask',
      {
        group: 1,
        icon: 'interaction',
        price: 2,
        eventLevel: 'makeover1Level',
        actionId: 'makeover1TakeShower',
      },
      gift('energy-3'),
      gift('ruby-1'),
    ),
    2: work(
      'applyFacialMaskMetaTask',
      {
        group: 2,
        icon: 'interaction',
        price: 3,
        eventLevel: 'makeover1Level',
        actionId: 'makeover1ApplyMask',
      },
      gift('booster-alarm-3'),
      gift('ruby-1'),
    ),
    3: work(
      'washOffFacialMaskMetaTask',
      {
        group: 3,
        icon: 'interaction',
        price: 4,
        eventLevel: 'makeover1Level',
        actionId: 'makeover1WashOffMask',
      },
      gift('improved-choice-item-box-1'),
    ),
    4: furnish(
      'chooseUnderwearMetaTask',
      { group: 4, icon: 'interaction', kind: 'underwear', price: 5, eventLevel: 'makeover1Level' },
      gift('money-case-1'),
      gift('card-set-3'),
    ),
    5: furnish(
      'putOnMakeupMetaTask',
      { group: 5, icon: 'interaction', kind: 'makeup', price: 6, eventLevel: 'makeover1Level' },
      gift('ruby-2'),
      gift('improved-choice-item-box-1'),
    ),
    6: furnish(
      'chooseHairstyleMetaTask',
      { group: 6, icon: 'interaction', kind: 'hairstyle', price: 7, eventLevel: 'makeover1Level' },
      gift('ruby-3'),
      gift('energy-bar-1'),
    ),
    7: furnish(
      'chooseEarringsMetaTasks',
      { group: 7, icon: 'interaction', kind: 'earrings', price: 8, eventLevel: 'makeover1Level' },
      gift('choice-item-box-1'),
      gift('money-case-1'),
    ),
    8: work(
      'applyPerfumeMetaTask',
      {
        group: 8,
        icon: 'interaction',
        price: 9,
        eventLevel: 'makeover1Level',
        actionId: 'makeover1ApplyPerfume',
      },
      gift('ruby-5'),
      gift('card-set-4'),
    ),
    9: work(
      'orderStuffMetaTask',
      { group: 9, icon: 'interaction', price: 10, eventLevel: 'makeover1Level' },
      gift('chest-1'),
      gift('designer-pack'),
    ),
  },
  openNewRoomTask: null,
};
