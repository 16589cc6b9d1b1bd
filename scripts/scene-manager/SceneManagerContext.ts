import type { Getter } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import type { Scene } from '@quorvane/stage';
import type { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import type { FaderManagerController } from '#scripts/fader-manager/FaderManagerController';
import type { Sdks } from '#scripts/sdks/sdks';
import { StateMachineContext } from '#scripts/utils/state-machine/BaseState';
import type { ILoadSceneOptions } from './ILoadSceneOptions';
import { isMainLoopScene } from './SceneName';

/** How many items are loaded, and how many there are in all. Most of them are assets. */
export interface LoadingData {
  current: number;
  target: number;
}

interface Dependencies {
  actionManager: ActionManager;
  assetsManager: AssetsManager;
  faderManager?: FaderManagerController | null;
  sdks: Pick<Sdks, 'platform'>;
  needAgeRating: Getter<boolean>;
}

/** The state of one change of scene, shared by everything that takes part in it. */
export class SceneManagerContext extends StateMachineContext {
  /** The scene is about to be loaded. Arguments: its name and `isFirstLoad`. */
  static readonly EVENT_ON_LOAD_SCENE_START = Symbol('onLoadSceneStart');
  /** The scene is running, behind the curtain. Arguments: its name and `isFirstLoad`. */
  static readonly EVENT_ON_LOAD_SCENE_FINISH = Symbol('onLoadSceneFinish');
  /** The scene's assets are about to be loaded. The argument is its name. */
  static readonly EVENT_ON_PRELOAD_SCENES_START = Symbol('onPreloadScenesStart');
  /** The loading has progressed. The argument is the `LoadingData` of all parts together. */
  static readonly EVENT_LOADING_DATA_UPDATED = Symbol('eventLoadingDataUpdated');

  readonly actionManager: ActionManager;
  readonly assetsManager: AssetsManager;
  readonly faderManager: FaderManagerController | null;
  readonly sdks: Pick<Sdks, 'platform'>;
  readonly needAgeRating: Getter<boolean>;
  private options: ILoadSceneOptions | null = null;
  private scene: Scene | null = null;
  private readonly loading = new Map<string, LoadingData>();
  private fakeTargetPoints = 0;

  constructor({ actionManager, assetsManager, faderManager, sdks, needAgeRating }: Dependencies) {
    super();
    this.actionManager = actionManager;
    this.assetsManager = assetsManager;
    this.faderManager = faderManager ?? null;
    this.sdks = sdks;
    this.needAgeRating = needAgeRating;
  }

  get loadSceneOptions(): ILoadSceneOptions | null {
    return this.options;
  }

  get loadedScene(): Scene | null {
    return this.scene;
  }

  get isNextSceneFromMainLoop(): boolean {
    return isMainLoopScene(this.options?.sceneName);
  }

  updateSceneOptions(options: ILoadSceneOptions): void {
    this.options = options;
  }

  updateLoadedScene(scene: Scene): void {
    this.scene = scene;
  }

  setLoadingData(key: string, initial: Partial<LoadingData> = {}): void {
    this.loading.set(key, { current: 0, target: 1, ...initial });
  }

  /** Ignores keys that aren't registered. The target never gets smaller, except to become 0. */
  updateLoadingData(key: string, report: Partial<LoadingData>): void {
    const entry = this.loading.get(key);
    if (!entry) return;
    const { current = entry.current, target = entry.target } = report;
    entry.current = current;
    entry.target = target > 0 ? Math.max(target, entry.target) : target;
    this.events.emit(SceneManagerContext.EVENT_LOADING_DATA_UPDATED, this.getFullLoadingData());
  }

  getFullLoadingData(): LoadingData {
    const full = { current: 0, target: 0 };
    for (const { current, target } of this.loading.values()) {
      full.current += current;
      full.target += target;
    }
    return { current: full.current, target: Math.max(full.target, this.fakeTargetPoints) };
  }

  /** Sets the least number of assets to expect, so that the bar doesn't run ahead while few are known. */
  setFakeTargetPoints(points: number): void {
    this.fakeTargetPoints = points;
  }

  initLogo(): void {
    this.faderManager?.initLogo();
  }

  disableLogo(): void {
    this.faderManager?.disableLogo();
  }

  disableVersion(): void {
    this.faderManager?.disableVersion();
  }

  override reset(): void {
    super.reset();
    this.options = null;
    this.scene = null;
    this.loading.clear();
  }
}
