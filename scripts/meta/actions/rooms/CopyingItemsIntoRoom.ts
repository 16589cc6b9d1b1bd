import { Action, type ActionOptions } from '@quorvane/playrig';
import { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { copyOf } from '#scripts/utils/values';

export interface CopyingItemsIntoRoomOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getRoomByConfigId' | 'getRoomItems' | 'addRoomItem'>;
  fromRoomId: number;
  toRoomId: number;
  /** Item groups that stay behind, by number or name. Characters always do. */
  ignoreGroup?: readonly (number | string)[];
}

/** Copies the furniture that stands in one room into another. What is in its storage isn't copied. */
export class CopyingItemsIntoRoom extends Action<CopyingItemsIntoRoomOptions> {
  override async run(): Promise<void> {
    const { userStorage, fromRoomId, toRoomId, ignoreGroup = [] } = this.options;
    const [from, to] = [fromRoomId, toRoomId].map((id) => userStorage.getRoomByConfigId(id));
    if (!from || !to) return;
    const groups: Readonly<Record<string, unknown>> = config.meta.itemGroups;
    const skippedGroups = ['character', ...ignoreGroup].map((group) =>
      typeof group === 'string' ? groups[group] : group,
    );
    for (const item of Object.values(userStorage.getRoomItems(from.uid) || {})) {
      if (item.inStorage || skippedGroups.includes(config.meta.itemsConfig[item.configId]?.group)) continue;
      // A copy, so that each room changes only its own item.
      userStorage.addRoomItem(to.uid, item.configId, copyOf(item));
    }
  }
}
