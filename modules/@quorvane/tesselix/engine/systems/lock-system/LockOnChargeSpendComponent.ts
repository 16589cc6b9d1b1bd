import { type ComponentKey, ComponentKeys } from '../../keys';
import { LimitEmitComponent, type LimitEmitOptions } from '../emit-system/LimitEmitComponent';
import type { LockCreatorOptions } from './EntityLockFactory';

/** The entity is locked when its last charge is spent. The emission count only serves to refuse more. */
export class LockOnChargeSpendComponent extends LimitEmitComponent {
  static override readonly KEY: ComponentKey<LockOnChargeSpendComponent> = ComponentKeys.lockOnChargeSpend;

  readonly lockCreator: LockCreatorOptions;

  constructor({
    lockCreator = { type: '' },
    ...limit
  }: LimitEmitOptions & { lockCreator?: LockCreatorOptions } = {}) {
    super(limit);
    this.lockCreator = lockCreator;
  }
}
