import type { Node, Tween } from '@quorvane/stage';
import { Animation } from './Animation';

/** Plays a tween on a node. */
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
