import { type Node, tween } from '@quorvane/stage';
import type { RewardResource } from '@quorvane/tesselix/view';
import { TweenAnimation } from '../animations/TweenAnimation';
import { TweenBuilder } from '../animations/TweenBuilder';

/** Creates the animation with which a reward's target responds when it arrives. */
export interface RewardTargetAnimationFactory {
  createAnimation(reward: RewardResource, target: Node): { run(): Promise<unknown> } | null;
}

export class DefaultRewardTargetAnimationFactory implements RewardTargetAnimationFactory {
  createAnimation(_reward: RewardResource, target: Node): TweenBuilder {
    return TweenBuilder.create(target).accept();
  }
}

/** Seconds, and the angle at their end. */
const TURNS = [
  [0.1, 3],
  [0.07, -2],
  [0.06, 4],
  [0.07, -2],
  [0.13, 0],
] as const;
/** Seconds, and the scale at their end. */
const SCALES = [
  [0.17, 1.2],
  [0.06, 1.2],
  [0.2, 0.9],
  [0.14, 1],
] as const;

/** Shakes the icon of a counter. Because of the tag, `wiggleIcon` doesn't shake it again meanwhile. */
export class ResourceRewardTargetAnimationFactory implements RewardTargetAnimationFactory {
  createAnimation(_reward: RewardResource, target: Node): TweenAnimation {
    const turn = tween<Node>();
    for (const [seconds, angle] of TURNS) turn.to(seconds, { angle });
    const grow = tween<Node>();
    for (const [seconds, scale] of SCALES) grow.to(seconds, { scaleX: scale, scaleY: scale });
    return new TweenAnimation(tween(target).parallel(turn, grow).tag('wiggleAction'));
  }
}

/** Uses the first factory that returns an animation. */
export class CompositeRewardTargetAnimationFactory implements RewardTargetAnimationFactory {
  constructor(private readonly factories: readonly RewardTargetAnimationFactory[]) {}

  createAnimation(reward: RewardResource, target: Node): { run(): Promise<unknown> } | null {
    for (const factory of this.factories) {
      const animation = factory.createAnimation(reward, target);
      if (animation) return animation;
    }
    return null;
  }
}
