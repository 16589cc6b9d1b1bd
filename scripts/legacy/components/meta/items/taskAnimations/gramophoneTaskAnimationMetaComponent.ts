import { component, globalEvents, type Skeleton } from '@quorvane/stage';
import { ActionTasks } from '../../RoomEvents';
import { itemTaskAnimationMetaComponent } from './itemTaskAnimationMetaComponent';
import { playOnce } from './playOnce';

/** A gramophone that the room turns on and off. */
@component('gramophoneTaskAnimationMetaComponent', {
  menu: 'Ruzid/Main/Items/TaskAnimations/GramophoneTaskAnimationMetaComponent',
})
export class gramophoneTaskAnimationMetaComponent extends itemTaskAnimationMetaComponent {
  animation: Skeleton | null = null;
  _isAnimating = false;

  override onLoad(): void {
    super.onLoad();
    globalEvents.on(ActionTasks.START_GRAMOPHONE, this.startGramophone, this);
    globalEvents.on(ActionTasks.STOP_GRAMOPHONE, this.stopGramophone, this);
  }

  startGramophone(): void {
    this.change('musicStart', (animation) => animation.setAnimation(0, 'musicIdle', true));
  }

  stopGramophone(): void {
    this.change('musicEnd', ({ node }) => {
      node.active = false;
    });
  }

  private change(name: string, onEnd: (animation: Skeleton) => void): void {
    const { animation } = this;
    if (this._isAnimating || !animation) return;
    this._isAnimating = true;
    animation.node.active = true;
    playOnce(animation, name, () => {
      this._isAnimating = false;
      onEnd(animation);
    });
  }
}
