// Shows two items merging, and the result appearing.

import { ease, fadeIn, moveTo, type Node, scaleTo } from '@quorvane/stage';
import type { Entity, MergeRecord, State } from '../../engine';
import {
  ActionAnimation,
  type Animation,
  ChainAnimation,
  DummyAnimation,
  EntityTransformAnimation,
  FunctionAnimation,
  GroupAnimation,
} from '../animations';
import { SpriteEntityViewComponent } from '../entity-views';
import { AnimationData, GameActionBuilder } from '../game-actions';
import { viewNodeOf } from '../grid';

export interface MergeAnimationOptions {
  /** Seconds. Shorter if no item is further than half its size from the cell. */
  duration?: number;
  minDuration?: number;
  /** Lets later animations start before this one has ended. */
  async?: boolean;
}

/** Moves the merged items together into the cell of the result. */
export class MergeAnimationBuilder extends GameActionBuilder {
  protected readonly _duration: number;
  protected readonly _minDuration: number;
  protected readonly _async: boolean;

  constructor({ duration = 0.1, minDuration = 0.01, async = false }: MergeAnimationOptions = {}) {
    super();
    this._duration = duration;
    this._minDuration = minDuration;
    this._async = async;
  }

  override build(state: State<Partial<MergeRecord>> | null): AnimationData[][] {
    const { cell, mergedEntities } = state?.data ?? {};
    const cellNode = cell && viewNodeOf(cell);
    if (!cellNode || !Array.isArray(mergedEntities)) return [[]];
    const flights = mergedEntities.flatMap((entity: Entity) => {
      const node = viewNodeOf(entity);
      return node ? [{ entity, node }] : [];
    });
    const farthest = Math.max(0, ...flights.map(({ node }) => this._calcDistance(node, cellNode)));
    const duration = Math.max(this._minDuration, this._duration * farthest);
    return [
      flights.map(({ entity, node }) => new AnimationData(entity, this._fly(node, cellNode, duration))),
    ];
  }

  /** Returns the distance as a share of half the node's size, but never more than 1. */
  protected _calcDistance(node: Node, target: Node): number {
    const distance = Math.hypot(node.x - target.x, node.y - target.y);
    return distance === 0 ? 0 : Math.min(1, distance / (Math.max(node.width, node.height) / 2));
  }

  private _fly(node: Node, target: Node, duration: number): Animation {
    node.zIndex = -1;
    const move = ease(moveTo(duration, target.position), 'sineOut');
    const shrink = ease(scaleTo(duration, 0.5), 'backInOut');
    const begin = new FunctionAnimation(() => {
      // An `EntityRenderer` with `nodeActivity: false` creates hidden nodes.
      node.active = true;
      node.pauseInput();
    });
    const flight = new GroupAnimation([new ActionAnimation(move, node), new ActionAnimation(shrink, node)]);
    const end = new FunctionAnimation(() => {
      node.active = false;
    });
    // With `async`, the group is over when its first part is, so `begin` stands outside the chain.
    return new GroupAnimation([begin, new ChainAnimation([flight, end])], this._async);
  }
}

export interface MergeSpawnAnimationOptions {
  /** Seconds of the fade-in. The bounce takes eight times as long. */
  duration?: number;
  /** Lets later animations start before this one has ended. */
  async?: boolean;
  scaleFrom?: number;
  /** The bounce grows to about 1.2 times this scale, and always ends at 1. */
  scaleTo?: number;
  /** How far down the image's pivot moves, as a share of its height, so that it grows out of the ground. */
  anchorShift?: number;
}

/** Lets the result of a merge appear with a bounce. */
export class MergeSpawnAnimationBuilder extends GameActionBuilder {
  private readonly _options: Required<MergeSpawnAnimationOptions>;

  constructor(options: MergeSpawnAnimationOptions = {}) {
    super();
    this._options = {
      duration: 0.1,
      async: false,
      scaleFrom: 0.8,
      scaleTo: 1,
      anchorShift: 0.25,
      ...options,
    };
  }

  override build(state: State<Partial<MergeRecord>> | null): AnimationData[][] {
    const { cell, entity } = state?.data ?? {};
    const cellNode = cell && viewNodeOf(cell);
    const node = entity && viewNodeOf(entity);
    if (!cellNode || !entity || !node) return [[]];
    // The animation doesn't lower the item again; that is up to the game.
    node.zIndex += 1;
    node.position = cellNode.position;
    const picture = node.getComponent(SpriteEntityViewComponent)?.getSprite()?.node;
    return picture ? [[new AnimationData(entity, this._appear(node, picture))]] : [[]];
  }

  private _appear(node: Node, picture: Node): Animation {
    const { duration, async, scaleFrom, scaleTo: bounceScale, anchorShift } = this._options;
    const shift = picture.height * anchorShift;
    const movePivot = (direction: 1 | -1): void => {
      picture.anchorY += direction * anchorShift;
      picture.y += direction * shift;
    };
    picture.scale = scaleFrom;
    movePivot(-1);
    node.opacity = 0;
    const bounce = new EntityTransformAnimation(picture, {
      duration,
      bounceScale,
      delayFactor: 0.5,
    });
    const appearance = new GroupAnimation([new ActionAnimation(fadeIn(duration), node), bounce]);
    const end = new FunctionAnimation(() => movePivot(1));
    // With `async`, the group is over when its first part is. `DummyAnimation` ends at once.
    return new GroupAnimation([new DummyAnimation(), new ChainAnimation([appearance, end])], async);
  }
}
