import type { Node, Tween } from '@quorvane/stage';

/** What a view is doing. The next motion takes its place, and whoever waited for the last one goes on. */
export class SoloMotion {
  #motion: Tween<Node> | null = null;
  #release = (_isDone: boolean): void => {};

  /** Completes with false when it was cut short. */
  play(motion: Tween<Node>): Promise<boolean> {
    this.stop();
    this.#motion = motion;
    return new Promise((resolve) => {
      this.#release = resolve;
      motion.start().finished.then(() => resolve(true));
    });
  }

  stop(): void {
    this.#motion?.stop();
    this.#motion = null;
    this.#release(false);
  }
}
