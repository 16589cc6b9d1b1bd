import type { Node } from '@quorvane/stage';
import type { RewardResource } from '@quorvane/tesselix/view';
import { TweenBuilder } from '../animations/TweenBuilder';
import type { RewardTargetAnimationFactory } from './RewardTargetAnimationFactory';

export class DefaultRewardTargetAnimationFactory implements RewardTargetAnimationFactory {
  createAnimation(_reward: RewardResource, target: Node): TweenBuilder {
    return TweenBuilder.create(target).accept();
  }
}
