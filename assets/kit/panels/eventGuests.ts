import type { EventName } from '#scripts/configs/event-games/EventNames';

/** Customers who come only during an event, with orders that bring something for it. */
export const eventGuests = ['Ravadu', 'Annette', 'Emily', 'Surfer'] as const;

/**
 * What the guests wear, by event. Card albums have no guests, and neither has the cash dash, as its points
 * come with every order.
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
