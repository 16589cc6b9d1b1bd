import { type DialogCharacter, dialogCharacters } from '../general/dialogCharacters';
import { type RoomKey, rooms } from './rooms';

const owners: Partial<Record<DialogCharacter, readonly RoomKey[]>> = {
  Rirov: ['officeStudio', 'chaletOutside', 'robinRoom'],
  Doravi: ['officeFrontYard', 'chaletInside', 'farmDoraviRoom'],
  Ravadu: ['oldZoo', 'junkyard', 'ravaduTrophyRoom', 'brooksGarden', 'brooksStudio', 'musicBar'],
  Eve: ['artistGirlroom'],
  Annette: ['castleGreenhouse', 'kindergarten'],
  Tom: ['artistGarden', 'artistGarret', 'rudurGallery'],
  Rudur: [
    ...(['officeChillout', 'rudurCafe', 'rudurStudio', 'catCafe', 'hotelRoom', 'chilloutXmas'] as const),
    ...(['makeoverRudurRoom1', 'makeoverRudurRoom2', 'makeoverRudurRoom3'] as const),
  ],
  Sheikh: ['sheikhGarden', 'museum'],
  Karima: ['sheikhRoom', 'bookClub'],
  Amber: [
    ...(['richladyGarden', 'richladyBathroom', 'richladyKitchen', 'castleBathroom'] as const),
    ...(['castleKitchen', 'recordingStudio', 'makeupRoom', 'gardenParty'] as const),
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

interface RoomOwner {
  character: number;
  emotion: string;
}

/** Who asks the player in, by room id. */
export const roomOwners: Readonly<Record<number, RoomOwner>> = Object.fromEntries(
  (Object.entries(owners) as [DialogCharacter, readonly RoomKey[]][]).flatMap(([name, keys]) =>
    keys.map((key) => [rooms[key], { character: dialogCharacters[name], emotion: 'happy' }]),
  ),
);

/** Where a room is made for nobody, Doravi stands in. */
export const ownerOf = (roomId = -1): RoomOwner =>
  roomOwners[roomId] ?? { character: dialogCharacters.Doravi, emotion: 'happy' };
