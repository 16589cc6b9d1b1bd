import { component, Sprite, type SpriteFrame } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ResourceIconLayoutComponent } from '#scripts/meta/windows/rewards/ResourceIconLayoutComponent';

/** So large are they then. */
const HEAP = 202;

/** Shows many rubies in what they would be carried in. */
@component('GoodsLayoutComponent')
export class GoodsLayoutComponent extends ResourceIconLayoutComponent {
  /** From so many on; the last one that fits is taken. */
  _heaps: readonly (readonly [least: number, frame: SpriteFrame | null])[] = [];

  override setContent(content: { reward: ShownReward }): void {
    super.setContent(content);
    const { type, amount } = content.reward;
    const [, heap] =
      (type === resourcesEnum.crystal && this._heaps.findLast(([least]) => amount >= least)) || [];
    const icon = this._resourceIconComponent?.getIconNode();
    const sprite = icon?.getComponent(Sprite);
    if (!heap || !icon || !sprite) return;
    sprite.spriteFrame = heap;
    icon.setSize(HEAP, HEAP);
  }
}
