import { Inject } from '@quorvane/corebits';
import { globalEvents } from '@quorvane/stage';
import { SceneEvents } from '#scripts/common/SceneEvents';
import type { GameLoaderController } from '#scripts/game-loader/GameLoaderController';
import { BaseState } from '#scripts/utils/state-machine/BaseState';
import { askForInterstitials } from '../askForInterstitials';
import { openCurtain } from '../curtain';
import type { SceneManagerContext } from '../SceneManagerContext';
import { isBootScene, SceneName } from '../SceneName';

/** Shows the new scene. */
export class SceneManagerFinishState extends BaseState<SceneManagerContext> {
  @Inject('GameLoader') private readonly gameLoader!: GameLoaderController;

  override async guard(): Promise<boolean> {
    return this.context.loadedScene !== null;
  }

  /** Opens the curtain, except at the launch scene: the game starts behind it. */
  override async enter(): Promise<void> {
    const { sceneName, isFirstLoad } = this.context.loadSceneOptions!;
    if (sceneName !== SceneName.Preloader) {
      await openCurtain(this.context);
      if (isFirstLoad && sceneName === SceneName.Main) {
        this.context.disableLogo();
        this.context.disableVersion();
      }
      this.context.setFakeTargetPoints(0);
    }
    globalEvents.emit(SceneEvents.FADE_OUT_END);
  }

  override async exit(): Promise<void> {
    const options = this.context.loadSceneOptions!;
    if (!isBootScene(options.sceneName)) void this.gameLoader.lookAhead.begin(options.sceneName);
    if (options.isFirstLoad !== true) return;
    await this.context.sdks.platform.completeLoading();
    if (!isBootScene(options.sceneName)) askForInterstitials(this.context.actionManager, options);
    globalEvents.emit(SceneEvents.GAME_LOADED);
  }
}
