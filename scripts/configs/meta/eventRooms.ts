import type { EventName } from '../event-games/EventNames';
import type { DecoratedRoom } from '../roomTasksMetaConfigs/roomTaskLists';
import type { MergeGameKey } from './roomRecord';
import type { HouseKey } from './rooms';
import type { StoryRoom } from './storyRooms';

export interface EventRoom {
  house: HouseKey;
  /** The order list. No effect on the main board, where the last open room of the story decides. */
  orders: DecoratedRoom;
  /** The main board if left out. */
  board?: MergeGameKey;
  /** An event whose window lists the rewards of the room's tasks. */
  rewardsOf?: EventName;
  /** The room whose prefab and furniture this one shows. */
  looksLike?: DecoratedRoom;
}

/** Every decorated room except the trophy room belongs either to a chapter of the story or to this table. */
type RoomOfEvent = Exclude<DecoratedRoom, StoryRoom | 'officeTrophy'>;

/** Rooms that open and close with a timed event, outside the story. */
export const eventRooms: Record<RoomOfEvent, EventRoom> & Partial<Record<DecoratedRoom, EventRoom>> = {
  officeParty: { house: 'office', orders: 'officeParty' },
  officePartyNew: {
    house: 'office',
    orders: 'officeParty',
    rewardsOf: 'officePartyNew',
    looksLike: 'officeParty',
  },
  gardenParty: { house: 'richlady', orders: 'gardenParty', rewardsOf: 'gardenParty' },
  frontYardHalloween: { house: 'office', orders: 'frontYardHalloween' },
  chilloutXmas: { house: 'office', orders: 'officeChillout', rewardsOf: 'xmas' },
  christmasCourtyard: { house: 'courtyard', orders: 'christmasCourtyard', board: 'newYear' },
  makeoverRoom1: makeover('makeover1'),
  makeoverRoom2: makeover('makeover2'),
  makeoverRoom3: makeover('makeover3'),
  makeoverRudurRoom1: makeover('makeoverRudur1'),
  makeoverRudurRoom2: makeover('makeoverRudur2'),
  makeoverRudurRoom3: makeover('makeoverRudur3'),
};

function makeover(rewardsOf: EventName): EventRoom {
  return { house: 'makeover', orders: 'officeStudio', rewardsOf };
}
