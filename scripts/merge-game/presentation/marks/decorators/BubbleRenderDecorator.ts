import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator, SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import { BubbleTimerViewComponent } from '../BubbleTimerViewComponent';

const BUBBLES = ['bubble', 'bubbleAd'];

/** Lock animations show and hide the bubble; here it only learns whom it holds. */
export class BubbleRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(name: string, node: Node, _entity: Entity, entityNode: Node): void {
    if (!BUBBLES.includes(name) || !entityNode.getComponent(SpriteEntityViewComponent)) return;
    node.getComponent(BubbleTimerViewComponent)?.setEntitySpriteNode(entityNode);
  }
}
