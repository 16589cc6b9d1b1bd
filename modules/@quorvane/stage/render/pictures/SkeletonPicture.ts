import type { Container } from 'pixi.js';
import type { Skeleton } from '../../skeleton';
import { toTint } from '../batch/Part';
import { PlacedQuad } from '../batch/PlacedQuad';
import { textureOf } from '../textures';
import type { Picture } from './Picture';
import { storedBox } from './spriteMesh';

export class SkeletonPicture implements Picture {
  parts: readonly PlacedQuad[] = [];

  constructor(
    private readonly skeleton: Skeleton,
    private readonly container: Container,
  ) {}

  update(): void {
    const { slots, node } = this.skeleton;
    if (slots.length !== this.parts.length) this.parts = slots.map(() => new PlacedQuad(this.container));
    const { r, g, b } = node.color;
    slots.forEach((slot, i) => {
      const quad = this.parts[i];
      const texture = slot.frame && textureOf(slot.frame);
      if (!slot.frame || !texture) {
        quad.hide();
        return;
      }
      const { width, height, color } = slot;
      const box = storedBox(slot.frame, { x: -width / 2, y: -height / 2, width, height });
      quad.lay(box.x, box.y, box.width, box.height);
      quad.placeAt(slot.matrix);
      quad.texture = texture;
      quad.tint = toTint((color.r * r) / 255, (color.g * g) / 255, (color.b * b) / 255);
      quad.opacity = slot.opacity;
      quad.blendMode = slot.blend === 'additive' ? 'add' : 'normal';
      quad.batcherName = this.skeleton.material === 'gray' ? 'gray' : 'default';
    });
  }

  destroy(): void {}
}
