import type { EventName } from '#scripts/configs/event-games/EventNames';

/** They order only for events, and appear on no card on any other day. */
export const eventGuests = ['Ravadu', 'Annette', 'Emily', 'Surfer'] as const;

/**
 * What they wear for events that orders bring something for. The card albums are missing, and so is the cash
 * dash: its points come with every order, every week, and no card shows them.
 */
export const guestCostumes = {
  officeParty: 'party',
  officePartyNew: 'party',
  gardenParty: 'flowers',
  swimDay: 'swimming',
  boardGame: 'dice',
  springBoardGame: 'dice',
  summerBoardGame: 'dice',
  autumnBoardGame: 'dice',
  winterBoardGame: 'dice',
  artGallery: 'artist',
  artGallery2025: 'artist',
  photoGallery: 'artist',
  championship: 'sport',
  halloween: 'witch',
  xmas: 'santa',
} as const satisfies Partial<Record<EventName, string>>;

/** `tools/art/people/guests.ts` draws them. */
export type GuestCostume = (typeof guestCostumes)[keyof typeof guestCostumes];
