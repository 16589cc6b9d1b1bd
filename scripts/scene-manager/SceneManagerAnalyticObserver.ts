import { globals } from '@quorvane/stage';
import { BaseAnalyticObserver } from '#scripts/analytics/BaseAnalyticObserver';
import { SceneManagerContext } from './SceneManagerContext';
import { SceneName } from './SceneName';

/** Tells analytics which scenes are loaded, and how long the first one took. */
export class SceneManagerAnalyticObserver extends BaseAnalyticObserver {
  private readonly context: SceneManagerContext;

  constructor({ context }: { context: SceneManagerContext }) {
    super();
    this.context = context;
  }

  protected override async _onInit(): Promise<void> {
    const { events } = this.context;
    events.on(SceneManagerContext.EVENT_ON_LOAD_SCENE_START, this.reportSceneLoading, this);
    events.on(SceneManagerContext.EVENT_ON_PRELOAD_SCENES_START, this.reportPreloading, this);
    events.on(SceneManagerContext.EVENT_ON_LOAD_SCENE_FINISH, this.reportSceneLoaded, this);
  }

  private reportSceneLoading(sceneName: string): void {
    this.report('game:scene', { type: 'load', sceneName });
  }

  private reportPreloading(): void {
    if (this.context.loadSceneOptions?.isFirstLoad) this.report('game', { type: 'preloadScenesStarted' });
  }

  private reportSceneLoaded(sceneName: string, isFirstLoad?: boolean): void {
    this.report('game:scene', { type: 'loaded', sceneName });
    if (!isFirstLoad || sceneName === SceneName.Loader) return;
    const { startGameTime } = globals;
    this.report('game', { type: 'loaded', loadingTime: startGameTime ? Date.now() - startGameTime : 0 });
  }

  /** The scene doesn't wait for the report, and must not fail with it. */
  private report(name: string, data: object): void {
    this.emitEvent(name, data).catch((error: unknown) => console.warn('Scene not reported:', error));
  }
}
