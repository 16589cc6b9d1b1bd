import { dialogCharacters } from '../general/dialogCharacters';
import { profiledRooms, roomProfiles } from './roomProfiles';
import { rooms } from './rooms';

interface RoomOwner {
  character: number;
  emotion: string;
}

/** The characters who invite the player into their rooms, by room id. */
export const roomOwners: Readonly<Record<number, RoomOwner>> = Object.fromEntries(
  profiledRooms.flatMap((room) => {
    const { owner } = roomProfiles[room];
    return owner ? [[rooms[room], { character: dialogCharacters[owner], emotion: 'happy' }]] : [];
  }),
);

/** Returns Doravi for rooms without an owner. */
export const ownerOf = (roomId = -1): RoomOwner =>
  roomOwners[roomId] ?? { character: dialogCharacters.Doravi, emotion: 'happy' };
