import type { InputState, State } from '@quorvane/tesselix/engine';
import { AnimationData, GameActionBuilder } from '@quorvane/tesselix/view';
import { AudioEffectsHelper } from '../toolkit/AudioEffectsHelper';
import { type TouchAnswerOptions, touchedItem } from './touchedItem';

/** A tapped item is heard. */
export class TouchSoundActionBuilder extends GameActionBuilder {
  constructor(private readonly _options: TouchAnswerOptions) {
    super({});
  }

  override build(state: State<Partial<InputState>> | null): AnimationData[][] {
    const touched = touchedItem(state, this._options);
    return touched?.type === 'raw' ? [[new AnimationData(null, AudioEffectsHelper.create('select'))]] : [];
  }
}
