import type { LoadingData } from '../scene-manager/SceneManagerContext';

/** How quickly the bar follows its goal, as a share of the distance per second. */
const PACE = 3;
/** The most that the bar moves in one frame, so that it never jumps. */
const LONGEST_STEP = 0.1;

/** What the progress bar shows, from 0 to 1: real and fake progress together. It never goes back. */
export class CurtainProgress {
  private shownPart = 0;
  private loaded = 0;
  /** The progress that was reached before more to load was added. */
  private floor = 0;
  private pretended = 0;
  /** The share of the bar that belongs to fake progress. */
  private pretendedShare = 0;

  get shown(): number {
    return this.shownPart;
  }

  report({ current, target }: LoadingData): void {
    if (!(target > 0)) return;
    const loaded = current / target;
    if (loaded < this.loaded) this.floor = Math.max(this.loaded, this.floor);
    this.loaded = loaded;
  }

  /** Gives `share` of the bar to fake progress and the rest to the real one. */
  pretend(share: number): void {
    this.pretendedShare = share;
    this.pretended = 0;
  }

  addPretended(share: number): void {
    this.pretended = Math.min(this.pretended + share, this.pretendedShare);
  }

  stopPretending(): void {
    this.pretend(0);
  }

  /** Lets the bar run to its end. */
  fill(): void {
    this.pretendedShare = 1;
    this.pretended = 1;
  }

  advance(dt: number): void {
    const real = this.floor + (1 - this.floor) * this.loaded;
    const goal = this.pretended + real * (1 - this.pretendedShare);
    const step = (goal - this.shownPart) * Math.min(PACE * dt, 1);
    this.shownPart += Math.max(0, Math.min(step, LONGEST_STEP));
  }

  reset(): void {
    this.shownPart = 0;
    this.loaded = 0;
    this.floor = 0;
    this.stopPretending();
  }
}
