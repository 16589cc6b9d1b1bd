import type { rooms } from '#scripts/configs/meta/rooms';

/**
 * Things that come in pairs, with half of the room between them. Cards show only the left one, which takes this share
 * of the picture.
 */
export const pairs: Partial<Record<keyof typeof rooms, Readonly<Record<string, number>>>> = {
  amusementPark: { Decor4: 0.21 },
  babiesRoom: { Photos: 0.2, Ornaments: 0.13 },
  captainCabin: { Chairs: 0.22 },
  castleBathroom: { Niches: 0.17 },
  castleCourtyard: { Windows: 0.3 },
  castleKitchen: { Windows: 0.3 },
  catCafe: { Cushions: 0.21 },
  chengTrophyRoom: { Chairs: 0.27 },
  emberShop: { SinkItems: 0.28 },
  fitnessRoom: { CeilingLights: 0.2 },
  frontYardHalloween: { WindowDecor: 0.26 },
  genderParty: { Flowers: 0.23, SmokeBombs: 0.14 },
  junkyard: { Lamps: 0.16 },
  motorHome: { HangingPlants: 0.14, Wheels: 0.17, Chairs: 0.28 },
  museum: { Columns: 0.2 },
  musicBar: { WallLamps: 0.14 },
  observatory: { WallLamps: 0.13 },
  oldTheatre: { Columns: 0.13, StageScenery: 0.25, Balcony: 0.21, WallSconces: 0.11 },
  oldZoo: { Spotlights: 0.16, Bushes: 0.27 },
  recordingStudio: { Speakers: 0.16 },
  robinRoom: { WallLamps: 0.24 },
  sheikhGarden: { Windows: 0.17, Pillars: 0.1 },
  surferBedroom: { Lamps: 0.24 },
};
