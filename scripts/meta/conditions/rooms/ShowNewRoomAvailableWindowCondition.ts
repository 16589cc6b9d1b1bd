import { service } from '../../../common/services';
import { MetaCondition } from '../MetaCondition';

/** The player can open another room. */
export class ShowNewRoomAvailableWindowCondition extends MetaCondition {
  override check(): boolean {
    const { lastRoom, nextOpenRoom } = service('metaHelper').getAvailableRoomToOpen();
    return Boolean(lastRoom && nextOpenRoom);
  }
}
