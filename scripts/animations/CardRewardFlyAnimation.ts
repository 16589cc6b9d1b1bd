import {
  type EasingName,
  ease,
  moveTo,
  type Node,
  parallel,
  rotateTo,
  scaleTo,
  sequence,
  type Vec2,
} from '@quorvane/stage';
import { playTween } from './base/playTween';
import { RewardFlyAnimation } from './RewardFlyAnimation';

const SCALES: readonly [seconds: number, x: number, y: number, easing: EasingName][] = [
  [0.3, 1, 1.1, 'sineIn'],
  [0.1, 0.7, 0.6, 'sineOut'],
  [0.067, 0.6, 0.2, 'sineIn'],
];
const ASIDE = -80;

/** A card is flung aside and then into the album. */
export class CardRewardFlyAnimation extends RewardFlyAnimation {
  protected override _fly(rewardNode: Node, end: Vec2): Promise<void> {
    const { delay: wait } = this._options;
    return playTween(rewardNode, (motion, { x, y }) => {
      if (wait) motion.delay(wait);
      motion
        .append(
          parallel(
            sequence(...SCALES.map(([seconds, x, y, easing]) => ease(scaleTo(seconds, x, y), easing))),
            // Clockwise.
            sequence(ease(rotateTo(0.217, -5), 'sineOut'), ease(rotateTo(0.217, 21), 'sineIn')),
            sequence(ease(moveTo(0.233, { x: x + ASIDE, y }), 'sineOut'), ease(moveTo(0.233, end), 'sineIn')),
          ),
        )
        .removeSelf();
    });
  }
}
