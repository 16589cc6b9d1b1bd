import { ClipPlayer, type Node, record, Sprite, type SpriteFrame } from '@quorvane/stage';
import { FunctionAnimation, SpriteAtlasAnimationComponent } from '../animations';
import { ensureComponent } from './ensureComponent';
import { type AnimationItemOptions, SubAnimationItem } from './SubAnimationItem';

@record
export class SpriteAnimationItem extends SubAnimationItem {
  _spriteFrame: SpriteFrame | null = null;
  /** Stops the clips of `_clipNodes` first, which could change the picture again. */
  _stopClip = false;
  _clipNodes: Node[] = [];

  constructor(fields: Partial<Pick<SpriteAnimationItem, '_spriteFrame' | '_stopClip' | '_clipNodes'>> = {}) {
    super();
    Object.assign(this, fields);
  }

  create(targetNode: Node | null, { overrideCurrent }: AnimationItemOptions = {}): FunctionAnimation {
    return new FunctionAnimation(() => {
      if (overrideCurrent) targetNode?.getComponent(SpriteAtlasAnimationComponent)?.stop();
      this.apply(targetNode);
    });
  }

  apply(targetNode: Node | null): void {
    if (!targetNode) return;
    if (this._stopClip) for (const node of this._clipNodes) node.getComponent(ClipPlayer)?.current?.stop();
    ensureComponent(targetNode, Sprite).spriteFrame = this._spriteFrame;
  }
}
