import type { Node, Tween } from '@quorvane/stage';

/** What a view is doing. The next motion takes its place, and whoever waited for the last one goes on. */
export class SoloMotion {
  private _motion: Tween<Node> | null = null;
  private _release = (_isDone: boolean): void => {};

  /** Completes with false when it was cut short. */
  play(motion: Tween<Node>): Promise<boolean> {
    this.stop();
    this._motion = motion;
    return new Promise((resolve) => {
      this._release = resolve;
      motion.start().finished.then(() => resolve(true));
    });
  }

  stop(): void {
    this._motion?.stop();
    this._motion = null;
    this._release(false);
  }
}
