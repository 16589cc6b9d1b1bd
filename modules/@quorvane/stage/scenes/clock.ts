import { director } from './Director';

const STEP = 1000 / 60;
/** Milliseconds by which a frame may be early and still count as on time: screens don't tick exactly. */
const TOLERANCE = 1;
/** Seconds. A longer frame would skip short animations, such as the fade between two scenes. */
const MAX_FRAME_TIME = 0.1;

/** Decides which ticks of a screen become frames: at most 60 a second, as progress bars step per frame. */
export class FrameGate {
  private due = Number.NEGATIVE_INFINITY;
  private last: number | null = null;

  /** The seconds of the frame that begins now, or null when it's too early for one. */
  pass(now: number): number | null {
    if (now < this.due - TOLERANCE) return null;
    // Counting from when it was due, not from now, keeps uneven ticks at 60 on average.
    this.due = (this.due + STEP > now ? this.due : now) + STEP;
    const dt = this.last === null ? STEP / 1000 : (now - this.last) / 1000;
    this.last = now;
    return Math.min(dt, MAX_FRAME_TIME);
  }
}

/** Runs the director with the screen's ticks. */
export function startClock(): void {
  const gate = new FrameGate();
  let request = requestAnimationFrame(tick);
  function tick(now: number): void {
    request = requestAnimationFrame(tick);
    const dt = gate.pass(now);
    if (dt !== null) director.advance(dt);
  }
  // Some phones forget the request while the page is hidden, and the picture would stay frozen.
  document.addEventListener('visibilitychange', () => {
    cancelAnimationFrame(request);
    request = requestAnimationFrame(tick);
  });
}
