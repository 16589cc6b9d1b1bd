import { EventIds } from '#scripts/meta/modules/events/EventIds';
import { type EventName, EventNames } from '#scripts/meta/modules/events/EventNames';
import { type ResourceId, type ResourceName, resourcesEnum } from '../general/resourcesEnum';
import { type RoomKey, rooms } from '../meta/rooms';
import { twoWay } from '../twoWay';

export interface EventGameRecord {
  /** What holds the event's level and the points of the current run. */
  levelResourceType?: ResourceId;
  pointsResourceType?: ResourceId;
  /** The event's own room. */
  relatedRoomConfigId?: number;
}

type WithPoints<Name> = Name extends `${infer Event}Level`
  ? `${Event}Point` extends ResourceName
    ? Event
    : never
  : never;

/** The pair of resources of that name, and the room where the event takes place. */
const climb = (event: WithPoints<ResourceName>, room?: RoomKey): EventGameRecord => ({
  levelResourceType: resourcesEnum[`${event}Level`],
  pointsResourceType: resourcesEnum[`${event}Point`],
  ...(room && { relatedRoomConfigId: rooms[room] }),
});

const levels = (resource: ResourceName): EventGameRecord => ({ levelResourceType: resourcesEnum[resource] });
const points = (resource: ResourceName): EventGameRecord => ({ pointsResourceType: resourcesEnum[resource] });

export const EventConfig: Partial<Record<EventName, EventGameRecord>> = {
  [EventNames.TROPHY_ROOM]: { relatedRoomConfigId: rooms.officeTrophy },
  [EventNames.OFFICE_PARTY]: climb('officeParty', 'officeParty'),
  [EventNames.OFFICE_PARTY_NEW]: climb('officePartyNew', 'officePartyNew'),
  [EventNames.GARDEN_PARTY]: climb('gardenParty', 'gardenParty'),
  [EventNames.HALLOWEEN]: climb('halloween', 'frontYardHalloween'),
  [EventNames.XMAS]: climb('xmas', 'chilloutXmas'),
  [EventNames.NEW_YEAR]: climb('newYear', 'christmasCourtyard'),
  [EventNames.NEW_YEAR_OFFER]: { relatedRoomConfigId: rooms.christmasCourtyard },
  [EventNames.SWIM_DAY]: climb('swimDay'),
  [EventNames.LONG_ORDER]: { relatedRoomConfigId: rooms.officeStudio },

  [EventNames.ART_GALLERY]: points('artGalleryPoint'),
  [EventNames.ART_GALLERY_2025]: points('artGallery2025Point'),
  [EventNames.PHOTO_GALLERY]: points('photoGalleryPoint'),

  [EventNames.SPRING_BATTLE_PASS]: climb('springPass'),
  [EventNames.SUMMER_BATTLE_PASS]: climb('summerPass'),
  [EventNames.AUTUMN_BATTLE_PASS]: climb('autumnPass'),
  [EventNames.WINTER_BATTLE_PASS]: climb('winterPass'),
  [EventNames.MID_SEASON_BATTLE_PASS]: climb('midSeasonPass'),

  [EventNames.MAKEOVER_1]: climb('makeover1', 'makeoverRoom1'),
  [EventNames.MAKEOVER_2_ANNOUNCEMENT]: levels('makeover2AnnouncementLevel'),
  [EventNames.MAKEOVER_2]: climb('makeover2', 'makeoverRoom2'),
  [EventNames.MAKEOVER_3_ANNOUNCEMENT]: levels('makeover3AnnouncementLevel'),
  [EventNames.MAKEOVER_3]: climb('makeover3', 'makeoverRoom3'),
  [EventNames.MAKEOVER_RUDUR_1]: climb('makeoverRudur1', 'makeoverRudurRoom1'),
  [EventNames.MAKEOVER_RUDUR_2_ANNOUNCEMENT]: levels('makeoverRudur2AnnouncementLevel'),
  [EventNames.MAKEOVER_RUDUR_2]: climb('makeoverRudur2', 'makeoverRudurRoom2'),
  [EventNames.MAKEOVER_RUDUR_3_ANNOUNCEMENT]: levels('makeoverRudur3AnnouncementLevel'),
  [EventNames.MAKEOVER_RUDUR_3]: climb('makeoverRudur3', 'makeoverRudurRoom3'),
};

/** Event numbers, also from number to name. */
export const EventEnums = twoWay(EventIds);
