import { DI } from '@quorvane/corebits';
import { dialogCharacters } from './general/dialogCharacters';
import { roomOwners } from './meta/roomOwners';

const { Rirov, Doravi } = dialogCharacters;

/** Which pictures of the characters are there before they are needed. Others are loaded when somebody speaks. */
export const CharactersDIConfig = {
  /** The two who lead through the game. */
  PreloadDefaultCharactersConfig: DI.value({ [Rirov]: { sprite: true }, [Doravi]: { sprite: true } }),
  PreloadRoomsCharactersConfig: DI.value({}),
  PreloadEventsCharactersConfig: DI.value({}),
  JournalCharactersConfig: DI.value(roomOwners),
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
