import type { Vector2D } from './utils/Vector2D';

/** The state of one pixel at one moment. */
export interface PixelState {
  /** The pixel's value in each store. */
  readonly stores: Readonly<Record<string, number | undefined>>;
  /** Whether the pixel counts as done. The painter's `PixelStateStrategy` decides this and `isEmpty`. */
  readonly isCorrect: boolean;
  /** Whether it counts as blank. */
  readonly isEmpty: boolean;
}

export class ChangedPixel {
  constructor(
    readonly position: Vector2D,
    /** Null when the painter starts: then everything counts as changed. */
    readonly from: PixelState | null,
    readonly to: PixelState,
  ) {}

  storeChanged(key: string): boolean {
    return this.from === null || this.from.stores[key] !== this.to.stores[key];
  }

  get correctnessChanged(): boolean {
    return this.from?.isCorrect !== this.to.isCorrect;
  }
  get becameCorrect(): boolean {
    return this.correctnessChanged && this.to.isCorrect;
  }
  get becameIncorrect(): boolean {
    return this.correctnessChanged && !this.to.isCorrect;
  }

  get emptyChanged(): boolean {
    return this.from?.isEmpty !== this.to.isEmpty;
  }
  get becameEmpty(): boolean {
    return this.emptyChanged && this.to.isEmpty;
  }
  get becameNotEmpty(): boolean {
    return this.emptyChanged && !this.to.isEmpty;
  }
}
