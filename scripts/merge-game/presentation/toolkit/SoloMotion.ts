import type { Node, Tween } from '@quorvane/stage';

/** Runs one motion of a view at a time. A new motion ends the current one, whose promise then completes. */
export class SoloMotion {
  private _motion: Tween<Node> | null = null;
  private _release = (_isDone: boolean): void => {};

  /** Completes with false if the motion was cut short, but with true if its node was destroyed. */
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
