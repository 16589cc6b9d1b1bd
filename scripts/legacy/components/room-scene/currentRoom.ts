import { globals } from '@quorvane/stage';
import { rooms } from '#scripts/configs/meta/rooms';

export type RoomKey = keyof typeof rooms;

export const isInRoom = (...keys: readonly RoomKey[]): boolean =>
  keys.some((key) => rooms[key] === globals.currentRoom?.configId);

export const isTaskDone = (taskId: number): boolean =>
  globals.currentRoom?.tasks?.[taskId]?.completed === true;
