import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { SpineEntityViewComponent } from '../../items/SpineEntityViewComponent';
import { lockTypeOf } from '../../toolkit/lockTypeOf';
import { GeneratorRenderDecorator } from './GeneratorRenderDecorator';
import { spendsOnEmit } from './spendsOnEmit';

/** A flash on generators that cost energy, while they are open. */
export class SpineLightningRenderDecorator extends GeneratorRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    const view = node.getComponent(SpineEntityViewComponent);
    if (spendsOnEmit(entity) && lockTypeOf(entity) === null) view?.show();
    else view?.hide();
  }
}
