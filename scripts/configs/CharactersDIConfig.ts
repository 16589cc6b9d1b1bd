import { DI } from '@quorvane/corebits';
import { dialogCharacters } from './general/dialogCharacters';
import { roomOwners } from './meta/roomOwners';

const { Rirov, Doravi } = dialogCharacters;

/** The character images that are loaded in advance. Others are loaded when a character speaks. */
export const CharactersDIConfig = {
  /** The two characters who lead the player through the game. */
  PreloadDefaultCharactersConfig: DI.value({ [Rirov]: { sprite: true }, [Doravi]: { sprite: true } }),
  PreloadRoomsCharactersConfig: DI.value({}),
  PreloadEventsCharactersConfig: DI.value({}),
  /** Who is shown on the rooms' cards in the journal. */
  JournalCharactersConfig: DI.value(roomOwners),
  /** Who is shown in the window that offers a room's pack. */
  RoomPackCharactersConfig: DI.value(roomOwners),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    JournalCharactersConfig: typeof roomOwners;
    PreloadDefaultCharactersConfig: object;
    PreloadEventsCharactersConfig: object;
    PreloadRoomsCharactersConfig: object;
    RoomPackCharactersConfig: typeof roomOwners;
  }
}
