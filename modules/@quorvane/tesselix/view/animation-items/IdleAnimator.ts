import { Random } from '@quorvane/corebits';
import { component } from '@quorvane/stage';
import { type Animation, play } from '../animations';
import { ViewComponent } from '../grid/ViewComponent';
import type { AnimationItem } from './AnimationItem';

/** Keeps an idle animation going: without a break, or again and again after random pauses. */
@component('IdleAnimator', { menu: 'Playrig/IdleAnimator' })
export class IdleAnimator extends ViewComponent {
  #item: AnimationItem | null = null;
  #animation: Animation | null = null;
  #next: (() => void) | null = null;

  /** The one that is going already just goes on. */
  scheduleAnimation(item: AnimationItem): void {
    if (item === this.#item) return;
    const loop = item.delayFrom === 0 && item.delayTo === 0;
    this.#cancelNext();
    this.#item = item;
    this.#animation = item.create({ loop });
    if (loop) play(this.#animation);
    else this.#playAfterPause(item, this.#animation);
  }

  /** Stops it, if it is still what the node shows. */
  async resetAnimation(): Promise<void> {
    const animation = this.#animation;
    if (!animation?.active || !animation.idle) return;
    // Forgotten before the stop is through: it may be asked for again meanwhile.
    this.#cancelNext();
    this.#item = null;
    this.#animation = null;
    await animation.stop(true);
  }

  #playAfterPause(item: AnimationItem, animation: Animation): void {
    this.#next = () => {
      play(animation);
      this.#playAfterPause(item, animation);
    };
    this.scheduleOnce(this.#next, new Random().getFloat(item.delayFrom, item.delayTo));
  }

  #cancelNext(): void {
    if (this.#next) this.unschedule(this.#next);
    this.#next = null;
  }
}
