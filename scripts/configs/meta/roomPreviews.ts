import { type RoomKey, rooms } from './rooms';

/** Names that can't be made from the key of the room. */
const named: Partial<Record<RoomKey, string>> = {
  christmasCourtyard: 'christmasCourtyard',
  // It looks like `officeParty`.
  officePartyNew: 'office-party',
  officeFrontYard: 'studio-front-yard',
  officeStudio: 'studio-office',
  richladyGarden: 'rich-lady-garden',
  officeChillout: 'studio-chill',
  richladyBathroom: 'rich-lady-bathroom',
  richladyKitchen: 'rich-lady-kitchen',
  sheikhGarden: 'sheikh-yard',
  treehouse: 'surfer-island-treehouse',
  desertHouse: 'desert',
  chengFamilyhouse: 'cheng-family-house',
  rudurCafe: 'cheng-rudur-cafe',
  farmCompetition: 'farm-competition-room',
  oldZoo: 'zoo',
};

const pictureOf = (room: RoomKey): string =>
  named[room] ?? room.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/** `richladyBedroom` has never been furnished. */
const shown = (Object.keys(rooms) as RoomKey[]).filter((room) => room !== 'richladyBedroom');

/** Names of the rooms' small pictures, by room id. */
export const roomPreviews: Readonly<Record<number, string>> = Object.fromEntries(
  shown.map((room) => [rooms[room], pictureOf(room)]),
);
