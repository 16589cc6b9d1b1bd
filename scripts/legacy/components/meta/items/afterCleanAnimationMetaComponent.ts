import { Component, component, globalEvents, globals, type Skeleton } from '@quorvane/stage';
import { ActionTasks } from '../RoomEvents';
import { playOnce } from './taskAnimations/playOnce';

/** Gleams as the first cleaning of its room begins, and shines from then on. Not used yet. */
@component('afterCleanAnimationMetaComponent', { menu: 'Ruzid/Main/Items/AfterCleanAnimationComponent' })
export class afterCleanAnimationMetaComponent extends Component {
  spine: Skeleton | null = null;

  override onLoad(): void {
    globalEvents.on(ActionTasks.FIRST_CLEANING, this.animateSheen, this);
    if (globals.currentRoom?.firstCleanComplete) this.animateLighting();
  }

  animateSheen(): void {
    if (this.spine) playOnce(this.spine, 'sheen', () => this.animateLighting());
  }

  animateLighting(): void {
    this.spine?.setAnimation(0, 'lighting', true);
  }
}
