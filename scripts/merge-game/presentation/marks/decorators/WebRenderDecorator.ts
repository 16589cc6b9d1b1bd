import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator, SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import { WebViewComponent } from '../../locks/WebViewComponent';
import { lockTypeOf } from '../../toolkit/lockTypeOf';

export class WebRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(name: string, node: Node, entity: Entity, entityNode: Node): void {
    const sprite = entityNode.getComponent(SpriteEntityViewComponent);
    const web = node.getComponent(WebViewComponent);
    if (lockTypeOf(entity) !== name || !sprite || !web) return;
    web.setEntitySprite(sprite.getSprite());
    web.show();
  }
}
