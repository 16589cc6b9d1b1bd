import { Damage } from '../Damage';

/** Keeps what lies below a blur apart: as long as nothing changes there, its blurred picture is good. */
export class LayeredDamage {
  readonly below = new Damage();
  readonly above = new Damage();
  /** The one that gets what PixiJS is putting into the drawing order now. */
  current = this.below;

  addAll(): void {
    this.below.addAll();
    this.above.addAll();
  }

  /** There is some, of which nobody misses a frame. */
  get isSlight(): boolean {
    const { below, above } = this;
    return below.isSlight && above.isSlight && below.area + above.area > 0;
  }

  /** To be called when the drawing order is put together anew. */
  restart(): void {
    this.addAll();
    this.current = this.below;
  }

  /** What comes now lies above a blur. */
  rise(): void {
    this.current = this.above;
  }
}
