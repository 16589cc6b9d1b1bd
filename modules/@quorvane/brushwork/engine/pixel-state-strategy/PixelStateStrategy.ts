import type { Painter } from '../Painter';
import type { Vector2D } from '../utils/Vector2D';

/** Tells which pixels count as done and which as blank. */
export class PixelStateStrategy {
  isCorrect(_painter: Painter, _position: Vector2D): boolean {
    throw new Error('Not implemented');
  }

  isEmpty(_painter: Painter, _position: Vector2D): boolean {
    throw new Error('Not implemented');
  }
}
