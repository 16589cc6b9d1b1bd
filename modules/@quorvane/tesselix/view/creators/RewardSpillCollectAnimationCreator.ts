import type { Node } from '@quorvane/stage';
import {
  type Animation,
  ChainAnimation,
  DummyAnimation,
  FunctionAnimation,
  GroupAnimation,
} from '../animations';
import type { Reward, RewardCreator, RewardResource } from './RewardCreator';
import type { TargetAnimationCreator } from './TargetAnimationCreator';

/** An icon in its place on the screen, and what it stands for. */
export interface RewardIcon {
  node: Node;
  reward: RewardResource;
}

export interface RewardSpillCollectOptions {
  rewardGenerator: { generate(resources: readonly RewardResource[]): readonly RewardIcon[] };
  /** The first node of its answer is where the icons fly to. */
  targetResolver: { resolveTarget(reward: RewardResource): readonly (Node | null | undefined)[] };
  animationCreator: TargetAnimationCreator;
  /** Plays when all icons of a reward have arrived. */
  handler?: { handle(reward: RewardResource): Animation } | null;
  /** Seconds between two icons of a reward. */
  interval?: number;
  /** How far the icons spread; more of them spread further. */
  rangeFactor?: number;
  /** Holds up nothing that comes after. */
  async?: boolean;
}

/** Spills icons around the place that pays, and lets them fly to where the player keeps them. */
export class RewardSpillCollectAnimationCreator implements RewardCreator {
  constructor(private readonly _options: RewardSpillCollectOptions) {}

  create({ resources }: Reward): Animation {
    const { rewardGenerator, handler, rangeFactor = 20, async: isAsync = false } = this._options;
    const icons = rewardGenerator.generate(resources);
    const spread = Math.log2(icons.length) * rangeFactor;
    const chains = [...nodesByReward(icons)].map(([reward, nodes]) => {
      const flights = nodes.map((node, index) => this._fly(node, reward, index, spread));
      const chain = new ChainAnimation([new GroupAnimation(flights)]);
      if (handler) chain.add(handler.handle(reward));
      return chain;
    });
    return new GroupAnimation([new DummyAnimation(), ...chains], isAsync);
  }

  private _fly(node: Node, reward: RewardResource, index: number, spread: number): Animation {
    const { targetResolver, animationCreator, interval = 0.08 } = this._options;
    const [target] = targetResolver.resolveTarget(reward);
    const options = { delay: interval * index, range: { x: spread, y: spread } };
    const flight = target ? [animationCreator.create(node, target, options)] : [];
    return new ChainAnimation([...flight, new FunctionAnimation(() => node.destroy())]);
  }
}

function nodesByReward(icons: readonly RewardIcon[]): Map<RewardResource, Node[]> {
  const groups = new Map<RewardResource, Node[]>();
  for (const { node, reward } of icons) groups.set(reward, [...(groups.get(reward) ?? []), node]);
  return groups;
}
