import type { LoadingData } from '#scripts/scene-manager/SceneManagerContext';

/** The bar's speed per second, as a multiple of the distance that it still has to go. */
const PACE = 3;
/** The most that the bar moves in one frame, so that it never jumps. */
const MAX_STEP = 0.1;

/** What the progress bar shows, from 0 to 1: real and fake progress together. It never goes back. */
export class CurtainProgress {
  private shownPart = 0;
  private loaded = 0;
  /** The progress that was reached before more to load was added. */
  private floor = 0;
  private fakeProgress = 0;
  /** The share of the bar that belongs to fake progress. */
  private fakeShare = 0;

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
  startFakeProgress(share: number): void {
    this.fakeShare = share;
    this.fakeProgress = 0;
  }

  addFakeProgress(share: number): void {
    this.fakeProgress = Math.min(this.fakeProgress + share, this.fakeShare);
  }

  stopFakeProgress(): void {
    this.startFakeProgress(0);
  }

  /** Lets the bar run to its end. */
  fill(): void {
    this.fakeShare = 1;
    this.fakeProgress = 1;
  }

  advance(dt: number): void {
    const real = this.floor + (1 - this.floor) * this.loaded;
    const goal = this.fakeProgress + real * (1 - this.fakeShare);
    const step = (goal - this.shownPart) * Math.min(PACE * dt, 1);
    this.shownPart += Math.max(0, Math.min(step, MAX_STEP));
  }

  reset(): void {
    this.shownPart = 0;
    this.loaded = 0;
    this.floor = 0;
    this.stopFakeProgress();
  }
}
