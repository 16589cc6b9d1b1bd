import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator } from '@quorvane/tesselix/view';
import { lockTypeOf } from '../../toolkit/lockTypeOf';
import { BrokenViewComponent } from '../BrokenViewComponent';
import { letBodyPulse } from './letBodyPulse';

export class BrokenRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity, entityNode: Node): void {
    const view = node.getComponent(BrokenViewComponent);
    letBodyPulse(view, entityNode);
    if (lockTypeOf(entity) === 'broken') view?.show();
    else view?.hide();
  }
}
