// Sounds of the board.

import { Component, component, globalEvents } from '@quorvane/stage';
import { FunctionAnimation } from '@quorvane/tesselix/view';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { EffectName } from '#scripts/configs/general/sounds';

export const playSound = (name: EffectName): void => globalEvents.emit(InterfaceEvents.PLAY_SOUND, name);

/** Creates sounds as steps of an animation. The next steps don't wait for their end. */
export const AudioEffectsHelper = {
  create: (soundName: EffectName): FunctionAnimation => new FunctionAnimation(() => playSound(soundName)),
};

/** Plays a sound when a node that flew to a counter is destroyed there. */
@component('PlaySoundOnDestroyComponent', { menu: 'MergeGame/PlaySoundOnDestroyComponent' })
export class PlaySoundOnDestroyComponent extends Component {
  _soundName: EffectName | '' = '';

  setSoundName(name: EffectName): void {
    this._soundName = name;
  }

  override onDestroy(): void {
    if (this._soundName) playSound(this._soundName);
  }
}
