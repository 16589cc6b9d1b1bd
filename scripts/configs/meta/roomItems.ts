import type { RoomItemDefinition } from './roomRecord';

export const roomItems: RoomItemDefinition[] = [];
