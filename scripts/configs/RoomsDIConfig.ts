import { DI } from '@quorvane/corebits';
import { roomPreviews } from './meta/roomPreviews';

/** Where the small pictures of the rooms are. */
export const RoomsDIConfig = {
  RoomPreviewConfig: DI.value(roomPreviews),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    RoomPreviewConfig: typeof roomPreviews;
  }
}
