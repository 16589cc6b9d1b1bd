import { globals } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { DecoratedRoom } from '#scripts/configs/roomTasksMetaConfigs/roomTaskLists';
import { amusementPark } from './rooms/amusementPark';
import { arabBazaar } from './rooms/arabBazaar';
import { artistGarden } from './rooms/artistGarden';
import { artistGarret } from './rooms/artistGarret';
import { artistGirlroom } from './rooms/artistGirlroom';
import { babiesRoom } from './rooms/babiesRoom';
import { bookClub } from './rooms/bookClub';
import { brooksGarden } from './rooms/brooksGarden';
import { brooksStudio } from './rooms/brooksStudio';
import { captainCabin } from './rooms/captainCabin';
import { captainJetty } from './rooms/captainJetty';
import { castleBathroom } from './rooms/castleBathroom';
import { castleCourtyard } from './rooms/castleCourtyard';
import { castleGreenhouse } from './rooms/castleGreenhouse';
import { castleHall } from './rooms/castleHall';
import { castleKitchen } from './rooms/castleKitchen';
import { catCafe } from './rooms/catCafe';
import { chaletInside } from './rooms/chaletInside';
import { chaletOutside } from './rooms/chaletOutside';
import { chengFamilyhouse } from './rooms/chengFamilyhouse';
import { chengPenthouse } from './rooms/chengPenthouse';
import { chengTrophyRoom } from './rooms/chengTrophyRoom';
import { chilloutXmas } from './rooms/chilloutXmas';
import { christmasCourtyard } from './rooms/christmasCourtyard';
import { desertHouse } from './rooms/desertHouse';
import { detectiveRoom } from './rooms/detectiveRoom';
import { emberShop } from './rooms/emberShop';
import { farmCompetition } from './rooms/farmCompetition';
import { farmDoraviRoom } from './rooms/farmDoraviRoom';
import { farmYard } from './rooms/farmYard';
import { fitnessRoom } from './rooms/fitnessRoom';
import { frontYardHalloween } from './rooms/frontYardHalloween';
import { gardenParty } from './rooms/gardenParty';
import { genderParty } from './rooms/genderParty';
import { grannieGarden } from './rooms/grannieGarden';
import { hotelLobby } from './rooms/hotelLobby';
import { hotelRoom } from './rooms/hotelRoom';
import { junkyard } from './rooms/junkyard';
import { kindergarten } from './rooms/kindergarten';
import { magicSalon } from './rooms/magicSalon';
import { makeoverRoom1 } from './rooms/makeoverRoom1';
import { makeoverRoom2 } from './rooms/makeoverRoom2';
import { makeoverRoom3 } from './rooms/makeoverRoom3';
import { makeoverRudurRoom1 } from './rooms/makeoverRudurRoom1';
import { makeoverRudurRoom2 } from './rooms/makeoverRudurRoom2';
import { makeoverRudurRoom3 } from './rooms/makeoverRudurRoom3';
import { makeupRoom } from './rooms/makeupRoom';
import { margoBedroom } from './rooms/margoBedroom';
import { motorHome } from './rooms/motorHome';
import { museum } from './rooms/museum';
import { musicBar } from './rooms/musicBar';
import { observatory } from './rooms/observatory';
import { officeChillout } from './rooms/officeChillout';
import { officeFrontYard } from './rooms/officeFrontYard';
import { officeParty } from './rooms/officeParty';
import { officeStudio } from './rooms/officeStudio';
import { officeTrophy } from './rooms/officeTrophy';
import { oldTheatre } from './rooms/oldTheatre';
import { oldZoo } from './rooms/oldZoo';
import { ravaduTrophyRoom } from './rooms/ravaduTrophyRoom';
import { recordingStudio } from './rooms/recordingStudio';
import { richladyBathroom } from './rooms/richladyBathroom';
import { richladyGarden } from './rooms/richladyGarden';
import { richladyKitchen } from './rooms/richladyKitchen';
import { robinRoom } from './rooms/robinRoom';
import { rudurCafe } from './rooms/rudurCafe';
import { rudurGallery } from './rooms/rudurGallery';
import { rudurStudio } from './rooms/rudurStudio';
import { sheikhGarden } from './rooms/sheikhGarden';
import { sheikhRoom } from './rooms/sheikhRoom';
import { surferBedroom } from './rooms/surferBedroom';
import { surferIsland } from './rooms/surferIsland';
import { surferTerrace } from './rooms/surferTerrace';
import { surferWedding } from './rooms/surferWedding';
import { treehouse } from './rooms/treehouse';
import { williamCafe } from './rooms/williamCafe';
import { williamKitchen } from './rooms/williamKitchen';
import type { Story } from './Story';

export const stories: Readonly<Record<DecoratedRoom, Story>> = {
  officeFrontYard,
  officeStudio,
  richladyGarden,
  officeChillout,
  richladyBathroom,
  artistGarden,
  artistGirlroom,
  richladyKitchen,
  sheikhGarden,
  sheikhRoom,
  artistGarret,
  officeParty,
  gardenParty,
  officeTrophy,
  surferIsland,
  captainCabin,
  treehouse,
  christmasCourtyard,
  desertHouse,
  chengPenthouse,
  makeoverRoom1,
  makeoverRoom2,
  makeoverRoom3,
  makeoverRudurRoom1,
  makeoverRudurRoom2,
  makeoverRudurRoom3,
  chengFamilyhouse,
  chengTrophyRoom,
  rudurCafe,
  surferBedroom,
  surferTerrace,
  chaletOutside,
  surferWedding,
  chaletInside,
  castleCourtyard,
  castleHall,
  margoBedroom,
  castleBathroom,
  castleGreenhouse,
  castleKitchen,
  farmYard,
  farmCompetition,
  farmDoraviRoom,
  rudurGallery,
  motorHome,
  oldZoo,
  // The party is held again in a later event.
  officePartyNew: officeParty,
  captainJetty,
  frontYardHalloween,
  chilloutXmas,
  junkyard,
  ravaduTrophyRoom,
  rudurStudio,
  brooksGarden,
  brooksStudio,
  amusementPark,
  oldTheatre,
  williamKitchen,
  williamCafe,
  kindergarten,
  detectiveRoom,
  recordingStudio,
  museum,
  catCafe,
  emberShop,
  robinRoom,
  makeupRoom,
  musicBar,
  observatory,
  hotelLobby,
  hotelRoom,
  bookClub,
  genderParty,
  grannieGarden,
  fitnessRoom,
  magicSalon,
  arabBazaar,
  babiesRoom,
};

/** Returns the story of the room that the player is in. */
export const currentStory = (): Story | undefined =>
  stories[String(config.meta.rooms[globals.currentRoom?.configId ?? -1]) as DecoratedRoom];
