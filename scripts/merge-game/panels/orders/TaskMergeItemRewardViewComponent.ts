import type { IconComponent } from '@quorvane/playrig';
import { type Component, component, type Node, type SpriteFrame } from '@quorvane/stage';
import { config } from '../../../configs/config';
import { services } from '../../../meta/components/helpers/services';
import type { MergeOrderReward } from '../../orders/MergeOrder';
import { TaskRewardViewComponent } from './TaskRewardViewComponent';

/** The older icon of a resource, found by its name. */
interface ResourceIcon extends Component {
  setMergeItemView(frame: SpriteFrame): void;
}

/** An item for the board. */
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
    const frame = services.metaHelper.getMergeItemView(id);
    const icon = this._icon?.getComponent<ResourceIcon>('resourceMetaComponent');
    if (frame) icon?.setMergeItemView(frame);
    else console.warn(`SpriteFrame not found for mergeItem: ${mergeItemId}`);
  }

  override getIcon(): Node | null {
    return this._icon?.parent ?? null;
  }
}
