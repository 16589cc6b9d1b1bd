import { AccumulateComponent, type EntityRecord, type State } from '@quorvane/tesselix/engine';
import type { GameActionBuilder } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import { SoundDecoratorActionBuilder, type SoundDecoratorOptions } from './SoundDecoratorActionBuilder';

export interface AccumulateSoundOptions extends SoundDecoratorOptions {
  /** By the value that was reached. */
  accumulateSounds?: Readonly<Record<number, EffectName | undefined>>;
}

/** Each step of filling up can have its own sound. */
export class AccumulateSoundDecoratorActionBuilder extends SoundDecoratorActionBuilder {
  private readonly _accumulateSounds: NonNullable<AccumulateSoundOptions['accumulateSounds']>;

  constructor(
    builder: GameActionBuilder,
    { accumulateSounds = {}, ...options }: AccumulateSoundOptions = {},
  ) {
    super(builder, options);
    this._accumulateSounds = accumulateSounds;
  }

  protected override _getSound(state: State<readonly EntityRecord[]> | null): EffectName | null | undefined {
    for (const { entity } of state?.data ?? []) {
      const value = entity?.getEnabledComponent(AccumulateComponent.KEY)?.currentValue;
      if (value) return this._accumulateSounds[value];
    }
    return this._sound;
  }
}
