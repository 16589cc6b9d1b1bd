// How rewards fly to where the player keeps them.

import {
  bezierTo,
  delay,
  type EasingName,
  ease,
  moveTo,
  type Node,
  parallel,
  rotateTo,
  scaleTo,
  sequence,
  set,
  type Vec2,
} from '@quorvane/stage';
import { type NodeAnimation, playTween } from './NodeAnimation';

export interface RewardFlyOptions {
  rewardNode?: Node | null;
  /** Without a target, the reward is destroyed at once. */
  flyTo?: Node | false | null;
  /** Flies in a high curve. */
  jump?: boolean;
  /** Stretches the flight, but not the delay before it. */
  speedFactor?: number;
  /** The node's scale in flight, 1 if left out. On the way, the node gets a little larger and smaller. */
  scaleFactor?: number;
  /** Multiplies `scaleFactor`. */
  scaleFactorEnd?: number;
  /** Seconds. */
  delay?: number;
  /** Keeps the scale until late in the flight. */
  scaleDelay?: boolean;
}

/** How much higher the curve's middle point lies if the reward jumps. */
const JUMP = 400;
/** Seconds, at a speed factor of 1. */
const FLIGHT = 1.5;
/** Seconds to wait, to grow and to shrink. */
const SCALING = { soon: [0, 0.7, 0.8], late: [1.125, 0.1875, 0.1875] } as const;

/**
 * Flies a reward to where the player keeps it and destroys it there: its label listens for language changes
 * and would keep its old window in memory.
 */
export class RewardFlyAnimation implements NodeAnimation {
  /** Above everything else. */
  protected readonly _ANIMATIONS_GROUP = 'topCamera';

  constructor(protected readonly _options: RewardFlyOptions) {}

  getFlyTo(): Node | null {
    return this._options.flyTo || null;
  }

  async run(): Promise<void> {
    const { rewardNode } = this._options;
    const flyTo = this.getFlyTo();
    if (!flyTo?.isValid) {
      rewardNode?.destroy();
      return;
    }
    if (!rewardNode?.isValid) return;
    const end = endOf(rewardNode, flyTo);
    rewardNode.group = this._ANIMATIONS_GROUP;
    await this._fly(rewardNode, end);
  }

  protected _fly(rewardNode: Node, end: Vec2): Promise<void> {
    const { jump, scaleDelay } = this._options;
    const { speedFactor, scaleFactor, scaleFactorEnd, delay: wait } = this._options;
    const stretch = speedFactor || 1;
    const scale = (scaleFactor || 1) * (scaleFactorEnd || 1);
    const [hold, grow, shrink] = SCALING[scaleDelay ? 'late' : 'soon'];
    // Halfway between the parent's origin and the target, wherever the reward itself is.
    const middle = { x: end.x / 2, y: end.y / 2 + (jump ? JUMP : 0) };
    return playTween(rewardNode, (motion, { position }) => {
      if (wait) motion.delay(wait);
      motion
        .append(
          parallel(
            sequence(
              ...(hold ? [delay(hold * stretch)] : []),
              ease(scaleTo(grow * stretch, 1.2 * scale), 'sineOut'),
              ease(scaleTo(shrink * stretch, 0.9 * scale), 'sineIn'),
              set<Node>({ opacity: 0 }),
            ),
            ease(bezierTo(FLIGHT * stretch, position, middle, end), 'sineOut'),
          ),
        )
        .removeSelf(true);
    });
  }
}

/** Returns the target's position in the coordinates of the node's parent. */
function endOf({ parent }: Node, target: Node): Vec2 {
  if (!parent) return { x: 0, y: 0 };
  return parent.toLocal(target.parent ? target.parent.toWorld(target.position) : target.position);
}

const SCALES: readonly [seconds: number, x: number, y: number, easing: EasingName][] = [
  [0.3, 1, 1.1, 'sineIn'],
  [0.1, 0.7, 0.6, 'sineOut'],
  [0.067, 0.6, 0.2, 'sineIn'],
];
/** The card first flies this far to the left. */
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
            // `rotateTo` turns clockwise.
            sequence(ease(rotateTo(0.217, -5), 'sineOut'), ease(rotateTo(0.217, 21), 'sineIn')),
            sequence(ease(moveTo(0.233, { x: x + ASIDE, y }), 'sineOut'), ease(moveTo(0.233, end), 'sineIn')),
          ),
        )
        .removeSelf(true);
    });
  }
}
