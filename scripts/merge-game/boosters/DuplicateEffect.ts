import { Effect, type World } from '@quorvane/tesselix/engine';
import type { EffectData } from './EffectData';
import { SeparateSystem } from './SeparateSystem';

/** Two items like the one that there was. */
export class DuplicateEffect extends Effect {
  constructor(private readonly _data: EffectData) {
    super();
  }

  override apply(world: World): boolean {
    world.setState(SeparateSystem.STATE_DO_SEPARATE, {
      ...this._data,
      targetEntityType: this._data.entityB.type,
      source: 'DuplicateEffect',
      soundName: 'effectDuplicate',
    });
    return true;
  }
}
