import { component, type Sprite, type SpriteFrame } from '@quorvane/stage';
import { ViewComponent } from '../grid/ViewComponent';

/** The small picture of an entity, taken from a sprite or given by itself. */
@component('EntityThumbViewComponent', { menu: 'Tesselix/EntityThumbViewComponent' })
export class EntityThumbViewComponent extends ViewComponent {
  _sprite: Sprite | null = null;
  /** Only counts without a sprite. */
  _spriteFrame: SpriteFrame | null = null;

  getSpriteFrame(): SpriteFrame | null {
    return this._sprite ? this._sprite.spriteFrame : this._spriteFrame;
  }
}
