import { MetaCondition } from '../MetaCondition';
import { findRoom, type RoomRecords } from './currentRoomId';

interface Options {
  userStorage: RoomRecords;
  roomConfigId: number;
}

/** The room has been tidied up for the first time. */
export class RoomFirstCleanCompletedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return findRoom(this.options, this.options.roomConfigId).firstCleanComplete ?? false;
  }
}
