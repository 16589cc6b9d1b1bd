import { roomFurniture } from './furniture/roomFurniture';
import type { RoomItemDefinition } from './roomRecord';
import { specialItems } from './specialItems';

export const roomItems: RoomItemDefinition[] = [...specialItems, ...roomFurniture].map(({ item }) => item);
