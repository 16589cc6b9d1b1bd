import type { Node } from '@quorvane/stage';
import type { RewardResource } from '@quorvane/tesselix/view';
import type { RewardTargetAnimationFactory } from './RewardTargetAnimationFactory';

/** The first that has an answer gives it. */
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
