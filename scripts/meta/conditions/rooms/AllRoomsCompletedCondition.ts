import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { MetaCondition } from '../MetaCondition';

interface Options {
  config: { readonly meta: { readonly roomsConfig: Readonly<Record<number, RoomRecord>> } };
  metaHelper: Pick<MetaHelper, 'getRoomInfo'>;
  userStorage: Pick<UserStorage, 'getRoomByConfigId'>;
}

/** The player has finished every room of the story that can be opened yet. */
export class AllRoomsCompletedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { config, metaHelper, userStorage } = this.options;
    const isDone = ({ configId }: RoomRecord): boolean => {
      const room = userStorage.getRoomByConfigId(configId) || undefined;
      return Boolean(room?.opened && room.tasksComplete && room.tasksAwardReceived);
    };
    // Asked for all the time, and mostly decided by the first room.
    return Object.values(config.meta.roomsConfig)
      .filter((room) => room.rank && !room.eventRoom)
      .every((room) => isDone(room) || !metaHelper.getRoomInfo(room).isAvailable);
  }
}
