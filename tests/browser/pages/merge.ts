import { DI, DIInjectRegistry, EventEmitter, Inject } from '@quorvane/corebits';
import { BackdropManager, SceneComponent, SceneHolder } from '@quorvane/playrig';
import {
  bundles,
  director,
  findNode,
  gameSource,
  instantiateFrom,
  Label,
  type Modules,
  Sprite,
  scenesFrom,
  setDefaultFont,
  view,
} from '@quorvane/stage';
import { ComponentKeys, type Grid, type GridComponent } from '@quorvane/tesselix/engine';
import { DummyAnimation, viewNodeOf } from '@quorvane/tesselix/view';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { frameOf } from '#assets/kit/pictures';
import { startStage } from '#platform/page/startStage';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MergeHelper } from '#scripts/legacy/components/services/mergeHelper';
import { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import {
  createMergeGameConfigConfigurator,
  createMergeGameParamsConfigurator,
} from '#scripts/merge-game/configs/composition/mergeGameConfigurators';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import { MergeGameManager } from '#scripts/merge-game/game/MergeGameManager';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { translate } from './localLabel';

const modules: Modules = import.meta.glob('./resources/**/*.ts', { base: '../../../assets' });
const RECORD = 'merge-page';
const COUNTED = ['experiencePoint', 'energy', 'money', 'crystal'] as const;
const { money, energy, crystal, experienceLevel } = resourcesEnum;

const newPlayer: SavedData = {
  id: 'anna',
  resources: { [money]: 0, [energy]: 100, [crystal]: 50, [experienceLevel]: 1 },
};

const keeper = {
  load: async () => ({
    isNew: false,
    isNewUserData: false,
    backendAvail: true,
    data: JSON.parse(sessionStorage.getItem(RECORD) ?? JSON.stringify(newPlayer)),
  }),
  async save(data: SavedData) {
    sessionStorage.setItem(RECORD, JSON.stringify(data));
    return { data };
  },
};

/** What the game asked for that this page doesn't have. */
const asked: string[] = [];
const userStorage = new UserStorage();
const metaHelper = new MetaHelper();
const mergeHelper = new MergeHelper();
const eventGameManager = new EventGameManager();
await eventGameManager.init();
const adService = { hasAd: () => false };
const mergeGameManager = new MergeGameManager({
  eventGameManager,
  adService,
  defaultGameKey: 'main',
  defaultGameTasksKey: 'officeFrontYard',
  paramsConfigurator: createMergeGameParamsConfigurator(),
  configConfigurator: createMergeGameConfigConfigurator({
    eventGameManager,
    roomMetaHelper: metaHelper,
    userStorage,
    mergeHelper,
    championship: { scoreResourceType: resourcesEnum.cup, entityOnExpiredBubble: 'cup-1' },
  }),
});

/** Counters without any life of their own. */
const counters = {
  async init() {
    const place = findNode('Canvas/layout/topBlock/resources')!;
    const scene = director.scene!.getComponentInChildren(SceneComponent)!;
    for (const name of COUNTED) {
      const counter = instantiateFrom('resources/merge/scene/counter');
      counter.name = name;
      counter.child('icon')!.getComponent(Sprite)!.spriteFrame = frameOf(`resources/${name}`);
      counter.child('amount')!.getComponent(Label)!.string = String(
        userStorage.getResource(resourcesEnum[name]),
      );
      place.addChild(counter);
      scene._holders.push(new SceneHolder(name, counter));
    }
  },
};

const services: Record<string, object> = {
  ...{ userStorage, metaHelper, roomMetaHelper: metaHelper, mergeHelper, MergeEntitiesConfig },
  UserAdapter: keeper,
  MergeGameManager: mergeGameManager,
  EventGameManager: eventGameManager,
  AdService: adService,
  BackdropManager: new BackdropManager(),
  TaskGameManager: Object.assign(new EventEmitter(), { check: async () => {} }),
  PaymentHelper: { purchasesSyncInProcess: false, consumeSyncedPurchases: async () => {} },
  ActionManager: { run: async (key: string) => void asked.push(key) },
  WindowManager: Object.assign(new EventEmitter(), {
    getCurrentWindow: () => null,
    removeAllWindows() {},
    setController() {},
  }),
  WindowsHelper: {
    getCurrentWindowKey: () => null,
    isWindowOpened: () => false,
    isWindowLoading: () => false,
  },
  MergeScenePresenterManager: counters,
  RemoteConfigStorage: { getConfig: () => ({}) },
  NeedRebootGameSceneAfterChangeDimensions: { get: () => false },
  RewardSpillCollectAnimationCreator: { create: () => new DummyAnimation() },
  LegacyShopWindowContextBuilder: { build: () => ({}) },
  FlashSaleOfferGroupContentBuilder: { build: () => null, category: 'flashSale' },
  languageHelper: {
    get: (key: string, fallback = '') => translate(key, fallback),
    getCurrentLocale: () => 'en',
  },
  I18N: { t: (key: string) => translate(key) },
  timerHelper: { format: String },
  taskMetaHelper: { userCanCompleteAnyTask: () => false },
  sdks: { analytics: { event() {} } },
  DevConsoleState: { component: null },
  InterstitialAdControllerCloseWindowsCondition: { getTargetWindow: () => null },
};
const di = new DI(Object.fromEntries(Object.entries(services).map(([key, each]) => [key, DI.value(each)])));
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);

const onPage = (point: { x: number; y: number }) => ({
  x: point.x * view.scaleX,
  y: view.frameSize.height - point.y * view.scaleY,
});
const gridOf = (): Grid =>
  mergeGameManager.getCurrentGame()!.getWorld().getComponent<GridComponent>(ComponentKeys.tiles)!.grid;

/** For the test. */
const report = {
  asked,
  board: () => gridOf().cells.map((row) => row.map((cell) => cell.getEntity()?.type ?? '').join(' ')),
  money: () => userStorage.getResource(money),
  /** Nothing plays that the player has to wait for. */
  isListening: () => mergeGameManager.getCurrentGame()!.getWorld().components['input'].enable,
  placeOf(row: number, col: number) {
    return onPage(viewNodeOf(gridOf().getCell(row, col))!.toWorld({ x: 0, y: 0 }));
  },
  placeOfNode: (path: string) => onPage(findNode(`Canvas/${path}`)!.toWorld({ x: 0, y: 0 })),
};

declare global {
  interface Window {
    merge: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules }));
const resources = await bundles.load('resources');
await Promise.all([
  ...['merge/sprites', 'merge/prefabs', 'merge/dialogs', 'prefabs/interface', 'sounds/mp3'].map((path) =>
    resources.loadFolder(path),
  ),
  ...['merge/scene/counter', 'ui/scenery/room'].map((path) => resources.load(path)),
  ...COUNTED.map((name) => resources.load(`ui/resources/${name}`)),
]);
await userStorage.load();
director.setSceneSource(scenesFrom((name) => `resources/scenes/${name}`));
director.loadScene('merge', (error) => {
  if (error) throw error;
  window.merge = report;
});
