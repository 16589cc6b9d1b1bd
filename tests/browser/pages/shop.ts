import { DI, DIInjectRegistry, Inject, ObjectFactory } from '@quorvane/corebits';
import { MockPaymentProvider, PaymentService, Product } from '@quorvane/hostlink';
import type { ActionManager, WindowManager } from '@quorvane/playrig';
import {
  bundles,
  director,
  gameSource,
  globals,
  type Modules,
  type Node,
  setDefaultFont,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import { ActionConfig } from '#scripts/configs/actions/ActionConfig';
import { ChampionshipDIConfig } from '#scripts/configs/ChampionshipDIConfig';
import { config } from '#scripts/configs/config';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import '#scripts/legacy/components/language/languageTranslator';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { appTime } from '#scripts/legacy/components/services/appTime';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { ShopActionsConfig } from '#scripts/meta/actions/shop/ShopActionsConfig';
import { RefreshableShopOfferGroupHeaderComponent } from '#scripts/meta/windows/shop/components/RefreshableShopOfferGroupHeaderComponent';
import type { PaymentHelper } from '#scripts/payment/PaymentHelper';
import { gameTables } from './gameTables';
import { passEvents, passRecord } from './passEvents';
// Adds `window.shownTexts` for the tests that read this page.
import './shownTexts';
import { speak } from './speak';
import { windowScene } from './windowScene';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});
const { money, crystal, energy, experienceLevel } = resourcesEnum;
const query = new URLSearchParams(location.search);

const room = (uid: string, configId: number) => ({ uid, configId, opened: true, lockRemoved: true });
/** `?pass=` sets the player's level in all battle passes; with `&over` they have ended. */
const pass = query.has('pass') ? passRecord(Number(query.get('pass')), query.has('over')) : null;
const stored = {
  id: 'anna-1962',
  params: { currentRoomConfigId: rooms.richladyGarden, tutorialStep: 0, ...pass?.params },
  events: pass?.events,
  resources: {
    ...pass?.resources,
    [money]: 1250,
    [crystal]: Number(query.get('crystals') ?? 480),
    [energy]: 87,
    [experienceLevel]: 6,
  },
  rooms: {
    yard: room('yard', rooms.officeFrontYard),
    studio: {
      ...room('studio', rooms.officeStudio),
      // More than the studio has, so that all of them are done.
      tasks: Object.fromEntries(Array.from({ length: 40 }, (_, index) => [index + 1, { completed: true }])),
    },
    garden: room('garden', rooms.richladyGarden),
  },
} as unknown as SavedData;

/** The products of the phone's store, with their prices. */
const prices = Object.values(config.general.shop).flatMap(({ offers }) =>
  Object.entries(offers).flatMap(([id, { take }]) =>
    [take].flat().flatMap((each) => ('price' in each ? [[id, each.price] as const] : [])),
  ),
);
/** What discounted products cost before. */
const oldPrices: Readonly<Record<string, number>> = { hardcurrencyoffer2: 7.99 };
// The shop reads its prices from this global. In the game, `AppPaymentService` writes them.
globals['_products'] = Object.fromEntries(
  prices.map(([id, price]) => [
    id,
    { id, price, formatedPrice: `$${price}`, currency: 'USD', preDiscountPrice: oldPrices[id] ?? price },
  ]),
);
const products = prices.map(
  ([id, price]) => new Product({ id, currency: 'USD', priceAmounts: { USD: price } }),
);

/** Returns an event manager with this event only, which runs for another hour. */
function eventsWith(eventName: string): object {
  const params: Record<string, unknown> = {};
  const event = {
    eventName,
    isActive: true,
    timeLeftForEnd: 3_600_000,
    isOfferAvailable: () => true,
    config: {},
    getParam: (name: string) => params[name],
    setParam: (name: string, value: unknown) => void Object.assign(params, { [name]: value }),
  };
  return {
    gameEvents: [event],
    inited: true,
    getActiveEvents: () => [event],
    getEventByName: (name: string) => (name === eventName ? event : null),
    getEventsByGroup: () => [],
    isBlockingEventActive: () => false,
    init: async () => {},
    check: async () => {},
  };
}

