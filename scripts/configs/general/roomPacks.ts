import { rooms } from '../meta/rooms';
import { chapters } from '../meta/storyRooms';

/** Packs that were named before their rooms got their present names. They stand in saved games. */
const OLD_NAMES: Partial<Record<keyof typeof rooms, string>> = {
  officeChillout: 'studiochill',
  richladyBathroom: 'richladybath',
  treehouse: 'surfertreehouse',
  desertHouse: 'hakimdeserthouse',
};
const FIRST_ROOMS = ['officeFrontYard', 'officeStudio'];

/** Rooms of the story that have a pack: room number to offer. The first two are for looking around. */
export const roomPacks: Readonly<Record<number, { offer: string }>> = Object.fromEntries(
  chapters
    .flatMap((chapter) => Object.keys(chapter) as (keyof typeof rooms)[])
    .filter((room) => !FIRST_ROOMS.includes(room))
    .map((room) => [rooms[room], { offer: `${OLD_NAMES[room] ?? room.toLowerCase()}roompack1` }]),
);
