import { Component, component, director, frameNumber, reportRejection } from '@quorvane/stage';
import { play } from '../animations';
import { AnimationFactoryComponent } from './AnimationFactoryComponent';
import { IdleAnimator } from './IdleAnimator';

/** Plays the animations of its node by key. */
@component('AnimationControllerComponent')
export class AnimationControllerComponent extends Component {
  /** Resolves when it has played, with what follows it if that is to be waited for. */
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

  /** One that takes no time and leads back to itself would otherwise never let a frame come. */
  async #runNext(key: string, lastFrame: number): Promise<void> {
    if (frameNumber() === lastFrame) await new Promise<void>((resolve) => director.afterUpdate(resolve));
    if (this.isValid) await this.run(key);
  }
}
