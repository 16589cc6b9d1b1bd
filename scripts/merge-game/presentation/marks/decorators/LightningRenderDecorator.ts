import type { Entity } from '@quorvane/tesselix/engine';
import { lockTypeOf } from '../../toolkit/lockTypeOf';
import type { LightningViewComponent } from '../LightningViewComponent';
import { GeneratorRenderDecorator } from './GeneratorRenderDecorator';
import { spendsOnEmit } from './spendsOnEmit';

const ALWAYS = /^(energy-bar|friend-chest)/;

/** Only what costs energy, or is made of it, shows a flash. */
export class LightningRenderDecorator extends GeneratorRenderDecorator {
  protected override _prepareIcon({ icon }: LightningViewComponent, entity: Entity): void {
    const isShown = spendsOnEmit(entity) || ALWAYS.test(entity.type) || lockTypeOf(entity) === 'bubble';
    if (icon && !isShown) icon.node.active = false;
  }
}
