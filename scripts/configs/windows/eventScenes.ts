import type { DialogCharacter } from '../general/dialogCharacters';
import type { FurnishedRoom } from '../meta/furnishedRooms';
import type { Season } from './emblems';

interface EventScene {
  /** The event's windows show this room in its finished state. */
  room: FurnishedRoom;
  /** The character who presents the event. In makeover events, this isn't the one who gets the new look. */
  host: DialogCharacter;
  /** Mirrors the room's picture, as a tree would otherwise seem to grow out of the host's head. */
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
