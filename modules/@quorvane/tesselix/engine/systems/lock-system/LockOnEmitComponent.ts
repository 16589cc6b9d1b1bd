import { type ComponentKey, ComponentKeys } from '../../keys';
import { LimitEmitComponent, type LimitEmitOptions } from '../emit-system/LimitEmitComponent';
import type { LockCreatorOptions } from './EntityLockFactory';

/** The entity is locked once it has emitted `maxEmitCount` times. Then the count starts again. */
export class LockOnEmitComponent extends LimitEmitComponent {
  static override readonly KEY: ComponentKey<LockOnEmitComponent> = ComponentKeys.lockOnEmit;

  readonly lockCreator: LockCreatorOptions;

  constructor({
    lockCreator = { type: '' },
    ...limit
  }: LimitEmitOptions & { lockCreator?: LockCreatorOptions } = {}) {
    super(limit);
    this.lockCreator = lockCreator;
  }
}
