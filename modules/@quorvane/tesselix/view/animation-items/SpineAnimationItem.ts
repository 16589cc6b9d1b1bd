import { type Node, record, Skeleton, type SkeletonData } from '@quorvane/stage';
import { SpineAnimation } from '../animations';
import { type AnimationItemOptions, ensureComponent, SubAnimationItem } from './SubAnimationItem';

type Fields = Pick<
  SpineAnimationItem,
  | '_skeletonData'
  | '_animationKey'
  | '_changeSkin'
  | '_skinKey'
  | '_timeScale'
  | '_playOnce'
  | '_resolveEvent'
  | '_track'
>;

@record
export class SpineAnimationItem extends SubAnimationItem {
  _skeletonData: SkeletonData | null = null;
  /** If empty, the skeleton's default animation. */
  _animationKey = '';
  _changeSkin = true;
  /** If empty, the skin stays the same in spite of `_changeSkin`. */
  _skinKey = '';
  _timeScale = 1;
  /** Doesn't start the animation again if the track already shows it. */
  _playOnce = false;
  /** The event at which other animations can start. If empty, they start at the end. */
  _resolveEvent = '';
  _track = 0;

  constructor(fields: Partial<Fields> = {}) {
    super();
    Object.assign(this, fields);
  }

  get skeletonData(): SkeletonData | null {
    return this._skeletonData;
  }
  set skeletonData(data: SkeletonData | null) {
    this._skeletonData = data;
  }

  /** The animation's index in the skeleton's list, or -1. */
  get animationIndex(): number {
    return this._skeletonData?.animationNames.indexOf(this._animationKey) ?? -1;
  }
  set animationIndex(index: number) {
    this._animationKey = this._skeletonData?.animationNames[index] ?? '';
  }

  /** The skin's index in the skeleton's list, or -1. */
  get skinIndex(): number {
    return this._skeletonData?.skinNames.indexOf(this._skinKey) ?? -1;
  }
  set skinIndex(index: number) {
    this._skinKey = this._skeletonData?.skinNames[index] ?? '';
  }

  override get targetNode(): Node | null {
    return this._targetNode;
  }
  override set targetNode(node: Node | null) {
    this._targetNode = node;
    if (!node) this._skeletonData = null;
    else this._skeletonData ??= node.getComponent(Skeleton)?.skeletonData ?? null;
  }

  create(targetNode: Node | null, options: AnimationItemOptions = {}): SpineAnimation {
    return new SpineAnimation(targetNode && this._skeletonOn(targetNode), {
      animationName: this._animationKey,
      event: this._resolveEvent || undefined,
      timeScale: this._timeScale,
      track: this._track,
      playOnce: this._playOnce,
      skin: this._changeSkin ? this._skinKey : undefined,
      ...options,
    });
  }

  apply(targetNode: Node | null): void {
    if (!targetNode) return;
    const skeleton = ensureComponent(targetNode, Skeleton);
    skeleton.skeletonData = this._skeletonData;
    if (this._changeSkin && this._skinKey) skeleton.defaultSkin = this._skinKey;
    if (this._animationKey) skeleton.defaultAnimation = this._animationKey;
  }

  private _skeletonOn(node: Node): Skeleton {
    const existing = node.getComponent(Skeleton);
    if (existing) return existing;
    const skeleton = node.addComponent(Skeleton);
    skeleton.skeletonData = this._skeletonData;
    return skeleton;
  }
}
