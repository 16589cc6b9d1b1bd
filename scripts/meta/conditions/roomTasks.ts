// What is done in a room, and which of its prizes are taken.

import { type Bounds, boundsOf, isWithin } from './bounds';
import { findRoom, type RoomChoice, type RoomRecords } from './currentRoom';
import { ConditionWithOptions } from './MetaCondition';

interface RoomTaskCompletedOptions {
  userStorage: RoomRecords;
  roomConfigId: number;
  taskId: number;
}

/** Not used yet. */
export class RoomTaskCompletedCondition extends ConditionWithOptions<RoomTaskCompletedOptions> {
  override check(): boolean {
    const { roomConfigId, taskId } = this.options;
    return findRoom(this.options, roomConfigId).tasks?.[taskId]?.completed === true;
  }
}

interface OneRoomOptions {
  userStorage: RoomRecords;
  roomConfigId: number;
}

/** All tasks of a room are done, and the prize for them, if there is one, is taken. */
export class RoomTasksCompletedCondition extends ConditionWithOptions<OneRoomOptions> {
  override check(): boolean {
    return findRoom(this.options, this.options.roomConfigId).tasksComplete ?? false;
  }
}

interface RoomPercentOptions extends RoomChoice, Bounds<'percent'> {
  roomId?: number;
}

/** The share of a room's tasks that are done, in whole percent. A room without tasks meets no bound. */
export class RoomPercentCondition extends ConditionWithOptions<RoomPercentOptions> {
  override check(): boolean {
    const tasks = Object.values(findRoom(this.options, this.options.roomId).tasks ?? {});
    const share = tasks.filter(({ completed }) => completed).length / tasks.length;
    return isWithin(Math.round(share * 100), boundsOf('percent', this.options));
  }
}

/** The room has been tidied up for the first time. Not used yet. */
export class RoomFirstCleanCompletedCondition extends ConditionWithOptions<OneRoomOptions> {
  override check(): boolean {
    return findRoom(this.options, this.options.roomConfigId).firstCleanComplete ?? false;
  }
}

interface RoomPrizeOptions extends RoomChoice {
  roomConfigId?: number;
}

/** The prize for half of a room's tasks is taken, or there was none for this player. */
export class RoomTasksHalfRewardReceivedCondition extends ConditionWithOptions<RoomPrizeOptions> {
  override check(): boolean {
    return findRoom(this.options, this.options.roomConfigId).tasksHalfAwardReceived ?? false;
  }
}

/**
 * Like `RoomTasksCompletedCondition`, as both fields are set together, but can also ask about the current
 * room.
 */
export class RoomTasksFullRewardReceivedCondition extends ConditionWithOptions<RoomPrizeOptions> {
  override check(): boolean {
    return findRoom(this.options, this.options.roomConfigId).tasksAwardReceived ?? false;
  }
}
