import type { rooms } from '#scripts/configs/meta/rooms';

/**
 * The part of a picture that a card shows. A number is the share of the width that the left one of a pair
 * takes up; 1 shows the whole picture, however wide it is. The others are for the left end or the middle of
 * something long, and for the core of a lamp without its glow.
 */
export type Share = number | { left: number } | { middle: number } | { core: number };

/** One share for all three looks, or one for each if they differ. */
export type Sample = Share | [Share, Share, Share];

const doraviJewels: Readonly<Record<string, Sample>> = {
  Earrings: [0.104, 0.187, 0.16],
  Bracelets: [0.21, 0.205, 1],
};
const rudurJewels: Readonly<Record<string, Sample>> = {
  Earrings: [0.187, 0.16, 0.104],
  Bracelets: [0.205, 1, 0.21],
};

/**
 * Things that come in pairs, with half of the room between them: cards show only the left one. Of a row or a
 * long thing, cards show the part that identifies it. Without an entry, they show the whole picture, except
 * for very wide ones (only the left end) and floors and walls (only the middle). 1 shows all of these whole.
 */
export const cardSamples: Partial<Record<keyof typeof rooms, Readonly<Record<string, Sample>>>> = {
  amusementPark: { Decor2: 1, Decor4: [0.25, 0.21, 0.21] },
  artistGarret: { Pillows: 1 },
  artistGirlroom: { Chandelier: { core: 0.6 } },
  babiesRoom: {
    Photos: 0.2,
    Ornaments: [0.2, 0.16, 0.2],
    Garland: 0.4,
    ShelfItems: 0.18,
    Carpet: { middle: 0.6 },
  },
  bookClub: { Ornaments: 0.18 },
  brooksGarden: { Shrubs: 0.31, Flowers: 0.41 },
  captainCabin: { Chairs: 0.22, Curtains: 0.36, Railing: { left: 0.2 }, PodiumDecor: { middle: 0.24 } },
  castleBathroom: { Niches: 0.17, Candles: 0.35 },
  castleCourtyard: { Windows: 0.3, Lanterns: 0.212 },
  castleGreenhouse: { Vines: 0.222, Stones: [0.33, 0.36, 0.33] },
  castleHall: { Curtains: 0.2, SofaPillows: [0.307, 0.332, 0.39] },
  castleKitchen: { Windows: 0.3, Decor: { middle: 0.4 }, Lamps2: 0.3 },
  catCafe: { Cushions: 0.21 },
  chaletOutside: { Railing: 0.37 },
  chengFamilyhouse: { Chairs: [0.269, 0.373, 0.261], Lanterns2: [0.403, 0.403, 0.065] },
  chengTrophyRoom: { Chairs: 0.27 },
  chilloutXmas: { Lamps: 0.13 },
  christmasCourtyard: { CastlePart1: 1 },
  desertHouse: { Goods: 1, Floor: { middle: 0.35 }, Awning2: { middle: 0.5 } },
  emberShop: { SinkItems: 0.28 },
  farmCompetition: { Floor: 1 },
  fitnessRoom: { CeilingLights: 0.2 },
  frontYardHalloween: { WindowDecor: 0.26, Fence: { left: 0.36 } },
  gardenParty: { DiscoBall: { core: 0.7 }, WallLamp: [0.172, 0.196, 0.152] },
  genderParty: { Flowers: 0.23, SmokeBombs: 0.14, Floor: [0.308, { left: 0.2 }, { left: 0.2 }] },
  grannieGarden: { Roof: { left: 0.5 }, RoofBeams: { left: 0.35 }, Terrace: 1 },
  hotelLobby: { WindowDecor: { left: 0.4 } },
  hotelRoom: { Floor2: 1 },
  junkyard: { Lamps: 0.16, Trees: 0.15, Roof: { left: 0.5 } },
  makeoverRoom1: doraviJewels,
  makeoverRoom2: doraviJewels,
  makeoverRoom3: doraviJewels,
  makeoverRudurRoom1: rudurJewels,
  makeoverRudurRoom2: rudurJewels,
  makeoverRudurRoom3: rudurJewels,
  motorHome: {
    HangingPlants: 0.14,
    Wheels: 0.17,
    Chairs: 0.28,
    Curtains: { left: 0.43 },
    Windows: 0.41,
    SofaPillows: [0.2, 0.24, 0.23],
    Surfboard: 1,
    CurtainRods: { left: 0.45 },
  },
  museum: { Columns: 0.2, Runner: 1 },
  musicBar: { WallLamps: 0.14, Spotlights: { middle: 0.2 } },
  observatory: { WallLamps: 0.13, DomeRoof: { middle: 0.4 } },
  officeParty: { DiscoBall: { core: 0.7 } },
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
  ravaduTrophyRoom: { Decor: [0.36, 0.3, 0.45], FireplaceMantel: 1 },
  recordingStudio: { Speakers: 0.16 },
  robinRoom: { WallLamps: 0.24 },
  rudurGallery: { Fence: { left: 0.15 } },
  rudurStudio: { Bedding: { left: 0.6 } },
  sheikhGarden: { Windows: 0.23, Pillars: 0.1 },
  surferBedroom: { Lamps: 0.27, Terrace: 1 },
  surferIsland: { Fence: 0.33, Armchairs: 0.25 },
  surferTerrace: { DeckChairs2: 0.4, Platform: 1 },
  surferWedding: { Pillows: 0.43, Platform: 1 },
  williamCafe: { Cushions: [1, 0.388, 1] },
};
