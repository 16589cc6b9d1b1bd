// How nodes appear.

import { type EasingName, ease, fadeTo, Layout, type Node, tween } from '@quorvane/stage';
import { BaseNodeAnimation, type NodeAnimation, playTween } from './NodeAnimation';

interface ShowOptions {
  target: Node;
  /** Seconds. */
  startDelay?: number;
}

/** The node appears slightly too large, then settles. */
export class ShowAnimationHM implements NodeAnimation {
  constructor(private readonly options: ShowOptions) {}

  run(): Promise<void> {
    const { target, startDelay = 0 } = this.options;
    return playTween(target, (motion) =>
      motion
        .set({ active: true, scaleX: 1.1, scaleY: 1.1, opacity: 0 })
        .delay(startDelay)
        // Content added during the delay must be laid out before it is seen.
        .call(() => {
          for (const layout of target.getComponentsInChildren(Layout)) layout.refresh();
        })
        .set({ opacity: 255 })
        .to(0.25, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }),
    );
  }
}

/** Seconds: the sum of the times in `BOUNCES`. */
const BASE_DURATION = 1.9;
/** How much too large the node is at first. */
const START = 0.4;
/** Changes of the scale and how long they take. Together with `START` they add up to 0. */
const BOUNCES: readonly [change: number, time: number, easing: EasingName][] = [
  [-0.7, 0.5, 'sineIn'],
  [0.5, 0.42, 'sineOut'],
  [-0.3, 0.43, 'sineIn'],
  [0.2, 0.35, 'sineOut'],
  [-0.1, 0.2, 'sineInOut'],
];

/** The node appears and wobbles like a jelly. */
export class ShowWithBounceAnimation extends BaseNodeAnimation {
  async run(): Promise<void> {
    const { _target: target, _amplitude: amplitude } = this;
    if (!target.isValid) return;
    const unit = this._calculateTimescale(BASE_DURATION, this._duration);
    const wobble = tween(target);
    for (const [change, time, easing] of BOUNCES) {
      const by = change * amplitude;
      wobble.by(time * unit, { scaleX: by, scaleY: by }, { easing });
    }
    const motion = this._tween
      .set({ opacity: 0, active: true })
      .call(() => target.setScale(target.scaleX + START * amplitude, target.scaleY + START * amplitude));
    if (this._delay > 0) motion.delay(this._delay);
    await motion.parallel(ease(fadeTo(this._duration, 255), 'sineOut'), wobble).start().finished;
  }
}

/** Shows a speech bubble long enough to be read, then hides it. Not used yet. */
export class ChatBubbleAnimation implements NodeAnimation {
  constructor(private readonly options: { bubbleNode?: Node | null }) {}

  run(): Promise<void> {
    return playTween(this.options.bubbleNode, (motion) =>
      motion
        .set({ scaleX: 0, scaleY: 0 })
        .delay(0.4)
        .to(0.4, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' })
        .delay(4)
        .to(0.3, { scaleX: 0, scaleY: 0 }, { easing: 'backIn' }),
    );
  }
}
