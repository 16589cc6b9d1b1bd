import { DI, DIInjectRegistry, EventEmitter, Inject } from '@quorvane/corebits';
import { BackdropManager } from '@quorvane/playrig';
import {
  bundles,
  director,
  findNode,
  gameSource,
  globals,
  type Modules,
  scenesFrom,
  setDefaultFont,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { resourceModules } from '#assets/kit/hud/resourceModules';
import { localeModules } from '#assets/locales/localeModules';
import { roomModules } from '#assets/rooms/roomModules';
import { startStage } from '#platform/page/startStage';
import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerBundleResolver } from '#scripts/assets-manager/AssetsManagerBundleResolver';
import { AssetsManagerCharactersStrategy } from '#scripts/assets-manager/strategies/AssetsManagerCharactersStrategy';
import { config } from '#scripts/configs/config';
import { Rewards } from '#scripts/configs/general/Rewards';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { roomCharactersAnimationsMetaComponent } from '#scripts/legacy/components/room-scene/characters/roomCharactersAnimationsMetaComponent';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { taskMetaHelper } from '#scripts/legacy/components/services/taskMetaHelper';
import { MetaTasksManager } from '#scripts/meta/modules/meta-tasks/MetaTasksManager';
import { RoomTaskRewardRequestHandler } from '#scripts/meta/RoomTaskRewardRequestHandler';
import { RewardManager } from '#scripts/reward-manager/RewardManager';
import { MockShopAdapter } from '#scripts/shop/MockShopAdapter';
import { OffersGroupFactory } from '#scripts/shop/OffersGroup';
import { OffersGroupsConfig } from '#scripts/shop/OffersGroupsConfig';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});

/** `?room=3` opens another room, by its id. */
const room = Number(new URLSearchParams(location.search).get('room') ?? 0);
const { money, crystal, energy, experienceLevel, experiencePoint } = resourcesEnum;
const stored: SavedData = {
  id: 'anna',
  params: { currentRoomConfigId: room, tutorialStep: 0 },
  resources: { [money]: 5000, [crystal]: 50, [energy]: 100, [experienceLevel]: 1 },
};

/** The actions and the scenes of the story that were requested. This page has neither. */
const asked: string[] = [];
const idle = (): EventEmitter => Object.assign(new EventEmitter(), { check: async () => {} });
/** Every scene of the story ends at once. */
const story = new Proxy(
  {},
  {
    get:
      (_story, name: string) =>
      (...args: unknown[]) => {
        asked.push(name);
        for (const arg of args) if (typeof arg === 'function') arg();
      },
  },
);
const sdks = { analytics: { event() {} } };
const closed = { isAvailable: () => false, setController() {} };
const services: Record<string, object> = {
  userStorage,
  metaHelper,
  taskMetaHelper,
  languageHelper,
  sdks,
  UserAdapter: {
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data: stored }),
    save: async (data: SavedData) => ({ data }),
  },
  tutorialMetaHelper: story,
  ActionManager: { run: async (key: string) => void asked.push(key) },
  AdService: { hasAd: () => false },
  MergeGameManager: {
    getCurrentGameKey: () => 'main',
    getCurrentGameConfig: () => ({ entities: {} }),
    getCurrentGameParams: () => ({}),
  },
  EventGameManager: Object.assign(idle(), {
    getActiveEvents: () => [],
    getEventByName: () => null,
    isBlockingEventActive: () => false,
  }),
  TaskGameManager: Object.assign(idle(), { tryExecuteTask: async () => {} }),
  PaymentService: {},
  PaymentHelper: {
    purchasesSyncInProcess: false,
    syncPurchasesOnce() {},
    consumeSyncedPurchases: async () => {},
  },
  RewardManager: new RewardManager(
    new RoomTaskRewardRequestHandler({ roomsConfig: config.meta.roomsConfig, type: Rewards.RoomTask }),
  ),
  AssetsManager: new AssetsManager({
    defaultResolverKey: 'bundle',
    defaultStrategyKey: 'characters',
    resolvers: { bundle: new AssetsManagerBundleResolver() },
    strategies: {
      characters: new AssetsManagerCharactersStrategy({
        bundle: 'resources',
        dir: 'characters',
        spritePath: 'sprite',
        iconsPath: 'icons',
      }),
    },
  }),
  RoomOffersModule: { getRoomPackWindowContent: () => null },
  LegacyShopWindowContextBuilder: { build: () => ({ shopState: {}, shopConfig: {} }) },
  ViralModule: closed,
  SupportModule: closed,
  RoomScreenshotModule: closed,
  GroupSubscribeModule: closed,
  BackdropManager: new BackdropManager(),
  WindowManager: Object.assign(new EventEmitter(), {
    getCurrentWindow: () => null,
    removeAllWindows() {},
    setController() {},
  }),
  WindowsHelper: {
    getCurrentWindowKey: () => null,
    isWindowOpened: () => false,
    isWindowLockedToShow: () => false,
    isWindowInChain: () => false,
  },
  DevConsoleState: { component: null },
  InterstitialAdControllerCloseWindowsCondition: { getTargetWindow: () => null },
};
const di = new DI({
  ...Object.fromEntries(Object.entries(services).map(([key, each]) => [key, DI.value(each)])),
  ShopAdapter: DI.instance(MockShopAdapter),
  OffersGroupFactory: DI.instance(OffersGroupFactory, {
    shopAdapter: DI.cfg('ShopAdapter'),
    groups: OffersGroupsConfig,
  }),
});
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);
metaHelper.setDI(di);

const tasks = new MetaTasksManager({ config, taskMetaHelper, roomMetaHelper: metaHelper, userStorage, sdks });

/** What the test can do and read. */
const report = {
  asked,
  async run(id: number) {
    const entry = tasks.syncCurrentRoomTasks().tasks.find((task) => task.id === id);
    if (entry) await tasks.executeTask(entry);
  },
  completed: () =>
    Object.entries(globals.currentRoom?.tasks ?? {}).flatMap(([id, { completed }]) =>
      completed ? [Number(id)] : [],
    ),
  experience: () => userStorage.getResource(experiencePoint),
  placeOf(path: string) {
    const point = findNode(path)!.toWorld({ x: 0, y: 0 });
    return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
  },
  isClean: () => globals.currentRoom?.firstCleanComplete === true,
  characters: () =>
    director.scene!.getComponentInChildren(roomCharactersAnimationsMetaComponent)!.roomCharacters.length,
};

declare global {
  interface Window {
    roomScene: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(
  gameSource({ modules: { ...modules, ...localeModules, ...resourceModules }, modulesOf: roomModules }),
);
await userStorage.load();
await languageHelper.setLanguage('en');
const table = await (await bundles.load('resources')).load('meta/dialogs/config');
globals._dialogs = (table as unknown as { json: object[] }).json;
director.setSceneSource(scenesFrom((name) => `resources/scenes/${name}`));
director.loadScene('main', (error) => {
  if (error) console.error(error);
  else window.roomScene = report;
});
