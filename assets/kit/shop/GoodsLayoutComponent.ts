import { component, make, type Node, node, Sprite, type SpriteFrame } from '@quorvane/stage';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ResourceIconLayoutComponent } from '#scripts/meta/windows/rewards/ResourceIconLayoutComponent';

/** How much larger a heap is shown than a single thing. */
const HEAP_SCALE = 1.07;
/** From this much energy on, three lightning bolts are shown instead of one. */
const MUCH_ENERGY = 60;

/** Shows many rubies as a heap or in a container, and a lot of energy as several lightning bolts. */
@component('GoodsLayoutComponent')
export class GoodsLayoutComponent extends ResourceIconLayoutComponent {
  /** Pictures of rubies, with the least number for each; the last one that fits is used. */
  _heaps: readonly (readonly [least: number, frame: SpriteFrame | null])[] = [];

  override setContent(content: { reward: ShownReward }): void {
    super.setContent(content);
    const { type, amount } = content.reward;
    const [, heap] =
      (type === resourcesEnum.crystal && this._heaps.findLast(([least]) => amount >= least)) || [];
    const icon = this._resourceIconComponent?.getIconNode();
    const sprite = icon?.getComponent(Sprite);
    if (icon && sprite && type === resourcesEnum.energy && amount >= MUCH_ENERGY) addBolts(icon, sprite);
    if (!heap || !icon || !sprite) return;
    sprite.spriteFrame = heap;
    icon.setSize(HEAP_SCALE * icon.width, HEAP_SCALE * icon.height);
  }
}

/** Adds two smaller lightning bolts in front. */
function addBolts(icon: Node, { spriteFrame }: Sprite): void {
  for (const side of [-1, 1]) {
    const bolt = node({
      name: 'bolt',
      x: side * 0.32 * icon.width,
      y: -0.2 * icon.height,
      width: 0.6 * icon.width,
      height: 0.6 * icon.height,
      components: [make(Sprite, { spriteFrame })],
    });
    icon.addChild(bolt);
  }
}
