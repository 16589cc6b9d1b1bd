import { DI, DIInjectRegistry, Inject, ObjectFactory } from '@quorvane/corebits';
import type { ActionManager, WindowComponent, WindowManager } from '@quorvane/playrig';
import { bundles, director, gameSource, globals, setDefaultFont, view } from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { gameContent } from '#platform/page/gameModules';
import { startStage } from '#platform/page/startStage';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import { collectionGameEvents } from '#scripts/card-collection/CollectionGameDIConfig';
import { AdDIConfig } from '#scripts/configs/AdDIConfig';
import { AnimationsDIConfig } from '#scripts/configs/AnimationsDIConfig';
import { AssetsDIConfig } from '#scripts/configs/AssetsDIConfig';
import { ActionConfig } from '#scripts/configs/actions/ActionConfig';
import { BaseDIConfig } from '#scripts/configs/base/BaseDIConfig';
import { CharactersDIConfig } from '#scripts/configs/CharactersDIConfig';
import { ConfiguratorsDIConfig } from '#scripts/configs/ConfiguratorsDIConfig';
import {
  type CollectionGameAction,
  CollectionGameActions,
} from '#scripts/configs/card-collection/CollectionGameActions';
import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { RewardsDIConfig } from '#scripts/configs/RewardsDIConfig';
import { RoomsDIConfig } from '#scripts/configs/RoomsDIConfig';
import { WindowsDIConfig } from '#scripts/configs/WindowsDIConfig';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { ShopDIConfig } from '#scripts/shop/ShopDIConfig';
// Adds `window.shownTexts` for the tests that read this page.
import './shownTexts';
import { speak } from './speak';
import { windowScene } from './windowScene';

const STORAGE_KEY = 'cards';
const DAY = 86_400_000;
const { experienceLevel, energy, crystal } = resourcesEnum;
const query = new URLSearchParams(location.search);

const ALBUM_SIZE = 120;
const PAGES = 15;
/**
 * `?have=0.6` sets the share of the album that the player has, `&spare=` how many spare copies of each card,
 * and `&cycle=` how often the album has begun again. With `&paid`, the rewards for its pages and for the
 * whole album have been paid. Once the page has saved the player's record, the tab keeps that record and
 * ignores these settings.
 */
const have = Math.round(ALBUM_SIZE * Number(query.get('have') ?? 0));
const count = 1 + Number(query.get('spare') ?? 0);
const cards = Object.fromEntries(
  // Every fifth card is still new to the player.
  Array.from({ length: have }, (_, index) => [
    `${index + 1}`,
    { count, ...(index % 5 ? { viewed: true } : {}) },
  ]),
);
const cycle = Number(query.get('cycle') ?? 0);
const time = (days: number) => new Date(Date.now() + days * DAY).toISOString();

const begin = () => ({
  id: 'anna-1962',
  params: { currentRoomConfigId: 0 },
  resources: { [experienceLevel]: 9, [energy]: 87, [crystal]: 40 },
  rooms: { here: { uid: 'here', configId: 0, opened: true } },
  events: {
    [EventNames.TRAVEL_2025_COLLECTION]: {
      active: true,
      startedAt: time(-1),
      startDate: time(-1),
      endDate: time(12),
      eventPrestigeCounter: cycle,
      prestigeStartAwardReceived: false,
      params: { state: { cards, ...(query.has('paid') && { progress: true, collections: paidPages() }) } },
    },
  },
  mergeGames: {
    main: {
      inited: true,
      items: {
        pack: {
          uid: 'pack',
          id: mergeItemsEnum['card-set-4'],
          place: config.merge.places.storage,
          sortIndex: 1,
        },
      },
    },
  },
});

function paidPages(): Record<string, true> {
  return Object.fromEntries(Array.from({ length: PAGES }, (_, index) => [`${index + 1}`, true]));
}

const stored = sessionStorage.getItem(STORAGE_KEY);
const data = (stored ? JSON.parse(stored) : begin()) as SavedData;

const di = new DI({
  ...BaseDIConfig,
  ...AssetsDIConfig,
  ...RoomsDIConfig,
  ...CharactersDIConfig,
  ...WindowsDIConfig,
  ...RewardsDIConfig,
  ...ConfiguratorsDIConfig,
  ...AnimationsDIConfig,
  ...AdDIConfig,
  ...ShopDIConfig,
  EventGameManager: DI.singleton(EventGameManager, { events: collectionGameEvents }),
  ActionFactory: DI.instance(ObjectFactory, DI.self(), DI.raw(ActionConfig)),
  UserAdapter: DI.value({
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data }),
    save: async (saved: SavedData) => {
      sessionStorage.setItem(STORAGE_KEY, JSON.stringify(saved));
      return { data: saved };
    },
  }),
  sdks: DI.value({ analytics: { event() {} }, social: {}, push: { mute: async () => {} } }),
});
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);
metaHelper.setDI(di);

const windowManager = di.create<WindowManager>('WindowManager');
const actionManager = di.create<ActionManager>('ActionManager');
const events = di.create<EventGameManager>('EventGameManager');
const season = () => events.getEventByName<CollectionEventGame>(EventNames.TRAVEL_2025_COLLECTION)!;

/** What the test can do and read. */
const report = {
  open: (action: keyof typeof CollectionGameActions, options: object = {}) =>
    actionManager.run(CollectionGameActions[action] as CollectionGameAction, {
      eventGame: season(),
      ...options,
    }),
  check: () => events.check(),
  cardCount: () =>
    season()
      .getRepository()
      .getCards()
      .reduce((sum, card) => sum + card.getCount(), 0),
  inStorage: () => userStorage.getStorageMergeItems().map(({ id }) => mergeNames[id]),
  amountOf: (resource: number) => userStorage.getResource(resource),
  saved: () => userStorage.saved(),
  windows: () => windowManager.getWindows().map((window: WindowComponent) => String(window.key)),
  isReady: () => windowManager.getCurrentWindow()?.isShowed === true,
  /** Returns where a part of the front window is, in pixels from the page's top left corner. */
  placeOf(path: string) {
    const found = windowManager.getCurrentWindow()?.node.find(path);
    if (!found) throw new Error(`The window has no "${path}"`);
    const point = found.toWorld({ x: 0, y: 0 });
    return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
  },
};
const mergeNames = Object.fromEntries(Object.entries(mergeItemsEnum).map(([name, id]) => [id, name]));

declare global {
  interface Window {
    cards: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource(gameContent));
await userStorage.load();
await speak();
const resources = await bundles.load('resources');
await resources.loadFolder('merge/sprites');
globals.currentRoom = userStorage.getCurrentRoom();
await events.init();
director.runScene(await windowScene());
window.cards = report;
