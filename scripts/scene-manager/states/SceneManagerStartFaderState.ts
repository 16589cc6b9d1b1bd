import { addFrameStep, director, globals, Phase } from '@quorvane/stage';
import { isAnythingUnderWay } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { BaseState } from '#scripts/utils/state-machine/BaseState';
import { showProgress } from '../curtain';
import type { SceneManagerContext } from '../SceneManagerContext';
import { SceneName } from '../SceneName';

/** More assets than there will be to load, so that the bar starts slowly. */
const EXPECTED_ASSETS = { first: 10_000, later: 2000 };
/**
 * For the launch scene: this part of the bar fills by itself in this time, because the services that start
 * there report no progress.
 */
const FAKE_PROGRESS = { percent: 60, milliseconds: 10_000 };

/** Seconds of the game's time, which stands still while an ad covers the game. */
const LONGEST_AD_WAIT = 10;

async function untilAdEnds(): Promise<void> {
  let waited = 0;
  const stopCounting = addFrameStep(Phase.AfterUpdate, (dt) => {
    waited += dt;
  });
  while (globals[GameFlags.WATCHING_AD] && waited < LONGEST_AD_WAIT) {
    await new Promise<void>((resolve) => director.afterUpdate(resolve));
  }
  stopCounting();
}

/** Prepares the curtain, and closes it before the old scene is removed. */
export class SceneManagerStartFaderState extends BaseState<SceneManagerContext> {
  override async guard(): Promise<boolean> {
    return this.context.loadSceneOptions !== null;
  }

  override async enter(): Promise<void> {
    const { faderManager, loadSceneOptions, sdks } = this.context;
    if (!faderManager || !loadSceneOptions) return;
    await faderManager.prepare(loadSceneOptions);
    showProgress(this.context, faderManager);
    if (loadSceneOptions.sceneName === SceneName.Preloader) {
      this.context.setFakeTargetPoints(EXPECTED_ASSETS.first);
      faderManager.startFakeProgress(FAKE_PROGRESS.percent, FAKE_PROGRESS.milliseconds);
      faderManager.setCallbackProgress((progress) => sdks.platform.setLoadingProgress(progress));
    } else {
      this.context.setFakeTargetPoints(
        loadSceneOptions.isFirstLoad ? EXPECTED_ASSETS.first : EXPECTED_ASSETS.later,
      );
    }
  }

  override async exit(): Promise<void> {
    const { faderManager } = this.context;
    await faderManager?.closeCurtain();
    // What the player gets for an ad on the merge board, only that board can give. All else comes anywhere.
    if (director.scene?.name === SceneName.Merge) await untilAdEnds();
    // Unfinished work, such as the end of a dialog, must still be recorded in the old scene, so it gets the
    // curtain's minimum time. The flags of the scene change itself don't count.
    const { LOADING_SCENE, SCENE_IS_LOADING } = GameFlags;
    if (isAnythingUnderWay(LOADING_SCENE, SCENE_IS_LOADING)) await faderManager?.untilMinimumTime();
  }
}
