// The animations that a prefab offers, and the components that play them.

import { Random } from '@quorvane/corebits';
import { Component, component, director, frameNumber, reportRejection } from '@quorvane/stage';
import { type Animation, play } from '../animations';
import { ViewComponent } from '../grid/ViewComponent';
import type { AnimationItem } from './AnimationItem';

/** The animations that a prefab offers. */
@component('AnimationFactoryComponent', { menu: 'Tesselix/AnimationFactoryComponent' })
export class AnimationFactoryComponent extends ViewComponent {
  _items: AnimationItem[] = [];

  get items(): readonly AnimationItem[] {
    return this._items;
  }

  getAnimationItem(key: string): AnimationItem | null {
    return this.getAnimationItems(key)[0] ?? null;
  }

  getAnimationItems(key: string): AnimationItem[] {
    return this._items.filter((item) => item.key === key && item.hasAnimation());
  }
}

/** Keeps an idle animation going: without a break, or again and again after random pauses. */
@component('IdleAnimator', { menu: 'Playrig/IdleAnimator' })
export class IdleAnimator extends ViewComponent {
  #item: AnimationItem | null = null;
  #animation: Animation | null = null;
  #next: (() => void) | null = null;

  /** Does nothing if the animation is already scheduled. */
  scheduleAnimation(item: AnimationItem): void {
    if (item === this.#item) return;
    const loop = item.delayFrom === 0 && item.delayTo === 0;
    this.#cancelNext();
    this.#item = item;
    this.#animation = item.create({ loop });
    if (loop) play(this.#animation);
    else this.#playAfterPause(item, this.#animation);
  }

  /**
   * Stops the idle animation. It stays scheduled if it may not be stopped (`idle`), or if it consists of
   * frames that aren't playing now (`active`).
   */
  async resetAnimation(): Promise<void> {
    const animation = this.#animation;
    if (!animation?.active || !animation.idle) return;
    // Cleared before the animation has stopped, since it may be scheduled again in the meantime.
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

/** Plays the animations of its node by key. */
@component('AnimationControllerComponent')
export class AnimationControllerComponent extends Component {
  /**
   * Resolves when the animation has played, and the next one too if that is to be waited for. An idle
   * animation is only scheduled.
   */
  async run(key: string): Promise<void> {
    const idleAnimator = this.getComponent(IdleAnimator);
    const factory = this.getComponent(AnimationFactoryComponent);
    if (!factory) return;
    const item = factory.getAnimationItem(key);
    if (!item) {
      console.warn(`No animation item by key '${key}'`);
      return;
    }
    if (item.idle) {
      if (idleAnimator) idleAnimator.scheduleAnimation(item);
      else console.warn('No IdleAnimator');
      return;
    }
    this.stop();
    const frame = frameNumber();
    await play(item.create());
    if (!item.hasNextAnimation()) return;
    const next = this.#runNext(item.nextAnimation, frame);
    if (item.waitNextAnimation) await next;
  }

  /** Ends the idle animation. */
  stop(): void {
    reportRejection(this.getComponent(IdleAnimator)?.resetAnimation());
  }

  /** Lets a frame pass first: an instant animation that leads back to itself would freeze the game. */
  async #runNext(key: string, lastFrame: number): Promise<void> {
    if (frameNumber() === lastFrame) await new Promise<void>((resolve) => director.afterUpdate(resolve));
    if (this.isValid) await this.run(key);
  }
}
