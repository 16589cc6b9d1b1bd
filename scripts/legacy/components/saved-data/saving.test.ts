import { MemoryBacking, storage } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type BackendResponse, backendFailure } from '#scripts/backend/BackendResponse';
import { startGame } from '#scripts/user/testGame';
import { openRecord } from './testRecord';
import { UserStorage } from './userStorage';

/** Resources. Ten points bring a new player to level 2. */
const [money, level, points] = [1, 4, 5];

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  storage.setBacking(new MemoryBacking());
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/** A backend that can create a record, but takes no saves. */
const backend = {
  async post<T>(route: string, text: string): Promise<BackendResponse<T>> {
    if (route === 'users/load') return { success: true, payload: [] as T };
    if (route !== 'users/create') return backendFailure(-1);
    return { success: true, payload: { ...JSON.parse(text).userData, _id: 'anna' } };
  },
  put: async () => backendFailure(-1),
};

const start = async (): Promise<UserStorage> => (await startGame(backend)).record;

const aWhile = () => vi.advanceTimersByTimeAsync(5000);

test('what was earned is there after a restart, also the level that the points have brought', async () => {
  const first = await start();
  await aWhile();
  first.giveResources({ [money]: 70, [points]: 12 });
  first.takeResource(money, 20);
  first.markMergeItemOpened(3001);
  await aWhile();
  const second = await start();
  expect(second.getResources()).toMatchObject({ [money]: 50, [points]: 12, [level]: 2 });
  expect([second.isOpenedMergeItem(3001), second.getParam('lastMigrationNumber')]).toEqual([true, 103]);
});

/** The storage of a phone whose game is killed after `lastWrite` writes: later ones are lost. */
class MortalBacking extends MemoryBacking {
  writes = 0;
  lastWrite = Number.POSITIVE_INFINITY;
  override setItem(key: string, text: string): void {
    this.writes += 1;
    if (this.writes <= this.lastWrite) super.setItem(key, text);
  }
}

const PRICE = 30;
const FURNITURE = ['chair', 'table', 'lamp'];

test.each(Array.from({ length: 12 }, (_, write) => write + 1))(
  'after a kill at write %i, the player has either the purchase or the money',
  async (lastWrite) => {
    const phone = new MortalBacking();
    phone.lastWrite = lastWrite;
    storage.setBacking(phone);
    const game = await start();
    game.giveResource(money, 90);
    await game.saved();
    // If `saved` has resolved before the kill, the money must be there.
    const isPromised = phone.writes <= lastWrite;
    for (const name of FURNITURE) {
      await game.inOneSave(async () => {
        game.takeResource(money, PRICE);
        for (let step = 0; step < 20; step++) await Promise.resolve();
        game.setParam(name, true);
      });
      await vi.advanceTimersByTimeAsync(4000);
    }
    phone.lastWrite = Number.POSITIVE_INFINITY;
    const next = await start();
    const bought = FURNITURE.filter((name) => next.hasParam(name)).length;
    expect([90, isPromised ? 90 : 0]).toContain(next.getResource(money) + bought * PRICE);
  },
);

test.each([0, 1, 2, 3])(
  'a save that waits for one purchase never contains half of the next, made %i steps later',
  async (pause) => {
    const { record, saved } = await openRecord({ id: 'anna', resources: { [money]: 90 } });
    const steps = async (count: number): Promise<void> => {
      for (let step = 0; step < count; step++) await Promise.resolve();
    };
    const buy = async (name: string): Promise<void> => {
      record.takeResource(money, PRICE);
      await steps(5);
      record.setParam(name, true);
    };
    // This save waits until the first purchase is complete.
    record.saved();
    for (const name of FURNITURE) {
      await record.inOneSave(() => buy(name));
      await steps(pause);
    }
    await aWhile();
    const worth = saved.map(({ params = {}, resources = {} }) => {
      const bought = FURNITURE.filter((name) => params[name]).length;
      return resources[money]! + bought * PRICE;
    });
    expect(new Set(worth)).toEqual(new Set([90]));
  },
);

