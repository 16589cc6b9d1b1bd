import { Component, component, globalEvents, type Skeleton } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { EffectName } from '#scripts/configs/general/sounds';

/** Plays a sound and an animation after a touch of its item; without a sound, neither. No item has it yet. */
@component('interactableItemMetaComponent')
export class interactableItemMetaComponent extends Component {
  anim: Skeleton | null = null;
  musicName: EffectName | '' = '';

  play(): void {
    const { anim, musicName } = this;
    if (!musicName) {
      // "There is no sound."
      console.error('Нету звука');
      return;
    }
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, musicName);
    if (!anim) return;
    anim.onComplete = () => {
      anim.onComplete = null;
      anim.setAnimation(0, 'idle', true);
    };
    anim.setAnimation(0, 'tap', false);
  }
}
