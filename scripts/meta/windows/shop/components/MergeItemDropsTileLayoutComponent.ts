import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Sprite, type SpriteFrame } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';

interface Tile {
  sprite: SpriteFrame | null;
  scale?: number;
  /** Shown as it is. Nothing sets this or `bgType` yet. */
  probability?: string | number;
  /** The index in `_backgrounds`. */
  bgType?: number;
}

/** One of the things that an item can make. */
@component('MergeItemDropsTileLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Common/MergeItemDropsTileLayoutComponent',
})
export class MergeItemDropsTileLayoutComponent extends WindowLayoutComponent {
  _sprite: Sprite | null = null;
  _background: Sprite | null = null;
  _backgrounds: SpriteFrame[] = [];
  _probabilityLabel: LocalisedLabel | null = null;

  override setContent({ sprite, scale, probability, bgType = -1 }: Tile): void {
    if (this._sprite) this._sprite.spriteFrame = sprite;
    if (scale) this.node.scale = scale;
    if (probability) showRaw(this._probabilityLabel, probability);
    const background = this._backgrounds[bgType];
    if (this._background && background) this._background.spriteFrame = background;
  }
}
