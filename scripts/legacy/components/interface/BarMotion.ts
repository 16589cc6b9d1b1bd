import type { ProgressBar } from '@quorvane/stage';

interface Speed {
  /** How much the bar grows in one frame; 1 is the whole bar. */
  forward: number;
  /** How much it shrinks in one frame. Without it the bar fills up and starts again, as after a level-up. */
  backward?: number;
}

/** Moves a bar a step in every frame. */
export class BarMotion {
  private target = 0;
  private isRising = true;
  private hasLapped = false;
  private done: (() => void) | null = null;

  /** The previous `done` is not called, since the bar never got there. */
  moveTo(bar: ProgressBar, target: number, done: () => void): void {
    this.target = Math.max(0, target);
    this.isRising = this.target >= bar.progress;
    this.done = done;
  }

  stop(): void {
    this.done = null;
  }

  step(bar: ProgressBar, { forward, backward }: Speed): void {
    if (!this.done) return;
    if (this.isRising || backward === undefined) this.rise(bar, forward, backward === undefined);
    else if (bar.progress - backward <= this.target) this.arrive(bar);
    else bar.progress -= backward;
  }

  private rise(bar: ProgressBar, step: number, laps: boolean): void {
    if (laps && bar.progress >= 1) {
      bar.progress = 0;
      this.hasLapped = true;
    }
    const isNear = bar.progress + step >= this.target;
    if (isNear && (this.isRising || this.hasLapped)) this.arrive(bar);
    else bar.progress += step;
  }

  private arrive(bar: ProgressBar): void {
    const done = this.done;
    bar.progress = this.target;
    this.hasLapped = false;
    this.done = null;
    done?.();
  }
}
