import type { Container } from 'pixi.js';
import { identity } from '../../geometry';
import type { ParticleSystem } from '../../particles';
import { toTint } from '../batch/Part';
import { PlacedQuad } from '../batch/PlacedQuad';
import { textureOf } from '../textures';
import type { Picture } from './Picture';
import { storedBox } from './spriteMesh';

const MIN_CAPACITY = 16;

export class ParticlePicture implements Picture {
  parts: readonly PlacedQuad[] = [];

  constructor(
    private readonly system: ParticleSystem,
    private readonly container: Container,
  ) {}

  update(): void {
    const { particles, spriteFrame, blend } = this.system;
    const texture = spriteFrame && textureOf(spriteFrame);
    const count = texture ? particles.length : 0;
    this.ensureCapacity(count);
    const place = identity();
    this.parts.forEach((quad, i) => {
      if (i >= count || !spriteFrame || !texture) {
        quad.hide();
        return;
      }
      const { x, y, size, angle, r, g, b, opacity } = particles[i];
      const box = storedBox(spriteFrame, { x: -size / 2, y: -size / 2, width: size, height: size });
      quad.lay(box.x, box.y, box.width, box.height);
      place.a = place.d = Math.cos((angle * Math.PI) / 180);
      place.b = Math.sin((angle * Math.PI) / 180);
      place.c = -place.b;
      place.tx = x;
      place.ty = y;
      quad.placeAt(place);
      quad.texture = texture;
      quad.tint = toTint(r, g, b);
      quad.opacity = opacity;
      quad.blendMode = blend === 'additive' ? 'add' : 'normal';
    });
  }

  destroy(): void {}

  /** Grows in large steps, so that not every new particle rebuilds the batch. */
  private ensureCapacity(count: number): void {
    if (count <= this.parts.length) return;
    const capacity = Math.max(MIN_CAPACITY, this.parts.length * 2, count);
    this.parts = Array.from({ length: capacity }, (_, i) => this.parts[i] ?? new PlacedQuad(this.container));
  }
}
