import { config } from '#scripts/configs/config';
import type { rooms } from '#scripts/configs/meta/rooms';

type RoomKey = keyof typeof rooms;

/** How much things grow from the back of a room to the front, by factor. */
const factors: Record<string, RoomKey[]> = {
  0.6: ['farmYard'],
  0.63: ['richladyBathroom'],
  0.7: ['castleKitchen', 'junkyard', 'brooksStudio'],
  0.75: ['farmDoraviRoom', 'motorHome', 'oldZoo', 'oldTheatre'],
  0.8: [
    'officeFrontYard',
    'frontYardHalloween',
    'chengPenthouse',
    'chengTrophyRoom',
    'surferBedroom',
    'chaletInside',
    'castleCourtyard',
    'castleHall',
    'ravaduTrophyRoom',
    'brooksGarden',
    'amusementPark',
  ],
  0.85: ['williamKitchen', 'catCafe'],
  0.87: ['margoBedroom'],
  0.9: ['castleGreenhouse', 'rudurGallery', 'museum'],
  0.95: ['musicBar', 'fitnessRoom'],
  0.97: ['grannieGarden'],
  1.05: ['rudurStudio', 'observatory', 'hotelLobby', 'bookClub', 'genderParty'],
  1.1: [
    'richladyGarden',
    'desertHouse',
    'surferTerrace',
    'surferWedding',
    'chaletOutside',
    'castleBathroom',
    'williamCafe',
    'recordingStudio',
    'makeupRoom',
  ],
  1.15: ['detectiveRoom', 'emberShop', 'robinRoom', 'arabBazaar'],
  1.25: ['hotelRoom'],
  1.4: ['babiesRoom'],
  1.55: ['magicSalon'],
};

const factorOf = new Map(
  Object.entries(factors).flatMap(([factor, keys]) => keys.map((key) => [key as string, Number(factor)])),
);

const flat = {
  factor: 1,
  /** Added to the size on each surface. */
  add: { top: 0, leftSide: 0, rightSide: 0, bottom: 0 },
  /** How strongly things lean towards the edges. */
  tilt: { leftSide: 1, rightSide: 1, bottom: 1 },
  /** Between these sizes the floor scales freely; beyond them less and less. */
  band: null as null | { low: number; high: number },
  /** The floor grows by the same factor for each step forward. */
  isFloorSteep: false,
};

export type RoomPerspective = typeof flat;

const special: Partial<Record<RoomKey, Partial<RoomPerspective>>> = {
  officeFrontYard: { isFloorSteep: true },
  frontYardHalloween: { isFloorSteep: true },
  officeStudio: {
    add: { ...flat.add, top: 0.2, rightSide: 0.2 },
    tilt: { leftSide: 1, rightSide: 70, bottom: 200 },
  },
  richladyBathroom: {
    add: { ...flat.add, leftSide: 0.5, rightSide: 0.5 },
    tilt: { leftSide: -2, rightSide: 2, bottom: 1 },
  },
  junkyard: { band: { low: 1, high: 1 } },
  hotelRoom: { band: { low: 0, high: 1.95 } },
};

export function perspectiveOf(roomId: number | undefined): RoomPerspective {
  const key = String(config.meta.rooms[roomId ?? -1]);
  return { ...flat, factor: factorOf.get(key) ?? 1, ...special[key as RoomKey] };
}
