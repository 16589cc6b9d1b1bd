// How rewards fly from the board to the player.

import { Random } from '@quorvane/corebits';
import { fadeTo, type Node, scaleTo, tween, type Vec2 } from '@quorvane/stage';
import type { Entity } from '../../engine';
import {
  ActionAnimation,
  type Animation,
  ChainAnimation,
  DummyAnimation,
  FunctionAnimation,
  GroupAnimation,
  MoveToNodeAnimation,
  MoveToPositionAnimation,
  ShowAnimation,
} from '../animations';

/** Something that the player gets, and where on the board it comes from. */
export interface RewardResource {
  type: number;
  amount: number;
  /** The node of the cell that the reward comes from. */
  source: Node | null;
  /** The item that gives the reward, and its node. Missing for a sale: sold items vanish in their own way. */
  entity?: Entity;
  entityNode?: Node | null;
}

export interface Reward {
  resources: readonly RewardResource[];
}

/** Shows a reward on its way to the player. */
export interface RewardCreator {
  create(reward: Reward): Animation;
}

export interface FlightOptions {
  /** Seconds. */
  delay?: number;
  /** How far from its place the node can start its flight, to either side. */
  range?: Readonly<Vec2>;
}

/** Shows one node flying to another. */
export abstract class TargetAnimationCreator {
  abstract create(node: Node, target: Node, options?: FlightOptions): Animation;
}

export interface RewardAnimationOptions {
  /** Seconds from appearing to reaching the target. */
  duration?: number;
  /** The factor by which the icon grows on its way. */
  scaleMiddle?: number;
  /** Slides to where its flight starts instead of appearing there. */
  slideAppearance?: boolean;
  /** Degrees at the start and at the end of the flight. */
  rotation?: { from: number; to: number };
}

/** An icon appears somewhere around its place, then flies to its target. */
export class RewardAnimationCreator extends TargetAnimationCreator {
  private readonly _random = new Random();

  constructor(private readonly _options: RewardAnimationOptions = {}) {
    super();
  }

  create(
    node: Node,
    target: Node,
    { delay = 0, range = { x: 50, y: 50 } }: FlightOptions = {},
  ): ChainAnimation {
    const { duration = 0.7 } = this._options;
    return new ChainAnimation([
      this._appear(node, 0.33 * duration, delay, range),
      this._fly(node, target, 0.67 * duration),
    ]);
  }

  private _appear(node: Node, duration: number, delay: number, range: Readonly<Vec2>): Animation {
    const appearance = new GroupAnimation([new ShowAnimation(node, { delay, duration })]);
    const place = {
      x: node.x + this._random.getInteger(-range.x, range.x),
      y: node.y + this._random.getInteger(-range.y, range.y),
    };
    if (this._options.slideAppearance) {
      appearance.add(new MoveToPositionAnimation(node, place, { delay, duration, easing: 'sineOut' }));
    } else node.position = place;
    return appearance;
  }

  private _fly(node: Node, target: Node, duration: number): Animation {
    const { scaleMiddle = 1.5, rotation } = this._options;
    const flight = new GroupAnimation([
      new MoveToNodeAnimation(node, target, { duration, scaleMiddle, fadeOut: true }),
    ]);
    if (rotation) {
      node.angle = rotation.from;
      const turn = (): void => {
        tween(node).to(duration, { angle: rotation.to }).start();
      };
      flight.add(new FunctionAnimation(turn));
    }
    return flight;
  }
}

/** Fades out the items that the reward comes from. Ends with the first of them. */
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

/** An icon in its place on the screen, and what it stands for. */
export interface RewardIcon {
  node: Node;
  reward: RewardResource;
}

export interface RewardSpillCollectOptions {
  rewardGenerator: { generate(resources: readonly RewardResource[]): readonly RewardIcon[] };
  /** The icons fly to the first entry of the list. If that is missing or null, they vanish at once. */
  targetResolver: { resolveTarget(reward: RewardResource): readonly (Node | null | undefined)[] };
  animationCreator: TargetAnimationCreator;
  /** `handle` is called before anything plays. Its animation plays when all icons have arrived. */
  handler?: { handle(reward: RewardResource): Animation } | null;
  /** Seconds between two icons of a reward. */
  interval?: number;
  /** The icons spread by this times the binary logarithm of their number. */
  rangeFactor?: number;
  /** Later animations don't wait for it. */
  async?: boolean;
}

/** Spreads icons around the place that the reward comes from, then lets them fly to their target. */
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
