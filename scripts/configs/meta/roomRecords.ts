import type { RoomRecord } from './roomRecord';

export const roomRecords: RoomRecord[] = [];
