import { AbstractFactory } from '@quorvane/corebits';
import type { World } from '../entities/World';

/** A change to the world that is picked by name and applied once. */
export class Effect {
  /** Returns whether the effect was applied. This base class changes nothing and always returns true. */
  apply(_world: World): boolean {
    return true;
  }
}

export class EffectFactory extends AbstractFactory<Effect> {}
