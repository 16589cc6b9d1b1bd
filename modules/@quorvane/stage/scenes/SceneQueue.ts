import { reportError } from '../frame';
import type { Scene } from './Scene';

export type SceneProgress = (finished: number, total: number) => void;
/** `error` is null after a success; `scene` is null after a failure, and if it was only loaded ahead. */
export type SceneDone = (error: unknown, scene: Scene | null) => void;

/** Loads a scene's assets and returns a function that builds its tree. */
export interface SceneSource {
  load(name: string, progress: SceneProgress): Promise<() => Scene>;
}

/** Loads one scene after the other. Each then waits until the director starts it between two frames. */
export class SceneQueue {
  private last: Promise<void> = Promise.resolve();
  private waiting: (() => void) | null = null;

  constructor(private readonly run: (scene: Scene) => void) {}

  add(load: () => Promise<() => Scene>, done: SceneDone): void {
    this.last = this.last.then(async () => {
      try {
        const build = await load();
        const scene = build();
        await new Promise<void>((resolve) => {
          this.waiting = () => {
            this.run(scene);
            answer(done, null, scene);
            resolve();
          };
        });
      } catch (error) {
        answer(done, error, null);
      }
    });
  }

  /** Returns false if no scene was waiting. */
  runNext(): boolean {
    const enter = this.waiting;
    this.waiting = null;
    enter?.();
    return enter !== null;
  }
}

function answer(done: SceneDone, error: unknown, scene: Scene | null): void {
  try {
    done(error, scene);
  } catch (fault) {
    reportError(fault);
  }
}
