import { type Atlas, type Node, record } from '@quorvane/stage';
import { DummyAnimation, play, SpriteAtlasAnimation } from '../animations';
import { type AnimationItemOptions, SubAnimationItem } from './SubAnimationItem';

type Fields = Pick<
  SpriteAtlasAnimationItem,
  '_atlas' | '_startFrameIndex' | '_fps' | '_timeScale' | '_stopOnLastFrame' | '_resolve'
>;

@record
export class SpriteAtlasAnimationItem extends SubAnimationItem {
  _atlas: Atlas | null = null;
  _startFrameIndex = 0;
  _fps = 24;
  _timeScale = 1;
  /** Otherwise it goes back to the first picture. */
  _stopOnLastFrame = false;
  /** Ends as soon as it has started. */
  _resolve = false;

  constructor(fields: Partial<Fields> = {}) {
    super();
    Object.assign(this, fields);
  }

  set resolve(resolve: boolean) {
    this._resolve = resolve;
  }

  create(targetNode: Node | null, options: AnimationItemOptions = {}): SpriteAtlasAnimation | DummyAnimation {
    if (!targetNode) return new DummyAnimation();
    return new SpriteAtlasAnimation(targetNode, {
      ...options,
      atlas: this._atlas,
      startFrameIndex: this._startFrameIndex,
      fps: this._fps,
      timeScale: this._timeScale,
      stopOnLastFrame: this._stopOnLastFrame,
      resolveImmediate: this._resolve,
    });
  }

  /** Hands the player its settings without playing. */
  apply(targetNode: Node | null): void {
    const animation = this.create(targetNode);
    play(animation);
    animation.stop();
  }
}
