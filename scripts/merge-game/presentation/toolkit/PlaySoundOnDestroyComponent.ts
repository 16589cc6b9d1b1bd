import { Component, component } from '@quorvane/stage';
import type { EffectName } from '#scripts/configs/general/sounds';
import { playSound } from './AudioEffectsHelper';

/** What flies to a counter is destroyed there, and can be heard then. */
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
