import { component, fadeIn, fadeOut, type Node, tween, type Vec2, vec2 } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PopUpMessageComponent, viewNodeOf } from '@quorvane/tesselix/view';
import type { LocalisedLabel } from '../../../common/LocalisedLabel';
import type { MergeGameSceneLayoutController } from '../layout/MergeGameSceneLayoutController';
import { moveToWorld, worldPosition } from '../places';
import { toggle } from '../toggle';

/** A few words that rise from the place they are about. While they can be read, others are left out. */
@component('DividedPopUpMessageComponent', { menu: 'MergeGame/DividedPopUpMessageComponent' })
export class DividedPopUpMessageComponent extends PopUpMessageComponent {
  viewNode: Node | null = null;
  sceneLayoutController: MergeGameSceneLayoutController | null = null;
  labels: LocalisedLabel[] = [];
  /** Shapes of the bubble, by the side on which its tail is. */
  center: Node | null = null;
  right: Node | null = null;
  left: Node | null = null;

  set label(key: string) {
    for (const label of this.labels) label.setString(key);
  }

  async show(message: string, type: string, data?: unknown): Promise<void> {
    const { viewNode: bubble, node } = this;
    if (!bubble || bubble.active) return;
    const shape = this.#shapeFor(type);
    toggle(false, this.center, this.right, this.left);
    toggle(true, shape);
    this.label = message;
    moveToWorld(node, this.#placeOf(type, data));
    bubble.position = vec2(0, 0);
    bubble.scale = 0;
    bubble.opacity = 0;
    toggle(true, bubble, node);
    const rise = tween<Node>().by(0.75, { y: node.height + bubble.height / 2 }, { easing: 'cubicOut' });
    const grow = tween<Node>().to(0.25, { scaleX: 1, scaleY: 1 });
    await tween(bubble).parallel(fadeIn(0.25), grow, rise).delay(0.35).append(fadeOut(0.4)).start().finished;
    if (node.isValid) toggle(false, node, bubble);
  }

  #shapeFor(type: string): Node | null {
    const isBeside = this.sceneLayoutController?.getProportions() !== 'squareScreen';
    if (type === 'inventory' && isBeside) return this.right;
    return (type === 'storage' && this.left) || this.center;
  }

  #placeOf(type: string, data: unknown): Vec2 {
    const layout = this.sceneLayoutController;
    const { entity } = (data ?? {}) as { entity?: Entity };
    const item = type === 'field' && entity ? viewNodeOf(entity) : null;
    const source = { storage: layout?.getStorage(), inventory: layout?.getInventorySlot() }[type];
    return source?.getPopUpMessagePosition() ?? (item ? worldPosition(item) : vec2(0, 0));
  }
}
