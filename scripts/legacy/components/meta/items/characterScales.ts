import { config } from '#scripts/configs/config';
import type { rooms } from '#scripts/configs/meta/rooms';
import type { SpecialItemName } from '#scripts/configs/meta/specialItems';

interface RoomScale {
  everybody: number;
  /** Who is drawn larger or smaller than the others. */
  except?: Partial<Record<SpecialItemName, number>>;
}

const scales: Partial<Record<keyof typeof rooms, number | RoomScale>> = {
  officeFrontYard: { everybody: 1.05, except: { Character_Doravi: 1.25 } },
  officeStudio: 1.15,
  chilloutXmas: 1.15,
  officeChillout: 1.08,
  artistGarden: 1.08,
  richladyGarden: 1.25,
  gardenParty: 1.25,
  richladyBathroom: 1.2,
  artistGirlroom: 1.6,
  richladyKitchen: 1.6,
  sheikhGarden: 1.17,
  artistGarret: 1.19,
  officeParty: 1.21,
  officePartyNew: 1.21,
  officeTrophy: 0.8,
  chengTrophyRoom: 0.8,
  surferIsland: 0.9,
  captainCabin: 1.09,
  chengPenthouse: 1.09,
  desertHouse: { everybody: 0.9, except: { Character_Hakim: 0.97, Character_Sheikh: 0.97 } },
  chengFamilyhouse: { everybody: 0.9, except: { Character_Grannie: 0.75 } },
  rudurCafe: 1.5,
  chaletInside: 1.5,
  surferTerrace: { everybody: 0.55, except: { Character_Kiana: 0.6, Character_Surfer: 0.6 } },
  frontYardHalloween: 1.3,
  surferWedding: 1.3,
  chaletOutside: { everybody: 1.5, except: { Character_Doravi: 1.4 } },
  castleCourtyard: 1.75,
  // The middle of the sizes in which their stories place people.
  castleHall: 1.35,
  margoBedroom: 1.6,
  castleBathroom: 2.1,
  castleGreenhouse: 1.75,
  castleKitchen: 1.6,
  farmYard: 1.1,
  farmDoraviRoom: 1.7,
  farmCompetition: 1.55,
  rudurGallery: 1.1,
  motorHome: 1.5,
  oldZoo: 1.15,
  junkyard: 1.1,
  ravaduTrophyRoom: 1.6,
  rudurStudio: 1.5,
  brooksGarden: 1.7,
  brooksStudio: 1.35,
  amusementPark: 1.8,
  oldTheatre: 0.95,
  williamKitchen: 1.8,
  williamCafe: 1.15,
  kindergarten: 1.65,
  detectiveRoom: 1.7,
  recordingStudio: 1.7,
  museum: 1.3,
  catCafe: 1.15,
  emberShop: 1.9,
  robinRoom: 2.6,
  makeupRoom: 1.7,
  musicBar: 1.75,
  observatory: 1.9,
  hotelLobby: 1.95,
  hotelRoom: 2.1,
  bookClub: 2.1,
  genderParty: 1.9,
  grannieGarden: 2.1,
  fitnessRoom: 1.95,
  magicSalon: 2.15,
  arabBazaar: 2,
  babiesRoom: 2.2,
  christmasCourtyard: 1.05,
};

/** How large a character is drawn in a room. */
export function characterScale(roomId: number, itemId: number): number {
  const scale = scales[String(config.meta.rooms[roomId]) as keyof typeof rooms] ?? 1;
  if (typeof scale === 'number') return scale;
  return scale.except?.[String(config.meta.items[itemId]) as SpecialItemName] ?? scale.everybody;
}
