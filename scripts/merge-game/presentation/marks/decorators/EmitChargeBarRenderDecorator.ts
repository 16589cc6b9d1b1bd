import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator } from '@quorvane/tesselix/view';
import { EmitChargeBarViewComponent } from '../EmitChargeBarViewComponent';

export class EmitChargeBarRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    node.getComponent(EmitChargeBarViewComponent)?.updateState(entity);
  }
}
