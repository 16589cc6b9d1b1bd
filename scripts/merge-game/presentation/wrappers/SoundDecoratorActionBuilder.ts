import type { State } from '@quorvane/tesselix/engine';
import { AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import type { EffectName } from '#scripts/configs/general/sounds';
import { AudioEffectsHelper } from '../toolkit/AudioEffectsHelper';

export interface SoundDecoratorOptions {
  sound?: EffectName | null;
}

/** A sound that starts together with what the inner builder shows. */
export class SoundDecoratorActionBuilder extends GameActionBuilder {
  protected readonly _sound: EffectName | null;

  constructor(
    protected readonly _builder: GameActionBuilder,
    { sound = null }: SoundDecoratorOptions = {},
  ) {
    super({});
    this._sound = sound;
  }

  override build(state: State | null): AnimationData[][] {
    const sound = this._getSound(state);
    const groups = this._builder.build(state);
    return sound ? [...groups, [new AnimationData(null, AudioEffectsHelper.create(sound))]] : groups;
  }

  protected _getSound(_state: State | null): EffectName | null | undefined {
    return this._sound;
  }
}
