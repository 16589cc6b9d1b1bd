/** Milliseconds per frame: the minimum, and the maximum when frames are slow. */
const [LEAST, MOST] = [6, 50];
/** The share by which sending may lengthen slow frames. */
const SHARE = 1 / 4;

/**
 * How long a frame may send pictures to the graphics card. Slow frames get more time, or pictures would come
 * very late.
 */
export class UploadBudget {
  /** When the last two frames were drawn. */
  private earlier = 0;
  private last = 0;

  /** Returns the milliseconds for a frame that is drawn now. */
  next(now: number): number {
    // A single slow frame says nothing about the next.
    const frame = Math.min(now - this.last, this.last - this.earlier);
    [this.earlier, this.last] = [this.last, now];
    return Math.min(Math.max(LEAST, SHARE * frame), MOST);
  }
}
