import { MetaCondition } from '../MetaCondition';
import { findRoom, type RoomRecords } from './currentRoomId';

interface Options {
  userStorage: RoomRecords;
  roomConfigId: number;
  taskId: number;
}

export class RoomTaskCompletedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { roomConfigId, taskId } = this.options;
    return findRoom(this.options, roomConfigId).tasks?.[taskId]?.completed === true;
  }
}
