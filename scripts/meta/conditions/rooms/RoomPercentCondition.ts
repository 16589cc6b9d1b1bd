import { type Bounds, boundsOf, isWithin } from '../bounds';
import { MetaCondition } from '../MetaCondition';
import { findRoom, type RoomChoice } from './currentRoomId';

interface Options extends RoomChoice, Bounds<'percent'> {
  roomId?: number;
}

/** Which share of a room's tasks is done, in whole percent. A room without tasks has no share. */
export class RoomPercentCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const tasks = Object.values(findRoom(this.options, this.options.roomId).tasks ?? {});
    const share = tasks.filter(({ completed }) => completed).length / tasks.length;
    return isWithin(Math.round(share * 100), boundsOf('percent', this.options));
  }
}
