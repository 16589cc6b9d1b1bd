import type { Node } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import { SpineEntityViewComponent } from '../../items/SpineEntityViewComponent';
import { lockTypeOf } from '../../toolkit/lockTypeOf';
import { GeneratorRenderDecorator } from './GeneratorRenderDecorator';

/** Under these the player does not get at the generator at all. */
const COVERED = ['web', 'bubble', 'bubbleAd', 'lockByEntity', 'lockByFuel'];

export class SpineGeneratorRenderDecorator extends GeneratorRenderDecorator {
  protected override _prepareDecorator(_name: string, node: Node, entity: Entity): void {
    const view = node.getComponent(SpineEntityViewComponent);
    if (COVERED.includes(lockTypeOf(entity) ?? '')) view?.hide();
    else view?.show();
  }
}
