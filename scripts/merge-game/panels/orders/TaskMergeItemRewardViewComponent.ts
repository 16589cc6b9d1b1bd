import type { IconComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { resourceMetaComponent } from '#scripts/legacy/components/room-scene/widgets/resourceMetaComponent';
import type { MergeOrderReward } from '../../orders/MergeOrder';
import { TaskRewardViewComponent } from './TaskRewardViewComponent';

/** A reward that is an item for the board. */
@component('TaskMergeItemRewardViewComponent', { menu: 'MergeGame/TaskMergeItemRewardViewComponent' })
export class TaskMergeItemRewardViewComponent extends TaskRewardViewComponent {
  /** Has pictures of its own for the items; without it, the item's picture is shown. */
  _iconComponent: IconComponent | null = null;

  override setReward({ mergeItemId = '' }: MergeOrderReward): void {
    if (this._iconComponent) {
      this._iconComponent.icon = mergeItemId;
      return;
    }
    const id = config.merge.items[mergeItemId];
    if (id === undefined) return;
    const frame = service('metaHelper').getMergeItemView(id);
    const icon = this._icon?.getComponent<resourceMetaComponent>('resourceMetaComponent');
    if (frame) icon?.setMergeItemView(frame);
    else console.warn(`SpriteFrame not found for mergeItem: ${mergeItemId}`);
  }

  /** The node that stands in the row; `_icon` is only the picture on it. */
  override getIcon(): Node | null {
    return this._icon?.parent ?? null;
  }
}
