import { MetaCondition } from '../MetaCondition';
import { findRoom, type RoomRecords } from './currentRoomId';

interface Options {
  userStorage: RoomRecords;
  roomConfigId: number;
}

/** All of them. */
export class RoomTasksCompletedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return findRoom(this.options, this.options.roomConfigId).tasksComplete ?? false;
  }
}
