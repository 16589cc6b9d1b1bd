import { reportError } from '../frame';
import type { Scene } from './Scene';

export type SceneProgress = (finished: number, total: number) => void;
export type SceneDone = (error: unknown, scene: Scene | null) => void;

/** Knows how to get a scene's assets and hands back what builds its tree. */
export interface SceneSource {
  load(name: string, progress: SceneProgress): Promise<() => Scene>;
}

/** Loads one scene after the other; each waits here until the director lets it in between two frames. */
export class SceneQueue {
  private last: Promise<void> = Promise.resolve();
  private waiting: (() => void) | null = null;

  constructor(private readonly run: (scene: Scene) => void) {}

  add(load: () => Promise<() => Scene>, done: SceneDone): void {
    this.last = this.last.then(async () => {
      try {
        const build = await load();
        await new Promise<void>((resolve) => {
          this.waiting = () => {
            this.enter(build, done);
            resolve();
          };
        });
      } catch (error) {
        answer(done, error, null);
      }
    });
  }

  letIn(): void {
    const enter = this.waiting;
    this.waiting = null;
    enter?.();
  }

  private enter(build: () => Scene, done: SceneDone): void {
    let scene: Scene;
    try {
      scene = build();
    } catch (error) {
      answer(done, error, null);
      return;
    }
    this.run(scene);
    answer(done, null, scene);
  }
}

function answer(done: SceneDone, error: unknown, scene: Scene | null): void {
  try {
    done(error, scene);
  } catch (fault) {
    reportError(fault);
  }
}
