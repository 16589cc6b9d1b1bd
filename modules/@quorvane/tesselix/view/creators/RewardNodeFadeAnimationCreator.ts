import { fadeTo, type Node, scaleTo } from '@quorvane/stage';
import { ActionAnimation, type Animation, GroupAnimation } from '../animations';
import type { Reward, RewardCreator } from './RewardCreator';

/** Lets the items that pay vanish. Over with the first of them. */
export class RewardNodeFadeAnimationCreator implements RewardCreator {
  constructor(
    private readonly _fadeTo = 0,
    private readonly _scaleTo = 1.25,
    private readonly _duration = 0.17,
  ) {}

  create({ resources }: Reward): Animation {
    const nodes = resources.flatMap(({ entityNode }) => entityNode ?? []);
    return new GroupAnimation(
      nodes.map((node) => this._vanish(node)),
      true,
    );
  }

  private _vanish(node: Node): Animation {
    return new GroupAnimation([
      new ActionAnimation(fadeTo(this._duration, this._fadeTo), node),
      new ActionAnimation(scaleTo(this._duration, this._scaleTo), node),
    ]);
  }
}
