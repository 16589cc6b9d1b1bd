import type { Node } from '@quorvane/stage';
import type { RewardResource } from '@quorvane/tesselix/view';

/** How the place where a reward arrives answers. */
export interface RewardTargetAnimationFactory {
  createAnimation(reward: RewardResource, target: Node): { run(): Promise<unknown> } | null;
}
