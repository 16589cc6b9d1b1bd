import { type Node, record } from '@quorvane/stage';
import type { Animation } from '../animations';
import { SpineAnimationItem } from './SpineAnimationItem';
import {
  type AnimationItemOptions,
  ClipAnimationItem,
  ComponentSubAnimationItem,
  SpriteAnimationItem,
  SpriteAtlasAnimationItem,
  type SubAnimationItem,
} from './SubAnimationItem';

/** In the order of `AnimationItemType`, without `none`. */
const KINDS: readonly (new () => SubAnimationItem)[] = [
  ClipAnimationItem,
  SpineAnimationItem,
  SpriteAnimationItem,
  SpriteAtlasAnimationItem,
  ComponentSubAnimationItem,
];

export enum AnimationItemType {
  none,
  clip,
  spine,
  sprite,
  spriteAtlas,
  component,
}

type Fields = Pick<
  AnimationItem,
  | '_idle'
  | '_overrideCurrent'
  | '_delayFrom'
  | '_delayTo'
  | '_key'
  | '_targetNode'
  | '_animationItem'
  | '_nextAnimation'
  | '_waitNextAnimation'
>;

/** An animation of a prefab, found by its key. */
@record
export class AnimationItem {
  /** Whether it only fills the pauses between other animations. */
  _idle = false;
  /** Whether it can interrupt the current animation. */
  _overrideCurrent = true;
  /** The shortest time from one start of an idle animation to the next, in seconds. */
  _delayFrom = 0;
  /** The longest such time, in seconds. If both are 0, the animation loops. */
  _delayTo = 0;
  _key = '';
  _targetNode: Node | null = null;
  _animationItem: SubAnimationItem | null = null;
  /** The key of the animation that follows. Ignored for idle animations. */
  _nextAnimation = '';
  /** Whether this animation ends only when the next one does. */
  _waitNextAnimation = false;

  constructor(fields: Partial<Fields> = {}) {
    Object.assign(this, fields);
    if (this._animationItem) this._animationItem.targetNode ??= this._targetNode;
  }

  get idle(): boolean {
    return this._idle;
  }
  get delayFrom(): number {
    return this._delayFrom;
  }
  get delayTo(): number {
    return this._delayTo;
  }
  get key(): string {
    return this._key;
  }
  get nextAnimation(): string {
    return this._nextAnimation;
  }
  get waitNextAnimation(): boolean {
    return this._waitNextAnimation;
  }

  get targetNode(): Node | null {
    return this._targetNode;
  }
  set targetNode(node: Node | null) {
    this._targetNode = node;
    if (this._animationItem) this._animationItem.targetNode = node;
  }

  get type(): AnimationItemType {
    return KINDS.findIndex((kind) => this._animationItem instanceof kind) + 1;
  }
  /** Replaces the settings with the defaults of the new type. */
  set type(type: AnimationItemType) {
    const Kind = KINDS[type - 1];
    this._animationItem = Kind ? new Kind() : null;
    if (this._animationItem) this._animationItem.targetNode = this._targetNode;
  }

  hasAnimation(): boolean {
    return this._animationItem !== null;
  }

  hasNextAnimation(): boolean {
    return this._nextAnimation !== '' && !this._idle;
  }

  create(options: AnimationItemOptions = {}): Animation {
    if (!this._animationItem) throw new Error(`The animation item '${this._key}' has no type`);
    const defaults = {
      idle: this._idle,
      overrideCurrent: this._overrideCurrent,
      delayFrom: this._delayFrom,
      delayTo: this._delayTo,
    };
    return this._animationItem.create(this._targetNode, { ...defaults, ...options });
  }

  /** Sets up the node of a new view with the animation. */
  apply(): void {
    this._animationItem?.apply(this._targetNode);
  }
}
