import type { DecoratedRoom } from '../roomTasksMetaConfigs/roomTaskLists';
import { eventRooms } from './eventRooms';
import { profiledRooms, profileOf } from './roomProfiles';

/** Rooms with furniture of their own. `officePartyNew` shows that of `officeParty`. */
export type FurnishedRoom = Exclude<DecoratedRoom, 'officePartyNew'>;

export const furnishedRooms = profiledRooms.filter(
  (room): room is FurnishedRoom => !eventRooms[room]?.looksLike,
);

/** Whether the room can be shown, with its own furniture or that of another room. */
export const isFurnished = (roomId: number | undefined): boolean => profileOf(roomId) !== undefined;
