import type { DecoratedRoom } from '../roomTasksMetaConfigs/roomTaskLists';
import type { HouseKey } from './rooms';

/**
 * The chapters of the story: their rooms in the order in which they open, each with its house. The task lists
 * get more expensive in the same order.
 */
export const chapters = [
  {
    officeFrontYard: 'office',
    officeStudio: 'office',
    richladyGarden: 'richlady',
    officeChillout: 'office',
    richladyBathroom: 'richlady',
    artistGarden: 'artist',
    artistGirlroom: 'artist',
    richladyKitchen: 'richlady',
    sheikhGarden: 'sheikh',
    sheikhRoom: 'sheikh',
    artistGarret: 'artist',
    captainJetty: 'captain',
  },
  {
    surferIsland: 'surfer',
    captainCabin: 'captain',
    treehouse: 'surfer',
    desertHouse: 'desert',
    chengPenthouse: 'cheng',
    chengFamilyhouse: 'cheng',
    chengTrophyRoom: 'cheng',
    rudurCafe: 'office',
    surferBedroom: 'surfer',
    surferTerrace: 'surfer',
    surferWedding: 'surfer',
  },
  {
    chaletOutside: 'chalet',
    chaletInside: 'chalet',
    castleCourtyard: 'castle',
    castleHall: 'castle',
    margoBedroom: 'castle',
    castleBathroom: 'castle',
    castleGreenhouse: 'castle',
    castleKitchen: 'castle',
    farmYard: 'farm',
    farmDoraviRoom: 'farm',
    farmCompetition: 'farm',
    rudurGallery: 'office',
  },
  {
    motorHome: 'farm',
    oldZoo: 'farm',
    junkyard: 'farm',
    ravaduTrophyRoom: 'office',
    rudurStudio: 'office',
    brooksGarden: 'artist',
    brooksStudio: 'artist',
    amusementPark: 'office',
    oldTheatre: 'office',
  },
  {
    williamKitchen: 'captain',
    williamCafe: 'captain',
    kindergarten: 'office',
    detectiveRoom: 'office',
    recordingStudio: 'office',
    museum: 'cheng',
    catCafe: 'office',
    emberShop: 'office',
    robinRoom: 'office',
    makeupRoom: 'office',
    musicBar: 'office',
  },
  {
    observatory: 'desert',
    hotelLobby: 'sheikh',
    hotelRoom: 'sheikh',
    bookClub: 'richlady',
    genderParty: 'surfer',
    grannieGarden: 'cheng',
    fitnessRoom: 'office',
    magicSalon: 'desert',
    arabBazaar: 'desert',
    babiesRoom: 'surfer',
  },
] as const satisfies readonly Partial<Record<DecoratedRoom, HouseKey>>[];

type KeyOf<Chapter> = Chapter extends unknown ? keyof Chapter : never;

export type StoryRoom = KeyOf<(typeof chapters)[number]>;
