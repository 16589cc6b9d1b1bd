// Animations that move, scale and fade nodes.

import {
  type Action,
  type ActionTag,
  delay,
  type Easing,
  type EasingName,
  ease,
  fadeIn,
  fadeOut,
  type Movable,
  moveTo,
  type Node,
  run,
  scaleBy,
  scaleTo,
  sequence,
  type Tween,
  tween,
  type Vec2,
  vec2,
} from '@quorvane/stage';
import { Animation } from './Animation';

/**
 * Runs an action on a node. Code that stops the action must also call `skip`: a stopped action never reports
 * its end, for which other animations wait.
 */
export class ActionAnimation extends Animation {
  private _action: Action | null = null;
  private _target: Node | null = null;
  private _tag: ActionTag | undefined;

  constructor(action: Action | null = null, target: Node | null = null) {
    super();
    if (action && target) this.addAction(action, target);
  }

  /** Replaces an earlier action. The action can be stopped on the node by its tag; 0 means no tag. */
  addAction(action: Action, target: Node, tag: ActionTag = 0): void {
    this._action = action;
    this._target = target;
    this._tag = tag || undefined;
  }

  override run(): Promise<void> {
    if (this._action && this._target) run(this._target, this._action, this._tag).then(this._resolve);
    else this._resolve();
    return this.wait;
  }
}

/** Plays a tween on a node. `stop` lets waiting animations go on, but the tween plays to its end. */
export class TweenAnimation extends Animation {
  constructor(
    protected _tween: Tween<Node> | null = null,
    protected readonly _target: Node | null = null,
  ) {
    super();
  }

  override run(): Promise<void> {
    if (this._target) this._tween?.on(this._target);
    if (this._tween) this._tween.start().finished.then(this._resolve);
    else this._resolve();
    return this.wait;
  }
}

/** Adds a delay, unless it is 0: that would cost a frame, but a touch has to be answered in this one. */
export const delayed = <T extends object>(tween: Tween<T>, seconds: number): Tween<T> =>
  seconds > 0 ? tween.delay(seconds) : tween;

/** Times in seconds. */
export interface MoveOptions {
  delay?: number;
  duration?: number;
  easing?: EasingName | Easing;
  /** The node grows by this factor on the way and returns to its own scale. */
  scaleMiddle?: number;
  /** The node vanishes as it arrives. */
  fadeOut?: boolean;
}

/** Moves a node to a position, given in the space of its parent. */
export class MoveToPositionAnimation extends TweenAnimation {
  constructor(
    protected readonly _node: Node,
    private readonly _position: Readonly<Vec2>,
    private readonly _options: MoveOptions = {},
  ) {
    super(null, _node);
  }

  /** Called when the animation starts. */
  protected _getPosition(): Readonly<Vec2> {
    return this._position;
  }

  override run(): Promise<void> {
    const { delay: wait = 0, duration = 0.4, easing = 'sineIn' } = this._options;
    const parts = [ease(moveTo(duration, this._getPosition()), easing)];
    if (this._options.scaleMiddle) parts.push(this._scaleUp(duration, this._options.scaleMiddle));
    if (this._options.fadeOut) parts.push(sequence(delay(0.97 * duration), fadeOut(0.03 * duration)));
    this._tween = delayed(tween(this._node), wait).parallel(...parts);
    return super.run();
  }

  private _scaleUp(duration: number, factor: number): Action {
    const { scaleX, scaleY } = this._node;
    return sequence(
      ease(scaleBy(0.6 * duration, factor), 'sineInOut'),
      ease(scaleTo(0.4 * duration, scaleX, scaleY), 'sineInOut'),
    );
  }
}

/** Moves a node to where another one is when it starts. */
export class MoveToNodeAnimation extends MoveToPositionAnimation {
  constructor(
    node: Node,
    private readonly _destination: Node,
    options: MoveOptions = {},
  ) {
    super(node, vec2(0, 0), options);
  }

  protected override _getPosition(): Readonly<Vec2> {
    const point = this._destination.toWorld(vec2(0, 0));
    return this._node.parent?.toLocal(point) ?? point;
  }
}

/** Nodes have no depth, so scaling them along `Z` changes nothing. */
export const Axis = { X: 'X', Y: 'Y', Z: 'Z' } as const;
export type Axis = keyof typeof Axis;

/** Times in seconds. */
export interface SeparateAxisScaleOptions {
  scale?: number;
  duration?: number;
  delay?: number;
  easing?: EasingName;
}

/** Scales a node along one axis. */
export class SeparateAxisScaleAnimation extends TweenAnimation {
  static readonly Axis = Axis;
  static readonly DefaultOptions = { scale: 1, duration: 0.1, delay: 0, easing: 'linear' } as const;

  constructor(node: Node, axis: Axis, options: SeparateAxisScaleOptions = {}) {
    const { scale, duration, delay, easing } = { ...SeparateAxisScaleAnimation.DefaultOptions, ...options };
    const end = { [`scale${axis}`]: scale } as Movable<Node>;
    super(delayed(tween<Node>(), delay).to(duration, end, { easing }), node);
  }
}

/** Times in seconds. */
export interface ShowOptions {
  delay?: number;
  duration?: number;
  /** The node also grows from nothing to its full size. */
  scaleIn?: boolean;
}

/** Fades a node in, from the opacity that it has at the start. */
export class ShowAnimation extends TweenAnimation {
  constructor(
    private readonly _node: Node,
    private readonly _options: ShowOptions = {},
  ) {
    super(null, _node);
  }

  override run(): Promise<void> {
    const { delay = 0, duration = 0.2, scaleIn = false } = this._options;
    this._tween = delayed(tween(this._node), delay);
    if (scaleIn) {
      this._node.scale = 0;
      this._tween.parallel(ease(scaleTo(duration, 1), 'backOut'), fadeIn(0.3 * duration));
    } else this._tween.append(fadeIn(duration));
    return super.run();
  }
}
