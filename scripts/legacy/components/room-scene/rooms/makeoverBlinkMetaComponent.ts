import { Component, component, type Skeleton } from '@quorvane/stage';

@component('makeoverBlinkMetaComponent')
export class makeoverBlinkMetaComponent extends Component {
  /** Seconds. */
  delay = 0;
  /** Seconds. */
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
