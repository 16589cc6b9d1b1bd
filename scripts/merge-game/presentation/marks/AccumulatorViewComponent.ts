import { component, type Node, type SpriteFrame } from '@quorvane/stage';
import { AccumulateComponent, type Entity } from '@quorvane/tesselix/engine';
import { SpriteEntityViewComponent, ViewComponent } from '@quorvane/tesselix/view';

/** Gives the item another picture for each step of filling up. */
@component('AccumulatorViewComponent', { menu: 'MergeGame/AccumulatorViewComponent' })
export class AccumulatorViewComponent extends ViewComponent {
  stageSprites = new Map<number, SpriteFrame>();
  #item: Node | null = null;

  setEntitySpriteNode(node: Node | null): void {
    this.#item = node;
  }

  show(): void {
    this.node.active = true;
  }

  hide(): void {
    this.node.active = false;
  }

  /** Past the last picture the item keeps that one. */
  updateState(entity: Entity): void {
    const filling = entity.getEnabledComponent(AccumulateComponent.KEY);
    const frame = filling && this.stageSprites.get(filling.currentValue);
    if (frame && this.#item?.isValid)
      this.#item.getComponent(SpriteEntityViewComponent)?.setSpriteFrame(frame);
  }
}
