import { EventEmitter, type PlainRecord } from '@quorvane/corebits';
import { director } from '@quorvane/stage';
import { type LoadTask, SceneLoader } from '../loader';
import { SceneComponent } from './SceneComponent';
import type { SceneLoaderStrategyFactory } from './strategies';

/** In the order in which they are emitted. */
const EVENTS = {
  /** The old scene is about to be released. */
  SCENE_RELEASE: 'scene.release',
  /** The old scene has been released. */
  TRANSITION_BEGIN: 'transition.begin',
  /** The strategy is about to load the new scene. */
  PRELOAD_BEGIN: 'preload.begin',
  /** The new scene is loaded and about to replace the old one. */
  PRELOAD_END: 'preload.end',
  /** The new scene has replaced the old one. Its name. */
  SCENE_LOAD: 'scene.load',
  /** The new scene has been initialised. Its name. */
  SCENE_INIT: 'scene.init',
  /** The new scene is no longer covered. */
  TRANSITION_END: 'transition.end',
  /** The new scene's `run` has ended. Its name. */
  SCENE_RUN: 'scene.run',
} as const;

/**
 * Changes scenes step by step. It emits an event for each step and waits for the listeners. A change must not
 * begin before the previous one has ended. The game changes its scenes with `scripts/scene-manager` instead.
 */
export class SceneManager extends EventEmitter {
  static readonly EVENTS = EVENTS;

  private readonly strategyFactory: SceneLoaderStrategyFactory;

  constructor({ strategyFactory }: { strategyFactory: SceneLoaderStrategyFactory }) {
    super();
    this.strategyFactory = strategyFactory;
  }

  getCurrentSceneComponent(): SceneComponent | null {
    return director.scene?.getComponentInChildren(SceneComponent) ?? null;
  }

  preloadScene(name: string, extraTasks: readonly LoadTask[] = []): Promise<void> {
    return new SceneLoader(name, extraTasks).load();
  }

  async loadScene(
    name: string,
    initOptions: PlainRecord = {},
    extraTasks: readonly LoadTask[] = [],
    { strategyName = 'transition' }: { strategyName?: string } = {},
  ): Promise<SceneComponent> {
    const sceneLoader = new SceneLoader(name, extraTasks);
    const strategy = this.strategyFactory.create(strategyName, { sceneLoader });

    await this.emit(EVENTS.SCENE_RELEASE);
    await this.sceneRoot().release();
    await this.emit(EVENTS.TRANSITION_BEGIN);
    await this.emit(EVENTS.PRELOAD_BEGIN);
    await strategy.begin();
    await this.emit(EVENTS.PRELOAD_END);
    await switchTo(name);
    await this.emit(EVENTS.SCENE_LOAD, name);
    const scene = this.sceneRoot();
    await scene.init(initOptions);
    await this.emit(EVENTS.SCENE_INIT, name);
    await strategy.end();
    await this.emit(EVENTS.TRANSITION_END);
    await scene.run();
    await this.emit(EVENTS.SCENE_RUN, name);
    return scene;
  }

  private sceneRoot(): SceneComponent {
    const scene = this.getCurrentSceneComponent();
    if (!scene) throw new Error('The current scene has no SceneComponent');
    return scene;
  }
}

function switchTo(name: string): Promise<void> {
  return new Promise((resolve, reject) => {
    director.loadScene(name, (error) => (error ? reject(error) : resolve()));
  });
}
