import { director } from '@quorvane/stage';
import type { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import { MetaCondition } from '../MetaCondition';

interface Options {
  /** Of furniture. */
  group: number;
  /** It must be paid for too. */
  applied?: boolean;
}

/** What the player has just put into the room is of the group. */
export class LastPlacedMetaItemCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { group, applied } = this.options;
    const manager =
      director.scene?.getComponentInChildren<itemsManagerMetaComponent>('itemsManagerMetaComponent');
    const item = manager?.lastPlacedItem || undefined;
    if (!item?.config || String(item.config.group) !== String(group)) return false;
    return !applied || item.isApplied();
  }
}
