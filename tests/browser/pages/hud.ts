import { DI, DIInjectRegistry, Inject } from '@quorvane/corebits';
import {
  bundles,
  director,
  gameSource,
  globalEvents,
  globals,
  instantiateFrom,
  type Modules,
  make,
  node,
  Scene,
  setDefaultFont,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { resourceModules } from '#assets/kit/hud/resourceModules';
import { picture } from '#assets/kit/pictures';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import { AssetsManager } from '#scripts/assets-manager/AssetsManager';
import { AssetsManagerBundleResolver } from '#scripts/assets-manager/AssetsManagerBundleResolver';
import { AssetsManagerRoomPreviewStrategy } from '#scripts/assets-manager/strategies/AssetsManagerRoomPreviewStrategy';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { roomPreviews } from '#scripts/configs/meta/roomPreviews';
import { rooms } from '#scripts/configs/meta/rooms';
import { interfaceTaskItemMetaComponent } from '#scripts/legacy/components/interface/tasks/interfaceTaskItemMetaComponent';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import '#scripts/legacy/components/language/languageTranslator';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { taskMetaHelper } from '#scripts/legacy/components/services/taskMetaHelper';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
// Adds `window.shownTexts` for the tests that read this page.
import './shownTexts';
import { speak } from './speak';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});

const room =
  rooms[(new URLSearchParams(location.search).get('room') ?? 'officeFrontYard') as keyof typeof rooms];
const { money, crystal, energy, experienceLevel, experiencePoint, gardenPartyLevel } = resourcesEnum;
/** In the first yard one task is done, so that the tasks button shows progress. */
const isFirstDone = room === rooms.officeFrontYard;
const stored: SavedData = {
  id: 'anna',
  params: {
    currentRoomConfigId: room,
    tutorialStep: 0,
    experiencePointsBeforeNewLevel: 100,
    needExperiencePointsForNextLevel: 60,
  },
  resources: {
    [money]: 1250,
    [crystal]: 48,
    [energy]: 87,
    [experienceLevel]: 6,
    [experiencePoint]: 136,
    [gardenPartyLevel]: 2,
  },
  rooms: {
    here: {
      uid: 'here',
      configId: room,
      opened: true,
      tasks: { 1: { completed: isFirstDone, rewarded: isFirstDone }, 2: {}, 3: {} },
    },
  },
};

const party = {
  eventName: 'gardenParty',
  isActive: true,
  isAvailable: true,
  // A day, 2 hours, 3 minutes and 4 seconds.
  timeLeftForEnd: 93_784_000,
  config: {},
  getParam: () => undefined,
  needToShowAccentIndicator: () => false,
};
const previews = new AssetsManager({
  defaultResolverKey: 'bundle',
  defaultStrategyKey: AssetsManagerRoomPreviewStrategy.KEY,
  resolvers: { bundle: new AssetsManagerBundleResolver() },
  strategies: {
    [AssetsManagerRoomPreviewStrategy.KEY]: new AssetsManagerRoomPreviewStrategy({
      bundle: 'resources',
      dir: 'room-preview',
      config: roomPreviews,
    }),
  },
});
/** The actions that the interface has requested. */
const asked: string[] = [];
const sdks = { analytics: { event() {} } };
const services: Record<string, object> = {
  userStorage,
  metaHelper,
  taskMetaHelper,
  timerHelper,
  languageHelper,
  sdks,
  AssetsManager: previews,
  UserAdapter: {
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data: stored }),
    save: async (data: SavedData) => ({ data }),
  },
  ActionManager: { run: async (key: string) => void asked.push(key) },
  EventGameManager: {
    getActiveEvents: () => [party],
    getEventByName: (name: string) => (name === party.eventName ? party : null),
    isBlockingEventActive: () => false,
  },
  RewardManager: {
    get: () => [
      { type: money, amount: 30 },
      { type: experiencePoint, amount: 5 },
    ],
  },
  RoomOffersModule: {
    getRoomPackWindowContent: () => ({ roomId: rooms.officeChillout, offerId: 'studiochillroompack1' }),
  },
  LegacyShopWindowContextBuilder: { build: () => ({ shopState: {}, shopConfig: {} }) },
  EventGameStorageAdapter: { load: () => ({ completed: true }) },
  WindowsHelper: {
    getCurrentWindowKey: () => null,
    isWindowOpened: () => false,
    isWindowInChain: () => false,
  },
};
const di = new DI(Object.fromEntries(Object.entries(services).map(([key, each]) => [key, DI.value(each)])));
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);
metaHelper.setDI(di);

/** What the test can do and read. */
const report = {
  asked,
  amountOf: (resource: number) => userStorage.getResource(resource),
  /** Pays like the room when a task is done. */
  pay() {
    const rewards = (services['RewardManager'] as { get(): object[] }).get();
    globalEvents.emit('tasksOpen:flyTaskRewards', { rewards } as never, {});
  },
  /** Returns whether the row of the next task has the picture that its task list names. */
  hasTaskIcon() {
    const row = director.scene!.canvas.getComponentInChildren(interfaceTaskItemMetaComponent);
    const picture = metaHelper.getMetaTaskIconView(row?.taskConfig?.icon ?? '');
    return picture !== null && row?.taskIcon?.spriteFrame === picture;
  },
  placeOf(path: string) {
    const point = director.scene!.canvas.find(path)!.toWorld({ x: 0, y: 0 });
    return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
  },
};

declare global {
  interface Window {
    hud: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules, ...resourceModules } }));
const resources = await bundles.load('resources');
await Promise.all(
  ['prefabs/interface', 'resources', 'meta/taskIcons'].map((path) => resources.loadFolder(path)),
);
await resources.load('ui/scenery/room');
await userStorage.load();
globals.currentRoom = userStorage.getCurrentRoom();
await speak();
const background = node({ name: 'background', components: [picture('scenery/room'), make(CoverComponent)] });
const scene = new Scene('main');
scene.canvas.addChild(background).addChild(instantiateFrom('resources/prefabs/interface/room-hud'));
director.runScene(scene);
// Until the room says that its furniture is there, the tasks button shows no progress.
globalEvents.emit('itemsManager:itemsUpdated', {} as never);
globalEvents.emit('interface:show', {});
window.hud = report;
