import { Inject } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import { Component, component, globalEvents } from '@quorvane/stage';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { Sdks } from '#scripts/sdks/sdks';
import { PersistNodePresenter } from '../persist-node/PersistNodePresenter';
import { SceneEvents } from '../SceneEvents';

/** In the scene "loader": goes to the first room as soon as the curtain is there. */
@component('loader')
export class LoaderComponent extends Component {
  @Inject('ActionManager') private readonly actionManager!: ActionManager;
  @Inject('PersistNodePresenter') private readonly presenter!: PersistNodePresenter;
  @Inject() private readonly sdks!: Sdks;
  #hasBegun = false;
  /** Without the event `FIRST_LOAD`, the progress isn't reported. */
  #isFirstLoad = false;

  override onLoad(): void {
    // The scene sends both events while it is being created, whether or not the curtain is there.
    globalEvents.on(SceneEvents.FADER_OUT, this.playProgress, this);
    globalEvents.on(SceneEvents.FIRST_LOAD, this.noteFirstLoad, this);
    this.presenter.events.once(PersistNodePresenter.EVENT_ON_READY, this.begin, this);
  }

  override onEnable(): void {
    this.begin();
  }

  override onDestroy(): void {
    this.presenter.events.remove(null, null, this);
  }

  private begin(): void {
    if (!this.presenter.isReady || this.#hasBegun) return;
    this.#hasBegun = true;
    void this.goToFirstRoom();
  }

  /** The scene manager handles a failure. */
  private async goToFirstRoom(): Promise<void> {
    await this.actionManager.run(SceneManagerActionsConstants.SCENE_MANAGER_CHANGE_SCENE, {
      sceneName: SceneName.Main,
      isFirstLoad: true,
      faderConfigOverride: 'default',
      enableProgress: this.sdks.platform.hasLoadingProgress(),
    });
  }

  private noteFirstLoad(): void {
    this.#isFirstLoad = true;
  }

  /**
   * Reports all stages of loading at once. If the scene has a bar, the component `onFirstLoad`, this takes it
   * to its end, too: the real progress is on the curtain.
   */
  private playProgress(): void {
    const report = (type: string, data: object = {}): void => {
      if (this.#isFirstLoad) this.sdks.analytics.event('game', { type, ...data });
    };
    const moveBar = (...steps: readonly (readonly [from: number, to?: number])[]): void => {
      for (const step of steps) globalEvents.emit(SceneEvents.PROGRESS, ...step);
    };
    report('loadingResourcesStarted');
    moveBar([1, 10], [10, 30], [30, 50]);
    report('preloadScenesStarted', { isFirstLoad: true });
    moveBar([50, 60], [60, 80], [80, 90], [100]);
    report('loadingResourcesCompleted');
  }
}
