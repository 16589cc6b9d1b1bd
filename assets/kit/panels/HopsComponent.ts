import { Component, component, ease, repeat, run, Sprite, scaleTo, sequence } from '@quorvane/stage';

/** Seconds from one round of hops to the next. In between, nothing has to be redrawn, which saves battery. */
const INTERVAL = 10;

/** Now and then, makes its node swell and shrink three times, while its sprite has a picture. */
@component('HopsComponent')
export class HopsComponent extends Component {
  override onEnable(): void {
    // The first round begins after a second.
    this.schedule(this.#hop, INTERVAL, Number.POSITIVE_INFINITY, 1);
  }

  override onDisable(): void {
    this.unschedule(this.#hop);
  }

  readonly #hop = (): void => {
    if (!this.getComponent(Sprite)?.spriteFrame) return;
    const once = sequence(ease(scaleTo(0.2, 1.08), 'sineOut'), ease(scaleTo(0.25, 1), 'sineIn'));
    void run(this.node, repeat(once, 3));
  };
}
