import type { DialogCharacter } from '../general/dialogCharacters';
import type { FurnishedRoom } from '../meta/furnishedRooms';
import type { Season } from './emblems';

interface EventScene {
  /** Its finished look is what the windows of the event show. */
  room: FurnishedRoom;
  /** Who invites to it. At a makeover it is not who gets one. */
  host: DialogCharacter;
  /** Turned around, or a tree would grow out of the host's head. */
  isMirrored?: true;
}

/** Where each event takes place, and with whom. `tools/art/rooms/eventPlaces.ts` draws the places. */
export const eventScenes: Readonly<Record<Season, EventScene>> = {
  officeParty: { room: 'officeParty', host: 'Doravi' },
  officePartyNew: { room: 'officeParty', host: 'Lotty' },
  gardenParty: { room: 'gardenParty', host: 'Amber' },
  halloween: { room: 'frontYardHalloween', host: 'Margo', isMirrored: true },
  xmas: { room: 'chilloutXmas', host: 'William' },
  newYear: { room: 'christmasCourtyard', host: 'Ravadu' },
  easter: { room: 'grannieGarden', host: 'Grannie' },
  swimDay: { room: 'surferTerrace', host: 'Surfer' },
  artGallery: { room: 'rudurGallery', host: 'Tom' },
  photoGallery: { room: 'museum', host: 'Joan' },
  makeover: { room: 'makeoverRoom1', host: 'Rirov' },
  makeoverRudur: { room: 'makeoverRudurRoom1', host: 'Doravi' },
  longOrder: { room: 'catCafe', host: 'Cheng' },
  rudurLongOrder: { room: 'rudurCafe', host: 'Rudur' },
  evaLongOrder: { room: 'artistGirlroom', host: 'Eve' },
  boardGame: { room: 'castleHall', host: 'Cavalier' },
  cashDash: { room: 'arabBazaar', host: 'Karima' },
  preciseThrow: { room: 'amusementPark', host: 'Diego' },
  championship: { room: 'officeTrophy', host: 'Annette' },
  springBattlePass: { room: 'artistGarden', host: 'Emily' },
  summerBattlePass: { room: 'surferIsland', host: 'Kiana' },
  autumnBattlePass: { room: 'farmYard', host: 'Vincent' },
  winterBattlePass: { room: 'chaletOutside', host: 'Henry' },
  midSeasonBattlePass: { room: 'castleGreenhouse', host: 'Hakim' },
};
