import type { RoomTasks } from '../meta/roomRecord';
import type { RoomKey } from '../meta/rooms';
import { amusementParkMetaTasksConfig } from './amusementParkMetaTasksConfig';
import { arabBazaarMetaTasksConfig } from './arabBazaarMetaTasksConfig';
import { artistGardenMetaTasksConfig } from './artistGardenMetaTasksConfig';
import { artistGarretMetaTasksConfig } from './artistGarretMetaTasksConfig';
import { artistGirlroomMetaTasksConfig } from './artistGirlroomMetaTasksConfig';
import { babiesRoomMetaTasksConfig } from './babiesRoomMetaTasksConfig';
import { bookClubMetaTasksConfig } from './bookClubMetaTasksConfig';
import { brooksGardenMetaTasksConfig } from './brooksGardenMetaTasksConfig';
import { brooksStudioMetaTasksConfig } from './brooksStudioMetaTasksConfig';
import { captainCabinMetaTasksConfig } from './captainCabinMetaTasksConfig';
import { captainJettyMetaTasksConfig } from './captainJettyMetaTasksConfig';
import { castleBathroomMetaTasksConfig } from './castleBathroomMetaTasksConfig';
import { castleCourtyardMetaTasksConfig } from './castleCourtyardMetaTasksConfig';
import { castleGreenhouseMetaTasksConfig } from './castleGreenhouseMetaTasksConfig';
import { castleHallMetaTasksConfig } from './castleHallMetaTasksConfig';
import { castleKitchenMetaTasksConfig } from './castleKitchenMetaTasksConfig';
import { catCafeMetaTasksConfig } from './catCafeMetaTasksConfig';
import { chaletInsideMetaTasksConfig } from './chaletInsideMetaTasksConfig';
import { chaletOutsideMetaTasksConfig } from './chaletOutsideMetaTasksConfig';
import { chengFamilyhouseMetaTasksConfig } from './chengFamilyhouseMetaTasksConfig';
import { chengPenthouseMetaTasksConfig } from './chengPenthouseMetaTasksConfig';
import { chengTrophyRoomMetaTasksConfig } from './chengTrophyRoomMetaTasksConfig';
import { chilloutXmasMetaTasksConfig } from './chilloutXmasMetaTasksConfig';
import { christmasCourtyardMetaTasksConfig } from './christmasCourtyardMetaTasksConfig';
import { desertHouseMetaTasksConfig } from './desertHouseMetaTasksConfig';
import { detectiveRoomMetaTasksConfig } from './detectiveRoomMetaTasksConfig';
import { emberShopMetaTasksConfig } from './emberShopMetaTasksConfig';
import { farmCompetitionMetaTasksConfig } from './farmCompetitionMetaTasksConfig';
import { farmDoraviRoomMetaTasksConfig } from './farmDoraviRoomMetaTasksConfig';
import { farmYardMetaTasksConfig } from './farmYardMetaTasksConfig';
import { fitnessRoomMetaTasksConfig } from './fitnessRoomMetaTasksConfig';
import { frontYardHalloweenMetaTasksConfig } from './frontYardHalloweenMetaTasksConfig';
import { gardenPartyMetaTasksConfig } from './gardenPartyMetaTasksConfig';
import { genderPartyMetaTasksConfig } from './genderPartyMetaTasksConfig';
import { grannieGardenMetaTasksConfig } from './grannieGardenMetaTasksConfig';
import { hotelLobbyMetaTasksConfig } from './hotelLobbyMetaTasksConfig';
import { hotelRoomMetaTasksConfig } from './hotelRoomMetaTasksConfig';
import { junkyardMetaTasksConfig } from './junkyardMetaTasksConfig';
import { kindergartenMetaTasksConfig } from './kindergartenMetaTasksConfig';
import { magicSalonMetaTasksConfig } from './magicSalonMetaTasksConfig';
import { makeoverRoom1MetaTasksConfig } from './makeoverRoom1MetaTasksConfig';
import { makeoverRoom2MetaTasksConfig } from './makeoverRoom2MetaTasksConfig';
import { makeoverRoom3MetaTasksConfig } from './makeoverRoom3MetaTasksConfig';
import { makeoverRudurRoom1MetaTasksConfig } from './makeoverRudurRoom1MetaTasksConfig';
import { makeoverRudurRoom2MetaTasksConfig } from './makeoverRudurRoom2MetaTasksConfig';
import { makeoverRudurRoom3MetaTasksConfig } from './makeoverRudurRoom3MetaTasksConfig';
import { makeupRoomMetaTasksConfig } from './makeupRoomMetaTasksConfig';
import { margoBedroomMetaTasksConfig } from './margoBedroomMetaTasksConfig';
import { motorHomeMetaTasksConfig } from './motorHomeMetaTasksConfig';
import { museumMetaTasksConfig } from './museumMetaTasksConfig';
import { musicBarMetaTasksConfig } from './musicBarMetaTasksConfig';
import { observatoryMetaTasksConfig } from './observatoryMetaTasksConfig';
import { officeChilloutMetaTasksConfig } from './officeChilloutMetaTasksConfig';
import { officeFrontYardMetaTasksConfig } from './officeFrontYardMetaTasksConfig';
import { officePartyMetaTasksConfig } from './officePartyMetaTasksConfig';
import { officePartyNewMetaTasksConfig } from './officePartyNewMetaTasksConfig';
import { officeStudioMetaTasksConfig } from './officeStudioMetaTasksConfig';
import { officeTrophyMetaTasksConfig } from './officeTrophyMetaTasksConfig';
import { oldTheatreMetaTasksConfig } from './oldTheatreMetaTasksConfig';
import { oldZooMetaTasksConfig } from './oldZooMetaTasksConfig';
import { ravaduTrophyRoomMetaTasksConfig } from './ravaduTrophyRoomMetaTasksConfig';
import { recordingStudioMetaTasksConfig } from './recordingStudioMetaTasksConfig';
import { richladyBathroomMetaTasksConfig } from './richladyBathroomMetaTasksConfig';
import { richladyGardenMetaTasksConfig } from './richladyGardenMetaTasksConfig';
import { richladyKitchenMetaTasksConfig } from './richladyKitchenMetaTasksConfig';
import { robinRoomMetaTasksConfig } from './robinRoomMetaTasksConfig';
import { rudurCafeMetaTasksConfig } from './rudurCafeMetaTasksConfig';
import { rudurGalleryMetaTasksConfig } from './rudurGalleryMetaTasksConfig';
import { rudurStudioMetaTasksConfig } from './rudurStudioMetaTasksConfig';
import { sheikhGardenMetaTasksConfig } from './sheikhGardenMetaTasksConfig';
import { sheikhRoomMetaTasksConfig } from './sheikhRoomMetaTasksConfig';
import { surferBedroomMetaTasksConfig } from './surferBedroomMetaTasksConfig';
import { surferIslandMetaTasksConfig } from './surferIslandMetaTasksConfig';
import { surferTerraceMetaTasksConfig } from './surferTerraceMetaTasksConfig';
import { surferWeddingMetaTasksConfig } from './surferWeddingMetaTasksConfig';
import { treehouseMetaTasksConfig } from './treehouseMetaTasksConfig';
import { williamCafeMetaTasksConfig } from './williamCafeMetaTasksConfig';
import { williamKitchenMetaTasksConfig } from './williamKitchenMetaTasksConfig';

