import { component, type Sprite, type SpriteFrame } from '@quorvane/stage';
import { ViewComponent } from '../grid/ViewComponent';

/** An entity that is seen as one picture. */
@component('SpriteEntityViewComponent', { menu: 'Tesselix/SpriteEntityViewComponent' })
export class SpriteEntityViewComponent extends ViewComponent {
  /** On a child node: a merge moves that node's anchor. */
  _sprite: Sprite | null = null;

  getSprite(): Sprite | null {
    return this._sprite;
  }

  getSpriteFrame(): SpriteFrame | null {
    return this._sprite?.spriteFrame ?? null;
  }

  setSpriteFrame(frame: SpriteFrame | null): void {
    if (this._sprite) this._sprite.spriteFrame = frame;
  }
}
