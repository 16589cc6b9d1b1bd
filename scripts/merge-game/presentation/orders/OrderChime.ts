import { type Entity, TaskPartComponent } from '@quorvane/tesselix/engine';
import { AnimationData } from '@quorvane/tesselix/view';
import { AudioEffectsHelper } from '../toolkit/AudioEffectsHelper';

/** Is heard when the board has got something that orders ask for, but not for what lay there from the start. */
export class OrderChime {
  private _isMuted = true;

  build(changed: readonly Entity[]): AnimationData[][] {
    const isWanted = changed.some((item) => item.getEnabledComponent(TaskPartComponent.KEY)?.isActive);
    const sound = AudioEffectsHelper.create('showGreenMark');
    const groups = isWanted && !this._isMuted ? [[new AnimationData(null, sound)]] : [];
    this._isMuted = false;
    return groups;
  }
}
