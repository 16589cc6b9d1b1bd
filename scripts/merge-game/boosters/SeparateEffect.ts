import { Effect, type World } from '@quorvane/tesselix/engine';
import type { EffectData } from './EffectData';
import { SeparateSystem } from './SeparateSystem';

/** "design-tool-4" gives "design-tool-3", a name without a level nothing that could be made. */
const oneLevelBelow = (type: string): string => {
  const [, line, level] = /^(.+-)(\d+)$/.exec(type) ?? [];
  return line ? `${line}${Number(level) - 1}` : '';
};

/** Two items of the level below. */
export class SeparateEffect extends Effect {
  constructor(private readonly _data: EffectData) {
    super();
  }

  override apply(world: World): boolean {
    world.setState(SeparateSystem.STATE_DO_SEPARATE, {
      ...this._data,
      targetEntityType: oneLevelBelow(this._data.entityB.type),
      source: 'SeparateEffect',
      soundName: 'effectSeparate',
    });
    return true;
  }
}
