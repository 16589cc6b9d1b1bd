import { roomFurniture } from './furniture/roomFurniture';
import type { RoomItemDefinition } from './roomRecord';
import { specialItems } from './specialItems';

/** Everything that can stand in a room. */
export const roomItems: RoomItemDefinition[] = [...specialItems, ...roomFurniture].map(({ item }) => item);
