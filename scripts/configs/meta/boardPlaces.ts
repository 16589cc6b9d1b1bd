import { furnishedRooms } from './furnishedRooms';
import { rooms } from './rooms';

/** What is seen behind the merge board, by the id of the room that is being decorated: the room itself, out of focus. */
export const boardPlaces: Readonly<Record<number, string>> = Object.fromEntries(
  furnishedRooms.map((room) => [rooms[room], `board-place/${room}`]),
);
