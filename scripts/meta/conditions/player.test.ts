import { Inject } from '@quorvane/corebits';
import { globals } from '@quorvane/stage';
import { afterEach, expect, test } from 'vitest';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { AuthConfig } from '#scripts/user/AuthConfig';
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
  ['paid at an unknown time, which counts as recent', { isPaidUser: true }, 30 * DAY, false],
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
  // A text can't be compared with the number of the room.
  expect([check({}), asked(5), asked(4), asked('4')]).toEqual([true, false, true, false]);
});

test('a level bound of 0 has no effect', () => {
  const check = (bounds: object) =>
    new UserLevelCondition({ userStorage: { getResource: () => 4 }, ...bounds }).check();
  expect([check({ gte: 0, lt: 0 }), check({ gte: 5 }), check({ gte: 4 })]).toEqual([true, false, true]);
});

test('every account that is asked for must be bound, and the debug record names those that are not', () => {
  const auth = [
    { type: 'google', status: AuthConfig.BINDED_STATUS },
    { type: 'facebook', status: AuthConfig.WAIT_BIND_STATUS },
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

test('a remote value counts until a later one comes, and an unknown type is an error', async () => {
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
  const realPrice = { type: resourcesEnum.realMoney, price: 1.99 };
  const isOffered = (state: object, rules: object = {}) => {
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
      available: true,
    }).check();
  };
  const give = { type: resourcesEnum.energy };
  const offer = { give, take: { type: resourcesEnum.crystal, amount: 5 } };
  const soldOut = { maxPurchaseCount: 3, purchasedCount: 3 };
  expect({
    plain: isOffered({ offer }),
    tooMuchEnergy: isOffered({ offer }, { maxAllowedEnergy: 49 }),
    noPrice: isOffered({ offer: { give } }),
    // A small card stays, and says itself that it is sold out.
    smallCardSoldOut: isOffered({ offer, data: soldOut }),
    bigCardSoldOut: isOffered({ offer, data: { ...soldOut, bigCard: true } }),
    noAnswerFromStore: isOffered({ offer: { take: realPrice } }),
  }).toEqual({
    plain: true,
    tooMuchEnergy: false,
    noPrice: false,
    smallCardSoldOut: true,
    bigCardSoldOut: false,
    noAnswerFromStore: false,
  });
  // The store has told its products.
  globals['_products'] = { one: {} };
  expect(isOffered({ offer: { take: realPrice } })).toBe(true);
  locks.byResource = true;
  expect([isOffered({ offer }), isOffered({ offer }, { showIfLocked: true })]).toEqual([false, true]);
  locks.byOffers = true;
  expect(isOffered({ offer }, { showIfLocked: true })).toBe(false);
  const context = { shopState: {}, shopConfig: {} } as never;
  const isMissing = new OfferAvailableCondition({ context, category: 'x', offerId: 'one', available: false });
  expect(isMissing.check()).toBe(true);
});