/** `richladyBedroom` has no tasks. */
export type DecoratedRoom = Exclude<RoomKey, 'richladyBedroom'>;

export const roomTaskLists: Readonly<Record<DecoratedRoom, RoomTasks>> = {
  officeFrontYard: officeFrontYardMetaTasksConfig,
  officeStudio: officeStudioMetaTasksConfig,
  richladyGarden: richladyGardenMetaTasksConfig,
  officeChillout: officeChilloutMetaTasksConfig,
  richladyBathroom: richladyBathroomMetaTasksConfig,
  artistGarden: artistGardenMetaTasksConfig,
  artistGirlroom: artistGirlroomMetaTasksConfig,
  richladyKitchen: richladyKitchenMetaTasksConfig,
  sheikhGarden: sheikhGardenMetaTasksConfig,
  christmasCourtyard: christmasCourtyardMetaTasksConfig,
  sheikhRoom: sheikhRoomMetaTasksConfig,
  artistGarret: artistGarretMetaTasksConfig,
  officeParty: officePartyMetaTasksConfig,
  captainJetty: captainJettyMetaTasksConfig,
  officeTrophy: officeTrophyMetaTasksConfig,
  gardenParty: gardenPartyMetaTasksConfig,
  surferIsland: surferIslandMetaTasksConfig,
  captainCabin: captainCabinMetaTasksConfig,
  frontYardHalloween: frontYardHalloweenMetaTasksConfig,
  chilloutXmas: chilloutXmasMetaTasksConfig,
  treehouse: treehouseMetaTasksConfig,
  desertHouse: desertHouseMetaTasksConfig,
  chengPenthouse: chengPenthouseMetaTasksConfig,
  chengFamilyhouse: chengFamilyhouseMetaTasksConfig,
  makeoverRoom2: makeoverRoom2MetaTasksConfig,
  makeoverRoom1: makeoverRoom1MetaTasksConfig,
  makeoverRoom3: makeoverRoom3MetaTasksConfig,
  chengTrophyRoom: chengTrophyRoomMetaTasksConfig,
  rudurCafe: rudurCafeMetaTasksConfig,
  surferBedroom: surferBedroomMetaTasksConfig,
  surferTerrace: surferTerraceMetaTasksConfig,
  surferWedding: surferWeddingMetaTasksConfig,
  chaletOutside: chaletOutsideMetaTasksConfig,
  makeoverRudurRoom1: makeoverRudurRoom1MetaTasksConfig,
  makeoverRudurRoom2: makeoverRudurRoom2MetaTasksConfig,
  makeoverRudurRoom3: makeoverRudurRoom3MetaTasksConfig,
  chaletInside: chaletInsideMetaTasksConfig,
  castleCourtyard: castleCourtyardMetaTasksConfig,
  castleHall: castleHallMetaTasksConfig,
  margoBedroom: margoBedroomMetaTasksConfig,
  castleBathroom: castleBathroomMetaTasksConfig,
  castleGreenhouse: castleGreenhouseMetaTasksConfig,
  castleKitchen: castleKitchenMetaTasksConfig,
  farmYard: farmYardMetaTasksConfig,
  farmDoraviRoom: farmDoraviRoomMetaTasksConfig,
  farmCompetition: farmCompetitionMetaTasksConfig,
  rudurGallery: rudurGalleryMetaTasksConfig,
  motorHome: motorHomeMetaTasksConfig,
  oldZoo: oldZooMetaTasksConfig,
  junkyard: junkyardMetaTasksConfig,
  ravaduTrophyRoom: ravaduTrophyRoomMetaTasksConfig,
  rudurStudio: rudurStudioMetaTasksConfig,
  brooksGarden: brooksGardenMetaTasksConfig,
  officePartyNew: officePartyNewMetaTasksConfig,
  brooksStudio: brooksStudioMetaTasksConfig,
  amusementPark: amusementParkMetaTasksConfig,
  oldTheatre: oldTheatreMetaTasksConfig,
  williamKitchen: williamKitchenMetaTasksConfig,
  williamCafe: williamCafeMetaTasksConfig,
  kindergarten: kindergartenMetaTasksConfig,
  detectiveRoom: detectiveRoomMetaTasksConfig,
  recordingStudio: recordingStudioMetaTasksConfig,
  museum: museumMetaTasksConfig,
  catCafe: catCafeMetaTasksConfig,
  emberShop: emberShopMetaTasksConfig,
  robinRoom: robinRoomMetaTasksConfig,
  makeupRoom: makeupRoomMetaTasksConfig,
  musicBar: musicBarMetaTasksConfig,
  observatory: observatoryMetaTasksConfig,
  hotelLobby: hotelLobbyMetaTasksConfig,
  hotelRoom: hotelRoomMetaTasksConfig,
  bookClub: bookClubMetaTasksConfig,
  genderParty: genderPartyMetaTasksConfig,
  grannieGarden: grannieGardenMetaTasksConfig,
  fitnessRoom: fitnessRoomMetaTasksConfig,
  magicSalon: magicSalonMetaTasksConfig,
  arabBazaar: arabBazaarMetaTasksConfig,
  babiesRoom: babiesRoomMetaTasksConfig,
};
