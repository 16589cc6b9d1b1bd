import { Component, component, type Skeleton } from '@quorvane/stage';

/** Lets the eyes blink at regular intervals. */
@component('makeoverBlinkMetaComponent')
export class makeoverBlinkMetaComponent extends Component {
  /** Seconds before the first interval begins. */
  delay = 0;
  /** Seconds between two blinks. */
  interval = 5;
  /** Their default animation is the blink. */
  eyes: Skeleton | null = null;

  override onLoad(): void {
    const blink = (): void => {
      if (this.eyes) this.eyes.setAnimation(0, this.eyes.defaultAnimation, false);
    };
    this.schedule(blink, this.interval, Number.POSITIVE_INFINITY, this.delay + this.interval);
  }
}
