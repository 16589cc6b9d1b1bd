import type { rooms } from '#scripts/configs/meta/rooms';

/**
 * The share of a picture that a card shows: of a pair the left one, of something long its left end or its middle, of
 * a lamp what its glow surrounds.
 */
export type Sample = number | { left: number } | { middle: number } | { core: number };

/**
 * Things that come in pairs, with half of the room between them: cards show only the left one. Of a row or a long thing
 * they show the part that tells what it is.
 */
export const cardSamples: Partial<Record<keyof typeof rooms, Readonly<Record<string, Sample>>>> = {
  amusementPark: { Decor4: 0.21 },
  artistGirlroom: { Chandelier: { core: 0.6 } },
  babiesRoom: { Photos: 0.2, Ornaments: 0.13, Garland: 0.4, ShelfItems: 0.18, Carpet: { middle: 0.6 } },
  brooksGarden: { Shrubs: 0.31, Flowers: 0.41 },
  captainCabin: { Chairs: 0.22, Railing: { left: 0.2 }, PodiumDecor: { middle: 0.24 } },
  castleBathroom: { Niches: 0.17, Candles: 0.35 },
  castleCourtyard: { Windows: 0.3 },
  castleHall: { Curtains: 0.2 },
  castleKitchen: { Windows: 0.3 },
  catCafe: { Cushions: 0.21 },
  chaletOutside: { Railing: 0.37 },
  chengTrophyRoom: { Chairs: 0.27 },
  desertHouse: { Floor: { middle: 0.35 }, Awning2: { middle: 0.5 } },
  emberShop: { SinkItems: 0.28 },
  farmCompetition: { Floor: 1 },
  fitnessRoom: { CeilingLights: 0.2 },
  frontYardHalloween: { WindowDecor: 0.26, Fence: { left: 0.36 } },
  genderParty: { Flowers: 0.23, SmokeBombs: 0.14 },
  grannieGarden: { Roof: { left: 0.5 }, RoofBeams: { left: 0.35 }, Terrace: 1 },
  hotelRoom: { Floor2: 1 },
  junkyard: { Lamps: 0.16, Trees: 0.15, Roof: { left: 0.5 } },
  motorHome: {
    HangingPlants: 0.14,
    Wheels: 0.17,
    Chairs: 0.28,
    Curtains: { left: 0.43 },
    Windows: 0.41,
    SofaPillows: { left: 0.2 },
    Surfboard: 1,
    CurtainRods: { left: 0.45 },
  },
  museum: { Columns: 0.2, Runner: 1 },
  musicBar: { WallLamps: 0.14, Spotlights: { middle: 0.2 } },
  observatory: { WallLamps: 0.13, DomeRoof: { middle: 0.4 } },
  oldTheatre: {
    Columns: 0.13,
    StageScenery: 0.25,
    Balcony: 0.21,
    WallSconces: 0.11,
    Armchairs: { left: 0.17 },
    Seats: 0.13,
    Floor: { middle: 0.16 },
  },
  oldZoo: { Spotlights: 0.16, Bushes: 0.27 },
  ravaduTrophyRoom: { Decor: { left: 0.37 } },
  recordingStudio: { Speakers: 0.16 },
  robinRoom: { WallLamps: 0.24 },
  rudurStudio: { Bedding: { left: 0.6 } },
  sheikhGarden: { Windows: 0.23, Pillars: 0.1 },
  surferBedroom: { Lamps: 0.24 },
  surferIsland: { Fence: 0.33, Armchairs: 0.25 },
  surferTerrace: { DeckChairs2: 0.4, Platform: 1 },
  surferWedding: { Pillows: 0.43, Platform: 1 },
};
