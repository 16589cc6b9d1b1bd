import type { Entity } from '@quorvane/tesselix/engine';
import { lockTypeOf } from '../../toolkit/lockTypeOf';
import { SimpleRenderDecorator } from './SimpleRenderDecorator';

/** Marks what has to be fed with other items. */
export class ChargeableRenderDecorator extends SimpleRenderDecorator {
  protected override _isShown(entity: Entity): boolean {
    return ['lockByFuel', 'lockByEntity'].includes(lockTypeOf(entity) ?? '');
  }
}
