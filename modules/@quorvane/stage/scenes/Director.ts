import { globalEvents } from '../events';
import { addFrameStep, onReset, Phase, reportError, runFrame } from '../frame';
import type { Size } from '../geometry';
import type { Node } from '../nodes';
import { endTree, settle } from '../nodes/lifecycle';
import { running } from '../nodes/running';
import type { Scene } from './Scene';
import { type SceneDone, type SceneProgress, SceneQueue, type SceneSource } from './SceneQueue';

const NOOP = (): void => {};

/** Runs the frames and decides which scene is on stage. */
class Director {
  /** Multiplies the time of everything that moves with the frames. */
  speed = 1;
  private isPaused = false;
  /** Seconds since the last frame; starting a scene takes the place of one. */
  private time = 0;
  private visible: Size = { width: 1920, height: 1080 };
  private source: SceneSource | null = null;
  private queue = new SceneQueue((scene) => this.runScene(scene));
  private afterwards: (() => void)[] = [];

  get scene(): Scene | null {
    return running.scene as Scene | null;
  }

  get paused(): boolean {
    return this.isPaused;
  }
  /** Input, layouts and drawing go on. */
  pause(): void {
    this.isPaused = true;
  }
  resume(): void {
    this.isPaused = false;
  }

  /**
   * Runs one frame of `dt` seconds. If a loaded scene is waiting, it only starts that scene, which is enough
   * work for a slow phone.
   */
  advance(dt: number): void {
    this.time += dt;
    if (this.queue.runNext()) return;
    const { time } = this;
    this.time = 0;
    runFrame(time * this.speed, () => this.isPaused);
  }

  /** Calls back once, before this frame is drawn. Callbacks added from there wait for the next one. */
  afterUpdate(callback: () => void): void {
    this.afterwards.push(callback);
  }

  setSceneSource(source: SceneSource): void {
    this.source = source;
  }

  /** Without `done`, a failure goes to the error hook. After a failure the old scene stays. */
  loadScene(name: string, done: SceneDone = reportFailure): void {
    this.queue.add(() => this.fetch(name, NOOP), done);
  }

  preloadScene(name: string, progress: SceneProgress = NOOP, done: SceneDone = reportFailure): void {
    this.fetch(name, progress)
      .then(
        () => done(null, null),
        (error: unknown) => done(error, null),
      )
      .catch(reportError);
  }

  /** Changes the scene at once. */
  runScene(scene: Scene): void {
    const old = this.scene;
    if (scene === old) return;
    const persistentRoots = [...running.persistent].filter((root) => root.isValid && root.parent === old);
    if (old?.isValid) endTree(old, new Set(persistentRoots));
    globalEvents.offDestroyed();
    running.scene = scene;
    scene.fit(this.visible.width, this.visible.height);
    // The old scene may have destroyed or moved one of them as it ended.
    for (const root of persistentRoots) if (root.isValid && root.parent === old) root.transfer(scene);
    settle(scene);
  }

  /** Makes the node a child of the scene, and keeps it and all below it running when scenes change. */
  addPersistentRoot(node: Node): void {
    if (!running.persistent.has(node)) {
      running.persistent.add(node);
      node.whenDestroyed(() => running.persistent.delete(node));
    }
    if (this.scene) this.scene.addChild(node);
  }

  /** Sets the visible area in design units. "Canvas" always has its size. */
  resize(width: number, height: number): void {
    this.visible = { width, height };
    this.scene?.fit(width, height);
  }

  runAfterwards(): void {
    if (this.afterwards.length === 0) return;
    const callbacks = this.afterwards;
    this.afterwards = [];
    for (const callback of callbacks) {
      try {
        callback();
      } catch (error) {
        reportError(error);
      }
    }
  }

  reset(): void {
    this.scene?.destroy();
    running.scene = null;
    running.persistent.clear();
    this.afterwards = [];
    this.queue = new SceneQueue((scene) => this.runScene(scene));
    this.source = null;
    this.speed = 1;
    this.time = 0;
    this.isPaused = false;
    this.visible = { width: 1920, height: 1080 };
  }

  private async fetch(name: string, progress: SceneProgress): Promise<() => Scene> {
    if (!this.source) throw new Error(`Cannot load the scene "${name}": no scene source is set`);
    return this.source.load(name, progress);
  }
}

function reportFailure(error: unknown): void {
  if (error !== null) reportError(error);
}

export const director = new Director();

addFrameStep(Phase.AfterUpdate, () => director.runAfterwards());
onReset(() => director.reset());
