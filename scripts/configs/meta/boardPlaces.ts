import { eventRooms } from './eventRooms';
import { profiledRooms } from './roomProfiles';
import { rooms } from './rooms';

/** What is seen behind the merge board: the room that is being decorated, out of focus. Keyed by room id. */
export const boardPlaces: Readonly<Record<number, string>> = Object.fromEntries(
  profiledRooms.map((room) => [rooms[room], `board-place/${eventRooms[room]?.looksLike ?? room}`]),
);
