import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { LockCreatorOptions } from './EntityLockFactory';

/** The entity is locked as soon as it is activated, as a chest that takes its time to open. */
export class LockOnActivateComponent extends Component {
  static override readonly KEY: ComponentKey<LockOnActivateComponent> = ComponentKeys.lockOnActivate;

  readonly lockCreator: LockCreatorOptions;

  constructor({ lockCreator = { type: '' } }: { lockCreator?: LockCreatorOptions } = {}) {
    super();
    this.lockCreator = lockCreator;
  }
}
