import { globals } from '@quorvane/stage';
import { BaseState } from '#scripts/utils/state-machine/BaseState';
import { launchScene, preloadScene } from '../launchScene';
import { SceneManagerContext } from '../SceneManagerContext';

/** How many more assets the loading bar expects while the number of the scene's own isn't known yet. */
const SCENE_POINTS = 250;

export class SceneManagerLoadSceneState extends BaseState<SceneManagerContext> {
  static readonly PROGRESS_KEY = 'sceneManagerLoadSceneStateProgress';

  override async guard(): Promise<boolean> {
    return this.context.loadSceneOptions !== null && this.context.loadedScene === null;
  }

  override async enter(): Promise<void> {
    const { context } = this;
    const { sceneName, isFirstLoad } = context.loadSceneOptions!;
    const key = SceneManagerLoadSceneState.PROGRESS_KEY;
    context.setLoadingData(key);
    context.setFakeTargetPoints(context.getFullLoadingData().current + SCENE_POINTS);
    context.events.emit(SceneManagerContext.EVENT_ON_LOAD_SCENE_START, sceneName, isFirstLoad);
    globals.nextScene = sceneName;
    context.events.emit(SceneManagerContext.EVENT_ON_PRELOAD_SCENES_START, sceneName);
    await preloadScene(sceneName, (current, target) => context.updateLoadingData(key, { current, target }));
    context.setFakeTargetPoints(0);
    const scene = await launchScene(sceneName);
    // For the next change, whose curtain depends on the scene that the player leaves.
    globals.prevScene = sceneName;
    context.updateLoadedScene(scene);
  }

  override async exit(): Promise<void> {
    const { sceneName, isFirstLoad, onEnd } = this.context.loadSceneOptions!;
    this.context.events.emit(SceneManagerContext.EVENT_ON_LOAD_SCENE_FINISH, sceneName, isFirstLoad);
    onEnd?.();
  }
}
