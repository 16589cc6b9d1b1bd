import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { PrefabRenderDecorator } from '@quorvane/tesselix/view';
import { SimpleEntityViewComponent } from '../../items/SimpleEntityViewComponent';

/** A mark that some items have from the start and others never. */
export abstract class SimpleRenderDecorator extends PrefabRenderDecorator {
  protected abstract _isShown(entity: Entity): boolean;

  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    const view = node.getComponent(SimpleEntityViewComponent);
    if (this._isShown(entity)) view?.show();
    else view?.hide();
  }
}
