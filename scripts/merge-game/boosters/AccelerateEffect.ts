import { Effect, type World } from '@quorvane/tesselix/engine';
import { AccelerateSystem } from './AccelerateSystem';
import type { EffectData } from './EffectData';

/** Less to wait for. */
export class AccelerateEffect extends Effect {
  constructor(private readonly _data: EffectData) {
    super();
  }

  override apply(world: World): boolean {
    world.setState(AccelerateSystem.STATE_DO_ACCELERATE, this._data);
    return true;
  }
}
