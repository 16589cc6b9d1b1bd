import { DirtyRegion } from '../DirtyRegion';

/**
 * Tracks what lies below a blur separately: as long as nothing changes there, its blurred picture stays
 * valid.
 */
export class LayeredDirtyRegion {
  readonly below = new DirtyRegion();
  readonly above = new DirtyRegion();
  /** The one for everything that PixiJS is adding to the drawing order now. */
  current = this.below;

  addAll(): void {
    this.below.addAll();
    this.above.addAll();
  }

  /** Whether there are changes, but all so slight that their frame can be skipped. */
  get isSlight(): boolean {
    const { below, above } = this;
    return below.isSlight && above.isSlight && below.area + above.area > 0;
  }

  /** Must be called when the drawing order is rebuilt. */
  restart(): void {
    this.addAll();
    this.current = this.below;
  }

  /** Everything that is added from now on lies above a blur. */
  rise(): void {
    this.current = this.above;
  }
}