test('a restart finds every change, even one made just before leaving', async () => {
  const record = await start();
  record.giveResource(money, 5);
  await record.saved();
  record.giveResource(money, 2);
  record.saved();
  // The page closes before any timer runs.
  await vi.advanceTimersByTimeAsync(0);
  expect((await start()).getResource(money)).toBe(7);
});

test('if a platform’s own adapter can only save, what was saved counts as safe everywhere', async () => {
  const { record, keeper } = await openRecord();
  Reflect.deleteProperty(keeper, 'delivered');
  await expect(record.savedEverywhere()).resolves.toBeUndefined();
});

test('`savedEverywhere` resolves only when the backend has all earlier changes', async () => {
  const { record, saved, keeper } = await openRecord({ id: 'anna', resources: { [money]: 10 } });
  const steps: unknown[] = [];
  keeper.delivered = async () => {
    const { resources } = saved.at(-1) ?? {};
    await new Promise((resolve) => setTimeout(resolve, 1000));
    steps.push(resources?.[money]);
  };
  record.giveResource(money, 5);
  void record.savedEverywhere().then(() => steps.push('safe'));
  await aWhile();
  expect(steps).toEqual([15, 'safe']);
});

test('a reset also discards changes that are not saved yet, and still holds after a restart', async () => {
  const record = await start();
  await aWhile();
  record.giveResource(money, 500);
  const resetting = record.reset();
  record.setParam('late', true);
  await aWhile();
  expect(await resetting).toBe(true);
  record.giveResource(points, 10);
  expect(record.getResources()).toMatchObject({ [money]: 0, [level]: 2 });
  await aWhile();
  const next = await start();
  expect(next.getResources()).toMatchObject({ [money]: 0, [level]: 2, [points]: 10 });
  expect(next.hasParam('late')).toBe(false);
});

test('nothing is stored over a record that could not be loaded', async () => {
  const { keeper, record } = await openRecord({ id: 'anna' });
  const fresh = new UserStorage();
  fresh.setDI(record.getDI()!);
  expect(() => fresh.setParam('a', 1)).toThrow('User attempt save, but user not initiated');
  keeper.load = async () => ({
    isNew: false,
    isNewUserData: false,
    backendAvail: false,
    data: undefined as never,
  });
  await expect(fresh.load()).rejects.toThrow('No player record was loaded');
  expect(() => fresh.save()).toThrow('not initiated');
});

test('a payment and its goods are stored together, in one save', async () => {
  const { record, saved } = await openRecord({ id: 'anna', resources: { [money]: 10 } });
  record.takeResource(money, 4);
  record.addMergeItem({ id: 3001, place: 1 });
  await aWhile();
  expect(saved).toHaveLength(1);
  expect(saved[0].resources).toMatchObject({ [money]: 6 });
  expect(Object.values(saved[0].mergeGames!['main'].items)).toMatchObject([{ id: 3001 }]);
});

test('a callback of `save` gets the record and any error, but is not called after a conflict', async () => {
  const { record, keeper, emitted } = await openRecord({ id: 'anna' });
  const done = vi.fn();
  record.save(done);
  await aWhile();
  expect(done).toHaveBeenCalledExactlyOnceWith(record.data);
  keeper.conflict = true;
  record.save(done);
  await aWhile();
  expect(done).toHaveBeenCalledOnce();
  expect(emitted).toEqual([['conflict']]);
  const failure = new Error('no room');
  keeper.save = async () => {
    throw failure;
  };
  record.save(done);
  await aWhile();
  expect(done).toHaveBeenLastCalledWith(record.data, failure);
});

test('after a conflict a reset ends and leaves the record alone', async () => {
  const { record, keeper, emitted } = await openRecord({ id: 'anna', params: { a: 1 } });
  keeper.conflict = true;
  expect(await record.reset(true)).toBe(false);
  expect([record.getParam('a'), emitted]).toEqual([1, [['conflict']]]);
});
