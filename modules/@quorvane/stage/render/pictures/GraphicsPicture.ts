import { SmoothGraphics as Drawing } from 'pixi.js';
import type { Graphics } from '../../widgets';
import { NO_PARTS, type Picture } from './Picture';
import { paint } from './paintShapes';

export class GraphicsPicture implements Picture {
  readonly parts = NO_PARTS;
  readonly drawing = new Drawing();
  private generation = 0;
  /** The number of drawings already painted. */
  private painted = 0;

  constructor(private readonly graphics: Graphics) {}

  update(): void {
    const { drawings, generation, node } = this.graphics;
    if (generation !== this.generation) {
      this.generation = generation;
      this.painted = 0;
      this.drawing.clear();
    }
    for (; this.painted < drawings.length; this.painted++) paint(this.drawing, drawings[this.painted]);
    const { r, g, b } = node.color;
    this.drawing.tint = (r << 16) | (g << 8) | b;
  }

  destroy(): void {
    this.drawing.destroy();
  }
}
