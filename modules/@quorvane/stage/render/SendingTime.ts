/** Milliseconds of a frame: the least, and the most where frames are slow. */
const [LEAST, MOST] = [6, 50];
/** How much longer slow frames may become by it. */
const SHARE = 1 / 4;

/** How long a frame may send pictures to the graphics card. They would come very late if slow frames sent no longer. */
export class SendingTime {
  private earlier = 0;
  private last = 0;

  /** Milliseconds, for a frame that is drawn now. */
  next(now: number): number {
    // A single slow frame says nothing about the next.
    const frame = Math.min(now - this.last, this.last - this.earlier);
    [this.earlier, this.last] = [this.last, now];
    return Math.min(Math.max(LEAST, SHARE * frame), MOST);
  }
}
