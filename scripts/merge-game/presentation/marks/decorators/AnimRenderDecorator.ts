import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator, SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import { GlowMergeHintAnimComponent } from '../GlowMergeHintAnimComponent';

/** Lets the item's picture swell with the glow around it. */
export class AnimRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(name: string, node: Node, _entity: Entity, entityNode: Node): void {
    const picture = entityNode.getComponent(SpriteEntityViewComponent)?.getSprite()?.node;
    if (name !== 'mergeHintGlowAnim' || !picture) return;
    node.getComponent(GlowMergeHintAnimComponent)?.setEntityNode(picture);
  }
}
