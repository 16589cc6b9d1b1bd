import { MetaCondition } from '../MetaCondition';
import { findRoom, type RoomChoice } from './currentRoomId';

interface Options extends RoomChoice {
  roomConfigId?: number;
}

/** The player has taken the prize for all tasks of a room. */
export class RoomTasksFullRewardReceivedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return findRoom(this.options, this.options.roomConfigId).tasksAwardReceived ?? false;
  }
}
