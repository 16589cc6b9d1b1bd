import type { Painter } from '../../Painter';
import type { Vector2D } from '../../utils/Vector2D';
import { PixelStateStrategy } from '../PixelStateStrategy';

export interface ScratchCardOptions {
  /** The store in which uncovered pixels are marked. */
  progressStoreKey: string;
  /** What a covered pixel holds. */
  emptyValue?: number;
}

/** Every pixel that is no longer covered is done. */
export class ScratchCardPixelStateStrategy extends PixelStateStrategy {
  constructor(private readonly options: ScratchCardOptions) {
    super();
  }

  override isCorrect(painter: Painter, position: Vector2D): boolean {
    return !this.isEmpty(painter, position);
  }

  override isEmpty(painter: Painter, position: Vector2D): boolean {
    const { progressStoreKey, emptyValue = 0 } = this.options;
    return painter.getStore(progressStoreKey)?.getPixel(position) === emptyValue;
  }
}
