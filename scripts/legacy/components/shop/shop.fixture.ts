import { DI, EventEmitter } from '@quorvane/corebits';
import { globals, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { vi } from 'vitest';
import { config } from '#scripts/configs/config';
import type { ShopCategoryConfig } from '#scripts/configs/general/ShopCategoryConfig';
import { MergeEntitiesConfig } from '#scripts/merge-game/configs/MergeEntitiesConfig';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { PaymentHelper } from '#scripts/payment/PaymentHelper';
import { MockShopAdapter } from '#scripts/shop/MockShopAdapter';
import { OffersGroupFactory } from '#scripts/shop/OffersGroup';
import { OffersGroupsConfig } from '#scripts/shop/OffersGroupsConfig';
import type { SavedData } from '../saved-data/SavedData';
import { openRecord } from '../saved-data/testRecord';
import { userStorage } from '../saved-data/userStorage';
import { shopManagerComponent } from './shopManagerComponent';

/** Numbers of resources, as in `resourcesEnum`. `MONEY` is real money, not the game's coins. */
export const COIN = 1;
export const CRYSTAL = 2;
export const ENERGY = 3;
export const ITEM = 6;
export const MONEY = 8;
export const AD = 9;

/** A store product as the payment service lists it. */
export const product = (price: number) => ({ price, formatedPrice: `$${price}`, currency: 'USD' });

/** A scene with a shop that sells what the test says. */
export async function openShop(
  categories: Record<string, ShopCategoryConfig>,
  stored: Partial<SavedData> = {},
) {
  const table = config.general.shop;
  const original = { ...table };
  for (const name of Object.keys(table)) delete table[name];
  Object.assign(table, categories);
  const game = await openRecord(
    {
      id: 'anna',
      params: {},
      resources: { [CRYSTAL]: 100, [ENERGY]: 10 },
      rooms: {},
      mergeGames: {},
      ...stored,
    },
    userStorage,
  );
  const stage = createStage();
  const events: EventGame[] = [];
  /** What the test can change: ads, and the key of the open window. */
  const world = { hasAd: true, isAdWatched: true, window: '' };
  const di = new DI({
    ShopAdapter: DI.instance(MockShopAdapter),
    factory: DI.instance(OffersGroupFactory, {
      shopAdapter: DI.cfg('ShopAdapter'),
      groups: OffersGroupsConfig,
    }),
  });
  const storedItems: unknown[] = [];
  const ran: [string, object][] = [];
  const payments = {
    events: new EventEmitter(),
    getProducts: () => Object.keys((globals['_products'] as object) ?? {}).map((id) => ({ id })),
    purchase: vi.fn(async (_product: { id: string }) => {}),
    isReady: true,
    /** Looks for purchases that were paid for but never received. */
    sync: vi.fn(async () => {}),
  };
  Object.assign(game.services, {
    AdService: { hasAd: () => world.hasAd, isAvailable: () => true },
    OffersGroupFactory: di.create('factory'),
    EventGameManager: {
      gameEvents: events,
      getEventByName: (name: string) => events.find(({ eventName }) => eventName === name),
      getActiveEvents: () => events.filter(({ isActive }) => isActive),
      check: async () => {},
    },
    WindowsHelper: { isWindowOpened: (key: string) => key === world.window },
    MergeGameManager: {
      getCurrentGameKey: () => game.board.key,
      getCurrentGameParams: () => game.board,
      getCurrentGameConfig: () => ({ entities: MergeEntitiesConfig }),
    },
    ActionManager: {
      async run(key: string, options: object) {
        ran.push([key, options]);
        if (key === 'showRewardedAd' && !world.isAdWatched) throw new Error('no reward');
      },
    },
    ActionFactory: {
      create: (_key: string, [{ reward }]: [{ reward: unknown }]) => ({
        run: async () => void storedItems.push(reward),
      }),
    },
    PaymentService: payments,
    PaymentHelper: new PaymentHelper({ di: { create: (key) => game.services[key] as never } }),
  });
  /** Opens a shop, as each scene does. */
  const enter = (): shopManagerComponent => {
    const shop = make(shopManagerComponent);
    stage.canvas.addChild(node({ components: [shop] }));
    stage.advance(0);
    return shop;
  };
  return {
    ...game,
    stage,
    events,
    world,
    /** The actions that were run, with their options. */
    ran,
    payments,
    enter,
    shop: enter(),
    /** Merge items that went to the board's storage. */
    items: storedItems,
    has: (resource: number) => userStorage.getResource(resource),
    close(): void {
      stage.destroy();
      delete globals['_products'];
      for (const name of Object.keys(table)) delete table[name];
      Object.assign(table, original);
    },
  };
}
