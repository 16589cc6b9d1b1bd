import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator } from '@quorvane/tesselix/view';
import { UnlockByEntityViewComponent } from '../../locks/UnlockByEntityViewComponent';

export class UnlockByEntityRenderDecorator extends PrefabRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    node.getComponent(UnlockByEntityViewComponent)?.updateState(entity);
  }
}
