import type { Entity } from '../../entities/Entity';

/** Where a board forbids activations. */
export class ActivationEntityPolicy {
  canActivateEntity(_entity: Entity): boolean {
    return false;
  }

  /** Called at the end of every run of the activation system. */
  updateActivationState(): void {}
}
