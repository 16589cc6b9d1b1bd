import { component, globalEvents, type Skeleton } from '@quorvane/stage';
import { ActionTasks } from '../../RoomEvents';
import { itemTaskAnimationMetaComponent } from './itemTaskAnimationMetaComponent';
import { playOnce } from './playOnce';

/** A fountain that the story turns on. */
@component('fountainTaskAnimationMetaComponent', {
  menu: 'Ruzid/Main/Items/TaskAnimations/FountainTaskAnimationMetaComponent',
})
export class fountainTaskAnimationMetaComponent extends itemTaskAnimationMetaComponent {
  animation: Skeleton | null = null;
  _isAnimating = false;

  override onLoad(): void {
    super.onLoad();
    globalEvents.on(ActionTasks.START_FOUNTAIN, this.startFountain, this);
  }

  startFountain(): void {
    const { animation } = this;
    if (this._isAnimating || !animation) return;
    this._isAnimating = true;
    animation.node.active = true;
    playOnce(animation, 'start', () => {
      this._isAnimating = false;
      animation.setAnimation(0, 'idle', true);
    });
  }
}
