import { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';
import { getCurrentRoomId } from './currentRoomId';

/** The player is in a room that belongs to an event. */
export class CurrentRoomIsEventRoomCondition extends MetaCondition {
  private readonly userStorage: Pick<UserStorage, 'getParam'>;

  constructor({ userStorage }: { userStorage: Pick<UserStorage, 'getParam'> }) {
    super();
    this.userStorage = userStorage;
  }

  override check(): boolean {
    const id = getCurrentRoomId(this.userStorage);
    return id !== undefined && Boolean(config.meta.roomsConfig[id]?.eventRoom);
  }
}
