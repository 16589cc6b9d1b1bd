import type { Painter } from '../Painter';
import type { Vector2D } from '../utils/Vector2D';

/** Base of the rules for which pixels count as done and which as blank. Subclasses implement both methods. */
export class PixelStateStrategy {
  isCorrect(_painter: Painter, _position: Vector2D): boolean {
    throw new Error('Not implemented');
  }

  isEmpty(_painter: Painter, _position: Vector2D): boolean {
    throw new Error('Not implemented');
  }
}
