import { type RoomKey, rooms } from './rooms';

/** Rooms of events are never leafed through. */
const WITHOUT_PREVIEW: readonly RoomKey[] = [
  ...(['richladyBedroom', 'officeParty', 'officePartyNew', 'gardenParty'] as const),
  ...(['frontYardHalloween', 'chilloutXmas'] as const),
  ...(['makeoverRoom1', 'makeoverRoom2', 'makeoverRoom3'] as const),
  ...(['makeoverRudurRoom1', 'makeoverRudurRoom2', 'makeoverRudurRoom3'] as const),
];

/** Folders that don't bear their room's name. */
const named: Partial<Record<RoomKey, string>> = {
  christmasCourtyard: 'christmasCourtyard',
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

const folderOf = (room: RoomKey): string =>
  named[room] ?? room.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

const shown = (Object.keys(rooms) as RoomKey[]).filter((room) => !WITHOUT_PREVIEW.includes(room));

/** What the small picture of each room is called, by room id. */
export const roomPreviews: Readonly<Record<number, string>> = Object.fromEntries(
  shown.map((room) => [rooms[room], folderOf(room)]),
);
