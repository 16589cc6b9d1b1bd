import { rooms } from '../meta/rooms';
import { chapters } from '../meta/storyRooms';

/** Packs that keep the former names of their rooms, as saved games contain them. */
const OLD_NAMES: Partial<Record<keyof typeof rooms, string>> = {
  officeChillout: 'studiochill',
  richladyBathroom: 'richladybath',
  treehouse: 'surfertreehouse',
  desertHouse: 'hakimdeserthouse',
};
const FIRST_ROOMS = ['officeFrontYard', 'officeStudio'];

/** Maps the ids of story rooms to their packs. The first two rooms have none. */
export const roomPacks: Readonly<Record<number, { offer: string }>> = Object.fromEntries(
  chapters
    .flatMap((chapter) => Object.keys(chapter) as (keyof typeof rooms)[])
    .filter((room) => !FIRST_ROOMS.includes(room))
    .map((room) => [rooms[room], { offer: `${OLD_NAMES[room] ?? room.toLowerCase()}roompack1` }]),
);