const di = new DI({
  ...gameTables,
  ...ChampionshipDIConfig,
  RemoteConfig: DI.value({ getBoolean: async () => ({ value: false }) }),
  ActionFactory: DI.instance(ObjectFactory, DI.self(), DI.raw({ ...ActionConfig, ...ShopActionsConfig })),
  PaymentService: DI.singleton(
    PaymentService,
    DI.raw(products),
    DI.instance(MockPaymentProvider),
    DI.cfg('AppPurchaseHandler'),
  ),
  UserAdapter: DI.value({
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data: stored }),
    save: async (data: SavedData) => ({ data }),
  }),
  ...(query.has('event') && { EventGameManager: DI.value(eventsWith(query.get('event')!)) }),
  ...(pass && { EventGameManager: passEvents }),
  sdks: DI.value({ analytics: { event() {} }, social: {} }),
});
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);
metaHelper.setDI(di);

const windowManager = di.create<WindowManager>('WindowManager');

const placeOnPage = (shown: Node) => {
  const point = shown.toWorld({ x: 0, y: 0 });
  return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
};

/** What the test can do and read. */
const report = {
  amountOf: (resource: number) => userStorage.getResource(resource),
  offersOf: (category: string) =>
    JSON.stringify(shopManagerComponent.getInstance()?.getShopState(false)[category]?.offers),
  open: (action: keyof typeof ACTIONS, options: object = {}) =>
    di.create<ActionManager<string>>('ActionManager').run(ACTIONS[action], options),
  windows: () => windowManager.getWindows().map(({ key }) => String(key)),
  isReady: () => windowManager.getCurrentWindow()?.isShowed === true,
  /** Does what the button in a group's header does. */
  refresh(groupId: string) {
    const { EVENT_REFRESH_CLICK } = RefreshableShopOfferGroupHeaderComponent;
    return windowManager.getCurrentWindow()?.events.emit(EVENT_REFRESH_CLICK, groupId);
  },
  /** Returns where the button of an offer is. */
  placeOf(offerId: string) {
    const cards = windowManager.getCurrentWindow()?.getComponentsInChildren('ShopOfferCardComponent') ?? [];
    const card = cards.find(
      (each) => (each as never as { getContent(): { offerId: string } }).getContent().offerId === offerId,
    );
    const button = card?.node.find('buy');
    if (!button) throw new Error(`The window doesn't sell "${offerId}"`);
    return placeOnPage(button);
  },
  /** Returns where a part of the front window is. Of several with the same name, ":2" is the third. */
  placeOfNode(path: string) {
    const [place = '', index = 0] = path.split(':');
    const first = windowManager.getCurrentWindow()?.node.find(place);
    const found = first?.parent?.children.filter(({ name }) => name === first.name)[Number(index)];
    if (!found) throw new Error(`The window has no "${path}"`);
    return placeOnPage(found);
  },
};

declare global {
  interface Window {
    shop: typeof report;
  }
}

// Time runs fast on this page. Each time the server corrected it, the player would get energy.
appTime.isServerIgnored = true;
setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules } }));
await userStorage.load();
await speak();
const resources = await bundles.load('resources');
await resources.loadFolder('merge/sprites');
globals['currentRoom'] = userStorage.getCurrentRoom();
await di.create<EventGameManager>('EventGameManager').init();
await di.create<{ init(): Promise<void> }>('AdService').init();
await di.create<PaymentService>('PaymentService').init();
di.create<PaymentHelper>('PaymentHelper').syncPurchasesOnce();
director.runScene(await windowScene());
window.shop = report;
const wanted = query.get('open');
const eventGameName = query.get('of') ?? undefined;
// `?open=` names an action and `&of=` an event. Each action needs only some of these options; the others have
// no effect.
const request = { resource: crystal, price: 600, ...(eventGameName && { eventGameName }) };
if (wanted) await report.open(wanted as keyof typeof ACTIONS, request);
