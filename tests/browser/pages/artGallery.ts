import { DI, DIInjectRegistry, Inject, ObjectFactory } from '@quorvane/corebits';
import { Action, type WindowManager } from '@quorvane/playrig';
import {
  bundles,
  director,
  gameSource,
  globals,
  type Modules,
  SceneAsset,
  setDefaultFont,
  type Vec2,
  vec2,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { resourceModules } from '#assets/kit/hud/resourceModules';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import { ArtGalleryDIConfig } from '#scripts/art-gallery/ArtGalleryDIConfig';
import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import { ActionConfig } from '#scripts/configs/actions/ActionConfig';
import { caller } from '#scripts/configs/ConfigShortcuts';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { artGallery, artGallery2025, photoGallery } from '#scripts/configs/event-games/events/galleries';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import '#scripts/legacy/components/language/languageTranslator';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { CheckArtGalleryEventGameRewardAction as Check } from '#scripts/meta/actions/gallery/CheckArtGalleryEventGameRewardAction';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import { gameTables } from './gameTables';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});

/** `?gallery=photoGallery&points=300`; `&again` continues from what the phone has stored. */
const query = new URLSearchParams(location.search);
const galleries = { artGallery, artGallery2025, photoGallery };
const eventName = (query.get('gallery') ?? 'artGallery2025') as keyof typeof galleries;
const config = galleries[eventName].record;
const points = config.pointsResourceType;
const STORAGE_KEY = 'artGallery';
const stored = {
  id: 'anna-1962',
  params: { currentRoomConfigId: 0, tutorialStep: 0 },
  resources: {
    [resourcesEnum.crystal]: 480,
    [resourcesEnum.experienceLevel]: 8,
    [points]: Number(query.get('points') ?? 900),
  },
  rooms: { here: { uid: 'here', configId: 0, opened: true, tasks: {} } },
  events: { [eventName]: { active: true, endDate: new Date(Date.now() + 100 * 3_600_000).toISOString() } },
} as unknown as SavedData;
const load = () =>
  (query.has('again') && JSON.parse(sessionStorage.getItem(STORAGE_KEY) ?? 'null')) || stored;

/** Stands in for the window with the whole picture: behaves as if the player had taken its reward. */
class Taken extends Action {
  constructor(private readonly callbacks: { onPaid?(): void; cb?(): void }) {
    super();
  }

  override async run(): Promise<void> {
    this.callbacks.onPaid?.();
    this.callbacks.cb?.();
  }
}

/** Registered only on this page. */
const ownEvent = DI.cfg('Gallery' as never);
const di = new DI({
  ...gameTables,
  ...ArtGalleryDIConfig,
  Gallery: DI.singleton(ArtGalleryEventGame, {
    eventName,
    enabled: true,
    config: DI.raw(config),
    storageAdapter: DI.cfg('EventGameStorageAdapter'),
    actionManager: DI.cfg('ActionManager'),
  }),
  EventGameManager: DI.singleton(EventGameManager, { events: [ownEvent] }),
  // While purchases are being synced, no offer opens by itself.
  PaymentHelper: DI.value({ consumeSyncedPurchases: async () => {}, purchasesSyncInProcess: true }),
  ActionFactory: DI.instance(
    ObjectFactory,
    DI.self(),
    DI.raw({
      ...ActionConfig,
      [ACTIONS.CHECK_ART_GALLERY_EVENT_GAME_REWARD]: DI.instance(Check, {
        eventGame: ownEvent,
        caller: caller([
          [Check.CALLER_GIVE_STAGE_REWARD, ACTIONS.GIVE_REWARD],
          [Check.CALLER_SHOW_PAINTING_COMPLETE_WINDOW, 'taken' as never],
        ]),
      }),
      taken: DI.instance(Taken, {}),
    }),
  ),
  UserAdapter: DI.value({
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data: load() }),
    save: async (data: SavedData) => {
      sessionStorage.setItem(STORAGE_KEY, JSON.stringify(data));
      return { data };
    },
  }),
  sdks: DI.value({ analytics: { event() {} }, social: {}, push: { mute: async () => {} } }),
});
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);
metaHelper.setDI(di);

const event = () => di.create<ArtGalleryEventGame>('Gallery');

const placeOnPage = ({ x, y }: Vec2) => ({ x: x * view.scaleX, y: view.frameSize.height - y * view.scaleY });

/** What the test can do and read. */
const report = {
  points: () => userStorage.getResource(points),
  /** The scratched share of the picture, from 0 to 1. */
  share: () => event().getComputedValues()?.progress ?? 0,
  paidStages: () => event().getRewardsState(),
  window: () => di.create<WindowManager>('WindowManager').getCurrentWindow()?.key,
  placeOfGift: () =>
    placeOnPage(director.scene!.canvas.find('InterfaceComponent/side/stages')!.toWorld(vec2(0, 0))),
  /** Returns the place of a point of the picture, from -0.5 to 0.5 across and up. */
  placeOf(x: number, y: number) {
    const picture = director.scene!.canvas.find('sides/middle/stand/easel/painting')!;
    return placeOnPage(picture.toWorld(vec2(x * picture.width, y * picture.height)));
  },
};

declare global {
  interface Window {
    artGallery: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules, ...resourceModules } }));
await userStorage.load();
await languageHelper.setLanguage('en');
const resources = await bundles.load('resources');
await Promise.all(['prefabs/interface', 'resources'].map((path) => resources.loadFolder(path)));
await resources.load('ui/scenery/gallery');
globals.currentRoom = userStorage.getCurrentRoom();
await di.create<EventGameManager>('EventGameManager').init();
// The start of an event does this, but here it is already running.
if (!event().getRewardsState()) event().resetParams();
di.create<EventGameContext<ArtGalleryEventGame>>('ArtGalleryEventGameContext').setGame(event());
director.runScene((await resources.load('scenes/art-gallery', undefined, SceneAsset)).build());
window.artGallery = report;
