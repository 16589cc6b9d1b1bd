import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { MetaCondition } from '../MetaCondition';

type Rooms = Pick<MetaHelper, 'getLastOpenRoom' | 'getActualRoomsInfo'>;

/** There is no next room for the player yet. */
export class LastRoomCondition extends MetaCondition {
  private readonly metaHelper: Rooms;

  constructor({ metaHelper }: { metaHelper: Rooms }) {
    super();
    this.metaHelper = metaHelper;
  }

  override check(): boolean {
    const last = this.metaHelper.getLastOpenRoom();
    if (!last) return false;
    const next = this.metaHelper.getActualRoomsInfo().find(({ roomId }) => roomId === last.nextRoomId);
    return !next?.isAvailable;
  }
}
