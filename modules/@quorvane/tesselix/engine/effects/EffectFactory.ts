import { AbstractFactory } from '@quorvane/corebits';
import type { World } from '../entities/World';

/** A change to the world that is picked by name and applied once. */
export class Effect {
  /** Returns true once it is applied. */
  apply(_world: World): boolean {
    return true;
  }
}

export class EffectFactory extends AbstractFactory<Effect> {}
