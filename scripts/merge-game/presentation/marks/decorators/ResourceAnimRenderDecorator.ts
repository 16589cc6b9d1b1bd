import type { Node } from '@quorvane/stage';
import { CollectResourceOnTapComponent, type Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator } from '@quorvane/tesselix/view';
import { ResourceAnimViewComponent } from '../ResourceAnimViewComponent';
import { letBodyPulse } from './letBodyPulse';

export class ResourceAnimRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity, entityNode: Node): void {
    const view = node.getComponent(ResourceAnimViewComponent);
    letBodyPulse(view, entityNode);
    if (entity.hasEnabledComponent(CollectResourceOnTapComponent.KEY)) view?.show();
    else view?.hide();
  }
}
