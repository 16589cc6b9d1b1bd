import type { LoadingData } from '../scene-manager/SceneManagerContext';

/** How quickly the bar follows, as a share of the way in a second. */
const PACE = 3;
/** No frame moves the bar further, so that it never jumps. */
const LONGEST_STEP = 0.1;

/** What the bar shows, from 0 to 1: what is really loaded and what is only pretended. It never goes back. */
export class CurtainProgress {
  private shownPart = 0;
  private loaded = 0;
  /** Reached before it turned out that there is more to load. */
  private floor = 0;
  private pretended = 0;
  /** Of the bar, belonging to what is pretended. */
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

  /** Leaves the rest of the bar to what is really loaded. */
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
