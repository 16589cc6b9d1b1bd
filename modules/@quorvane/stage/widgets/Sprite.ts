import type { SpriteFrame } from '../assets';
import { type Vec2, vec2 } from '../geometry';
import { component } from '../nodes';
import { watched } from './fields';
import { RenderComponent } from './RenderComponent';

/** `trimmed` and `raw` give the node the picture's size, without or with its transparent margins. */
export type SpriteSizeMode = 'custom' | 'trimmed' | 'raw';
export type SpriteType = 'simple' | 'sliced' | 'tiled' | 'filled';
export type FillType = 'horizontal' | 'vertical' | 'radial';

@component('Sprite')
export class Sprite extends RenderComponent {
  @watched spriteFrame: SpriteFrame | null = null;
  @watched sizeMode: SpriteSizeMode = 'custom';
  @watched type: SpriteType = 'simple';
  @watched blend: 'normal' | 'additive' = 'normal';
  /** `one` is right for the premultiplied textures; `sourceAlpha` darkens their translucent parts. */
  @watched sourceBlend: 'one' | 'sourceAlpha' = 'one';

  @watched fillType: FillType = 'horizontal';
  /** 0 to 1: from the left, from the bottom, or counter-clockwise from the right. */
  @watched fillStart = 0;
  /** How much of the whole is visible; a negative value runs the other way. */
  @watched fillRange = 1;
  /** The centre of a radial filling, as fractions of the node's box from its lower left corner. */
  @watched fillCenter: Vec2 = vec2(0.5, 0.5);

  override $joined(): void {
    const { node, spriteFrame } = this;
    // A node without a size takes the picture's, even in mode `custom`.
    if (spriteFrame && node.width === 0 && node.height === 0) {
      node.setSize(spriteFrame.originalSize.width, spriteFrame.originalSize.height);
    }
    this.fit();
  }

  override fieldChanged(field: string): void {
    if (field === 'spriteFrame' || field === 'sizeMode') this.fit();
    this.redraw();
  }

  /** Gives the node the size that the mode asks for. */
  fit(): void {
    const frame = this.spriteFrame;
    if (!this.node || !frame || this.sizeMode === 'custom') return;
    const { width, height } = this.sizeMode === 'trimmed' ? frame.rect : frame.originalSize;
    this.node.setSize(width, height);
  }
}
