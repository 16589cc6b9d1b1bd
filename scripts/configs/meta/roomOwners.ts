import { type DialogCharacter, dialogCharacters } from '../general/dialogCharacters';
import { type RoomKey, rooms } from './rooms';

const owners: Partial<Record<DialogCharacter, readonly RoomKey[]>> = {
  Rirov: ['officeStudio', 'chaletOutside', 'robinRoom'],
  Doravi: ['officeFrontYard', 'chaletInside', 'farmDoraviRoom'],
  Ravadu: ['oldZoo', 'junkyard', 'ravaduTrophyRoom', 'brooksGarden', 'brooksStudio', 'musicBar'],
  Annette: ['artistGirlroom', 'castleGreenhouse', 'kindergarten'],
  Tom: ['artistGarden', 'artistGarret', 'rudurGallery'],
  Rudur: ['officeChillout', 'rudurCafe', 'rudurStudio', 'catCafe', 'hotelRoom'],
  Sheikh: ['sheikhGarden', 'museum'],
  Karima: ['sheikhRoom', 'bookClub'],
  Amber: [
    ...(['richladyGarden', 'richladyBathroom', 'richladyKitchen', 'castleBathroom'] as const),
    ...(['castleKitchen', 'recordingStudio', 'makeupRoom'] as const),
  ],
  William: ['captainJetty', 'captainCabin', 'williamKitchen', 'williamCafe', 'hotelLobby'],
  Surfer: ['surferIsland', 'surferBedroom', 'motorHome'],
  Kiana: ['treehouse', 'surferTerrace', 'surferWedding', 'genderParty', 'babiesRoom'],
  Hakim: ['desertHouse', 'arabBazaar'],
  Cheng: ['chengPenthouse', 'chengTrophyRoom', 'amusementPark', 'observatory'],
  Grannie: ['chengFamilyhouse', 'grannieGarden'],
  Diego: ['castleCourtyard', 'castleHall'],
  Margo: ['margoBedroom', 'oldTheatre', 'magicSalon'],
  Vincent: ['farmYard', 'farmCompetition'],
  Joan: ['detectiveRoom'],
  Emily: ['emberShop', 'fitnessRoom'],
};

/** Who asks the player in, by room id. */
export const roomOwners: Readonly<Record<number, { character: number; emotion: string }>> =
  Object.fromEntries(
    (Object.entries(owners) as [DialogCharacter, readonly RoomKey[]][]).flatMap(([name, keys]) =>
      keys.map((key) => [rooms[key], { character: dialogCharacters[name], emotion: 'happy' }]),
    ),
  );
