import { IconComponent } from '@quorvane/playrig';
import { component } from '@quorvane/stage';
import { service } from '#scripts/common/services';

/** An icon whose keys are merge items. */
@component('ItemIconComponent')
export class ItemIconComponent extends IconComponent {
  override setIcon(itemType: string): void {
    this._icon = itemType;
    const frame = service('metaHelper').getMergeItemView(itemType);
    if (this._iconSprite) this._iconSprite.spriteFrame = frame;
    if (this.node) this.node.active = frame !== null;
  }
}
