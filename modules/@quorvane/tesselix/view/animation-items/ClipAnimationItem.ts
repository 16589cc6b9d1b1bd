import { type Clip, ClipPlayer, type Node, record, Sprite } from '@quorvane/stage';
import { ClipAnimation, play } from '../animations';
import { ensureComponent } from './ensureComponent';
import { type AnimationItemOptions, SubAnimationItem } from './SubAnimationItem';

@record
export class ClipAnimationItem extends SubAnimationItem {
  _clip: Clip | null = null;
  /** On top of what plays already. */
  _additive = false;
  /** Ends as soon as the clip has started. */
  _resolve = false;

  constructor(fields: Partial<Pick<ClipAnimationItem, '_clip' | '_additive' | '_resolve'>> = {}) {
    super();
    Object.assign(this, fields);
  }

  set additive(additive: boolean) {
    this._additive = additive;
  }
  set resolve(resolve: boolean) {
    this._resolve = resolve;
  }

  create(targetNode: Node | null, options: AnimationItemOptions = {}): ClipAnimation {
    if (targetNode) this._prepare(targetNode);
    const own = { additive: this._additive, resolveImmediate: this._resolve };
    return new ClipAnimation(targetNode, this._clip?.name ?? '', { ...own, ...options });
  }

  apply(targetNode: Node | null): void {
    play(this.create(targetNode));
  }

  private _prepare(node: Node): void {
    const player = ensureComponent(node, ClipPlayer);
    ensureComponent(node, Sprite);
    // Adding it again would stop it.
    if (this._clip && player.getState(this._clip.name)?.clip !== this._clip) player.addClip(this._clip);
  }
}
