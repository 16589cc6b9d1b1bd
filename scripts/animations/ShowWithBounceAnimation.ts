import { type EasingName, ease, fadeTo, tween } from '@quorvane/stage';
import { BaseNodeAnimation } from './base/BaseNodeAnimation';

const BASE_DURATION = 1.9;
const START = 0.4;
/** What is added to the scale, for how long. With the start it adds up to nothing. */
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
