import { Inject } from '@quorvane/corebits';
import { globals } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { DebugMetaData } from './DebugMetaData';
import { RemoteConfigCondition } from './device';
import type { MetaCondition } from './MetaCondition';
import {
  UserAuthCondition,
  UserDataRequireValueCondition,
  UserIsNotPayerCondition,
  UserLevelCondition,
} from './player';
import { LastRoomRatingWindowShownCondition } from './rating';
import { OfferAvailableCondition } from './shop';

const DAY = 86_400_000;
const holding = (params: Record<string, unknown>) => ({ getParam: (name: string) => params[name] as never });

function explain(condition: MetaCondition): DebugMetaData[] {
  const records: DebugMetaData[] = [];
  condition.debug = true;
  condition.events.on(DebugMetaData.ON_EMIT_DEBUG_META_DATA, (record: DebugMetaData) => records.push(record));
  condition.check();
  return records;
}

afterEach(() => {
  Inject.setRegistry(null);
  delete globals['_products'];
});

test.each<[string, object, number | undefined, boolean]>([
  ['never paid', {}, undefined, true],
  ['paid once, without a limit', { isPaidUser: true, lastPaymentDate: 0 }, undefined, false],
  ['paid 29 days ago', { isPaidUser: true, lastPaymentDate: Date.now() - 29 * DAY }, 30 * DAY, false],
  ['paid 31 days ago', { isPaidUser: true, lastPaymentDate: Date.now() - 31 * DAY }, 30 * DAY, true],
  ['paid at an unknown time', { isPaidUser: true }, 30 * DAY, false],
])('a non-payer has not paid within the given time: %s', (_name, params, lastPaymentTimeout, expected) => {
  const userStorage = holding(params as Record<string, unknown>);
  expect(new UserIsNotPayerCondition({ userStorage, lastPaymentTimeout }).check()).toBe(expected);
});

test('the player is asked for a rating again only in a later room', () => {
  const check = (params: object) =>
    new LastRoomRatingWindowShownCondition({
      userStorage: holding({ currentRoomConfigId: 5, ...params }),
    }).check();
  const asked = (lastRoomRatingWindowShown: unknown) => check({ lastRoomRatingWindowShown });
  expect([check({}), asked(5), asked(4), asked('4')]).toEqual([true, false, true, false]);
});

test('a level bound of 0 has no effect', () => {
  const check = (bounds: object) =>
    new UserLevelCondition({ userStorage: { getResource: () => 4 }, ...bounds }).check();
  expect([check({ gte: 0, lt: 0 }), check({ gte: 5 }), check({ gte: 4 })]).toEqual([true, false, true]);
});

test('every account must be bound, and the debug record names those that are not', () => {
  const auth = [
    { type: 'google', status: 1 },
    { type: 'facebook', status: 3 },
  ];
  Inject.setRegistry({ getInject: () => ({ data: { auth } }) });
  expect([new UserAuthCondition([]).check(), new UserAuthCondition(['google']).check()]).toEqual([
    true,
    true,
  ]);
  const [record] = explain(new UserAuthCondition(['google', 'facebook']));
  expect(record?.result).toBe(false);
  expect(record?.description).toMatch(/Result: {"accepted":\["google"\],"failed":\["facebook"\]}$/);
});

test('values are compared exactly, and a missing one doesn’t equal false', () => {
  const condition = new UserDataRequireValueCondition(holding({ done: true }), {
    received: false,
    done: true,
  });
  expect(explain(condition).map(({ description, result }) => [description, result])).toEqual([
    ['Field received', false],
    ['Field done', true],
    ['Check that user data has required values', false],
  ]);
  expect(new UserDataRequireValueCondition(holding({})).check()).toBe(true);
});

test('a remote value counts until a later one comes', async () => {
  const answers = [{ key: 'k', value: 1 }];
  const getInteger = async () => answers.pop() ?? Promise.reject(new Error('offline'));
  const remoteConfig = { getInteger } as never;
  const condition = new RemoteConfigCondition({
    remoteConfig,
    key: 'k',
    valueType: 'integer',
    valueEqual: 1,
  });
  expect(condition.check()).toBe(false);
  await condition.update();
  expect(condition.check()).toBe(true);
  await expect(condition.update()).rejects.toThrow('offline');
  expect(condition.check()).toBe(true);
  const odd = new RemoteConfigCondition({
    remoteConfig,
    key: 'k',
    valueType: 'toString' as never,
    valueEqual: 1,
  });
  await expect(odd.update()).rejects.toBe('invalid remote config value type');
});

test('an offer is available unless other offers, a resource or its rules lock it', () => {
  const locks = { byOffers: false, byResource: false };
  const shopManager = {
    isOfferLockedByOtherOffers: () => locks.byOffers,
    isOfferLockedByRequiredResource: () => locks.byResource,
  };
  const real = { type: 8, price: 1.99 };
  const isOffered = (state: object, rules: object = {}, available = true) => {
    const context = {
      shopState: { packs: { offers: { one: state as never } } },
      shopConfig: { packs: { offers: { one: rules } } },
      shopManager,
      userStorage: { getResource: () => 50 },
    };
    return new OfferAvailableCondition({
      context: context as never,
      category: 'packs',
      offerId: 'one',
      available,
    }).check();
  };
  const offer = { give: { type: 3 }, take: { type: 2, amount: 5 } };
  const soldOut = { maxPurchaseCount: 3, purchasedCount: 3 };
  expect({
    plain: isOffered({ offer }),
    tooMuchEnergy: isOffered({ offer }, { maxAllowedEnergy: 49 }),
    noPrice: isOffered({ offer: { give: { type: 3 } } }),
    soldOut: isOffered({ offer, data: soldOut }),
    soldOutBig: isOffered({ offer, data: { ...soldOut, bigCard: true } }),
    storeSilent: isOffered({ offer: { take: real } }, {}, false),
  }).toEqual({
    plain: true,
    tooMuchEnergy: false,
    noPrice: false,
    soldOut: true,
    soldOutBig: false,
    storeSilent: true,
  });
  globals['_products'] = { one: {} };
  expect(isOffered({ offer: { take: real } })).toBe(true);
  locks.byResource = true;
  expect([isOffered({ offer }), isOffered({ offer }, { showIfLocked: true })]).toEqual([false, true]);
  locks.byOffers = true;
  expect(isOffered({ offer }, { showIfLocked: true })).toBe(false);
  const elsewhere = { context: { shopState: {}, shopConfig: {} } as never, category: 'x', offerId: 'one' };
  expect(new OfferAvailableCondition({ ...elsewhere, available: false }).check()).toBe(true);
});
