import type { EventName } from '#scripts/configs/event-games/EventNames';
import type { TuneName } from '../general/sounds';
import type { DecoratedRoom } from '../roomTasksMetaConfigs/roomTaskLists';
import type { MergeGameKey } from './roomRecord';
import type { HouseKey } from './rooms';

export interface EventRoom {
  house: HouseKey;
  /** The order list of the board while the player is here. */
  orders: string;
  board?: MergeGameKey;
  music?: TuneName;
  /** An event whose window lists the rewards of the room's tasks. */
  rewardsOf?: EventName;
  /** The room whose prefab and furniture this one shows. */
  looksLike?: DecoratedRoom;
}

/** Rooms that open and close with a timed event, outside the story. */
export const eventRooms: Partial<Record<DecoratedRoom, EventRoom>> = {
  officeParty: { house: 'office', orders: 'officeParty' },
  officePartyNew: { house: 'office', orders: 'officeParty', looksLike: 'officeParty' },
  gardenParty: { house: 'richlady', orders: 'gardenParty' },
  frontYardHalloween: { house: 'office', orders: 'frontYardHalloween', music: 'musicHalloween' },
  chilloutXmas: { house: 'office', orders: 'officeChillout', music: 'musicXmas', rewardsOf: 'xmas' },
  christmasCourtyard: {
    house: 'courtyard',
    orders: 'christmasCourtyard',
    board: 'newYear',
    music: 'musicXmas',
  },
  makeoverRoom1: makeover('makeover1'),
  makeoverRoom2: makeover('makeover2'),
  makeoverRoom3: makeover('makeover3'),
  makeoverRudurRoom1: makeover('makeoverRudur1'),
  makeoverRudurRoom2: makeover('makeoverRudur2'),
  makeoverRudurRoom3: makeover('makeoverRudur3'),
};

function makeover(rewardsOf: EventName): EventRoom {
  return { house: 'makeover', orders: 'officeStudio', music: 'musicMakeover', rewardsOf };
}
