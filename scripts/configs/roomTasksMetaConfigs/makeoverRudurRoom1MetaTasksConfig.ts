import type { RoomTasks } from '../meta/roomRecord';
import { furnish, gift, work } from './taskRows';

// In the action ids, `makeover2` is Rudur's makeover, not the second room of the other one.
export const makeoverRudurRoom1MetaTasksConfig: RoomTasks = {
  tasks: {
    1: work(
      'removeCurlersMetaTask',
      {
        group: 1,
        icon: 'interaction',
        price: 2,
        eventLevel: 'makeoverRudur1Level',
        actionId: 'makeover2RemoveCurles',
      },
      gift('energy-bar-1'),
    ),
    2: work(
      'removeGlassesMetaTask',
      { group: 2, icon: 'interaction', price: 3, eventLevel: 'makeoverRudur1Level' },
      gift('money-case-1'),
    ),
    3: work(
      'takeShowerMetaTask',
      {
        group: 3,
        icon: 'interaction',
        price: 4,
        eventLevel: 'makeoverRudur1Level',
        actionId: 'makeover2TakeShower',
      },
      gift('energy-4'),
      gift('ruby-2'),
    ),
    4: work(
      'applyFacialMaskMetaTask',
      {
        group: 4,
        icon: 'interaction',
        price: 5,
        eventLevel: 'makeoverRudur1Level',
        actionId: 'makeover2ApplyMask',
      },
      gift('booster-alarm-4'),
      gift('card-set-2'),
    ),
    5: work(
      'washOffFacialMaskMetaTask',
      {
        group: 5,
        icon: 'interaction',
        price: 6,
        eventLevel: 'makeoverRudur1Level',
        actionId: 'makeover2WashOffMask',
      },
      gift('money-case-2'),
      gift('ruby-3'),
    ),
    6: furnish(
      'chooseUnderwearMetaTask',
      { group: 6, icon: 'interaction', kind: 'group9', price: 7, eventLevel: 'makeoverRudur1Level' },
      gift('designer-pack'),
      gift('card-set-3'),
    ),
    7: furnish(
      'putOnMakeupMetaTask',
      { group: 7, icon: 'interaction', kind: 'makeup', price: 8, eventLevel: 'makeoverRudur1Level' },
      gift('choice-item-box-1'),
    ),
    8: furnish(
      'chooseHairstyleMetaTask',
      { group: 8, icon: 'interaction', kind: 'group4', price: 9, eventLevel: 'makeoverRudur1Level' },
      gift('ruby-3'),
      gift('energy-bar-1'),
    ),
    9: furnish(
      'chooseGlassesMetaTask',
      { group: 9, icon: 'interaction', kind: 'group3', price: 10, eventLevel: 'makeoverRudur1Level' },
      gift('improved-choice-item-box-1'),
      gift('money-case-1'),
    ),
    10: work(
      'applyPerfumeMetaTask',
      {
        group: 10,
        icon: 'interaction',
        price: 11,
        eventLevel: 'makeoverRudur1Level',
        // Plays the same scene as `makeover2ApplyPerfume`.
        actionId: 'makeover1ApplyPerfume',
      },
      gift('ruby-4'),
      gift('card-set-4'),
    ),
    11: work(
      'orderStuffMetaTask',
      { group: 11, icon: 'interaction', price: 12, eventLevel: 'makeoverRudur1Level' },
      gift('booster-alarm-5'),
      gift('chest-1'),
    ),
  },
  openNewRoomTask: null,
};
