import { type RoomKey, rooms } from './rooms';

/** The rooms that have a content to show. The story goes no further than these, whatever its tables plan. */
export const furnishedRooms = [
  'officeFrontYard',
  'officeStudio',
  'richladyGarden',
  'officeChillout',
  'richladyBathroom',
  'artistGarden',
  'artistGirlroom',
  'richladyKitchen',
  'sheikhGarden',
  'sheikhRoom',
  'artistGarret',
  'captainJetty',
  'surferIsland',
  'captainCabin',
  'treehouse',
  'desertHouse',
  'chengPenthouse',
  'chengFamilyhouse',
  'chengTrophyRoom',
  'rudurCafe',
  'surferBedroom',
  'surferTerrace',
  'surferWedding',
  'chaletOutside',
  'chaletInside',
  'castleCourtyard',
  'castleHall',
  'margoBedroom',
  'castleBathroom',
  'castleGreenhouse',
  'castleKitchen',
  'oldZoo',
  'junkyard',
  'ravaduTrophyRoom',
  'williamKitchen',
  'williamCafe',
  'kindergarten',
  'detectiveRoom',
  'recordingStudio',
  'museum',
  'catCafe',
  'frontYardHalloween',
  'officeTrophy',
] as const satisfies readonly RoomKey[];

export type FurnishedRoom = (typeof furnishedRooms)[number];

const ids = new Set<number>(furnishedRooms.map((key) => rooms[key]));

export const isFurnished = (roomId: number | undefined): boolean => roomId !== undefined && ids.has(roomId);
