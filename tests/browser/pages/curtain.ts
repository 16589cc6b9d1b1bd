import { DI, DIInjectRegistry, Inject, ObjectFactory } from '@quorvane/corebits';
import { Action, ActionManager, BackdropManager, WindowFactory, WindowManager } from '@quorvane/playrig';
import {
  bundles,
  director,
  findNode,
  gameSource,
  Label,
  type Modules,
  node,
  Prefab,
  Scene,
  scenesFrom,
  setDefaultFont,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { startStage } from '#platform/page/startStage';
import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerBundleResolver } from '#scripts/assets-manager/AssetsManagerBundleResolver';
import { AssetsManagerBundleStrategy } from '#scripts/assets-manager/strategies/AssetsManagerBundleStrategy';
import { AppInjectRegistry } from '#scripts/common/AppInjectRegistry';
import { PersistNodePresenter } from '#scripts/common/persist-node/PersistNodePresenter';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { rooms } from '#scripts/configs/meta/rooms';
import { CrossSceneFader } from '#scripts/fader-manager/CrossSceneFader';
import { FaderManagerAssetsStrategy } from '#scripts/fader-manager/FaderManagerAssetsStrategy';
import { FaderManagerDIConfig } from '#scripts/fader-manager/FaderManagerDIConfig';
import type { ILoadSceneOptions } from '#scripts/scene-manager/ILoadSceneOptions';
import { SceneFaderContext } from '#scripts/scene-manager/SceneFaderContext';
import { SceneManagerActionsConfig } from '#scripts/scene-manager/SceneManagerActionsConfig';
import type { SceneManagerContext } from '#scripts/scene-manager/SceneManagerContext';
import { SceneManagerDIConfig } from '#scripts/scene-manager/SceneManagerDIConfig';
import { TopNodeLayoutManager } from '#scripts/window-manager/TopNodeLayoutManager';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fader/**/*.ts'], {
  base: '../../../assets',
});

/** The id of the player's room, which decides how the curtain looks. The test changes it. */
let room: number = rooms.richladyGarden;

/** A service whose methods do nothing unless `answers` has them. */
const idle = (answers: object = {}): object =>
  new Proxy(answers, { get: (target, name) => Reflect.get(target, name) ?? (async () => {}) });

/** Lets `gameLoader` finish. It loads nothing: it reports some progress and waits for this call. */
let finishLoading = (): void => {};
const gameLoader = {
  async fetchAhead() {},
  lookAhead: { begin() {}, isReady: () => false },
  async doLoad(context: SceneManagerContext): Promise<void> {
    context.setLoadingData('room');
    context.setFakeTargetPoints(0);
    context.updateLoadingData('room', { current: 62, target: 100 });
    await new Promise<void>((resolve) => {
      finishLoading = resolve;
    });
  },
};

const di: DI = new DI({
  ...SceneManagerDIConfig,
  ...FaderManagerDIConfig,
  ActionManager: DI.singleton(ActionManager, DI.cfg('ActionFactory')),
  ActionFactory: DI.closure(
    () =>
      new ObjectFactory(di, {
        ...SceneManagerActionsConfig,
        [ACTIONS.SHOW_INTERSTITIAL_AD]: DI.instance(Action),
      }),
  ),
  AssetsManager: DI.singleton(
    AssetsManager,
    DI.raw({
      defaultResolverKey: 'bundle',
      defaultStrategyKey: 'bundle',
      resolvers: { bundle: new AssetsManagerBundleResolver() },
      strategies: {
        bundle: new AssetsManagerBundleStrategy(),
        'fader-assets': new FaderManagerAssetsStrategy({ bundle: 'fader' }),
      },
    }),
  ),
  PersistNodePresenter: DI.singleton(
    PersistNodePresenter,
    DI.raw({ config: [{ type: Prefab, isDir: false, bundle: 'fader', path: 'prefabs/interface/fader' }] }),
  ),
  SceneFaderContext: DI.singleton(SceneFaderContext),
  BackdropManager: DI.singleton(BackdropManager),
  TopLayoutBackdropManager: DI.singleton(BackdropManager),
  TopNodeLayoutManager: DI.singleton(TopNodeLayoutManager),
  WindowManager: DI.singleton(WindowManager, { windowFactory: DI.instance(WindowFactory) }),
  GameLoader: DI.value(gameLoader),
  NeedAgeRating: DI.value({ get: () => false }),
  EventGameManager: DI.value(idle({ inited: true, getActiveEvents: () => [] })),
  ...Object.fromEntries(
    ['TaskGameManager', 'AnalyticsManager', 'DeviceInfo', 'AppUpdateManager', 'PaymentService'].map((key) => [
      key,
      DI.value(idle()),
    ]),
  ),
  userStorage: DI.value(
    idle({
      inited: true,
      getId: () => 'me',
      load: async () => ({ newUser: true, backendAvail: true, isNewUserData: true }),
      getParam: () => room,
    }),
  ),
  sdks: DI.value({
    platform: idle({ hasLoadingProgress: () => true, setLoadingProgress: () => {} }),
    analytics: idle(),
    social: idle(),
    remoteConfig: idle(),
    push: idle(),
    // Never completes, so the game doesn't start its ads here.
    privacy: { answered: () => new Promise(() => {}) },
  }),
  languageHelper: DI.value(
    idle({ get: (_key: string, fallback: string) => fallback, getLanguage: () => 'en' }),
  ),
  metaHelper: DI.value(idle()),
  timerHelper: DI.value({ getActualTime: (done: () => void) => done() }),
  storage: DI.value({ get: () => null }),
});
Inject.setRegistry(new AppInjectRegistry({ legacyGlobals: {}, registry: new DIInjectRegistry(di) }));

/** Scenes that this page replaces with a picture of a room. */
const OWN_SCENES = ['main', 'merge', 'board-game'];
/** All other scenes are the game's own. */
const gameScenes = scenesFrom((name) => `resources/scenes/${name}`);

/** What the test can do and read. */
const report = {
  scene: () => director.scene?.name,
  isClosed: () => findNode('persistNode/fader')?.blocksInput === true,
  progress: () => findNode('persistNode/fader')!.getComponent(CrossSceneFader)!._progressBar!.progress,
  /** The text on the bar. */
  percent: () => findNode('persistNode/fader/info/progress/amount')!.getComponent(Label)!.string,
  finishLoading: () => finishLoading(),
  go(sceneName: ILoadSceneOptions['sceneName'], newRoom: number) {
    room = newRoom;
    void di.create<ActionManager>('ActionManager').run('sceneManagerChangeScene', { sceneName });
  },
};

declare global {
  interface Window {
    curtain: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules }));
director.setSceneSource({
  async load(name, progress) {
    if (!OWN_SCENES.includes(name)) return gameScenes.load(name, progress);
    await (await bundles.load('resources')).load('ui/scenery/room', progress);
    return () =>
      new Scene(name, node({ children: [node({ components: [picture('scenery/room'), filling()] })] }));
  },
});
director.loadScene('preloader');
window.curtain = report;
