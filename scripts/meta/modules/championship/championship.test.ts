import { Inject } from '@quorvane/corebits';
import { HttpError, type Participant } from '@quorvane/tourney';
import { beforeEach, expect, test, vi } from 'vitest';
import { championship } from '#scripts/configs/event-games/events/championship';
import { pay } from '#scripts/configs/general/rewardRecord';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import { findNewer } from '#scripts/user/copies';
import { ChampionshipEventGame } from '../events/event-games/championship/ChampionshipEventGame';
import { Answer, Records } from '../events/events.fixture';
import { ConfirmChampionshipFinishAction } from './actions/ConfirmChampionshipFinishAction';
import type { ChampionshipCacheStrategy } from './ChampionshipCacheStrategy';
import { ChampionshipModule } from './ChampionshipModule';
import { TtlChampionshipCacheStrategy } from './cache-strategies/TtlChampionshipCacheStrategy';

const player = (userId: string, place: number, score = 10): Participant => ({
  userId,
  name: userId,
  place,
  score,
});

/** Opens a championship with a fake service, which notes what it was asked for. */
function openChampionship(
  score = 0,
  cacheStrategy: ChampionshipCacheStrategy = new TtlChampionshipCacheStrategy(),
) {
  const service = {
    asked: [] as string[],
    data: { status: {}, profile: { qualified: true } } as object,
    rows: [player('anna', 1), player('ben', 2)],
    refuses: null as unknown,
    isSilent: false,
    score,
  };
  const ask = async <T>(what: string, answer: T): Promise<T> => {
    service.asked.push(what);
    if (service.isSilent) await new Promise(() => {});
    if (service.refuses) throw service.refuses;
    return answer;
  };
  const module = new ChampionshipModule({
    client: {
      syncData: async () => ask('data', service.data as never),
      confirmFinish: async () => ask('confirm', {}),
      participants: {
        fetchByUserId: async () => ask('rows', service.rows),
        update: async (_id, change) => ask(Object.keys(change).join(), {}),
      },
    },
    adapter: {
      getUserData: () => ({ id: 'anna', name: 'Anna', category: 0 }),
      getCurrentScore: () => service.score,
    },
    cacheStrategy,
    config: { cache: { ttl: 3000 } },
    remoteConfig: { getBoolean: async () => ({ value: true }) as never },
    enabledConfigKey: 'on',
  });
  const game = new ChampionshipEventGame({
    eventName: 'championship',
    enabled: true,
    config: championship.record as never,
    championshipModule: module,
    canUpdateCondition: new Answer(),
    storageAdapter: new Records(),
    actionManager: { run: async () => {} },
  });
  return { service, module, game };
}

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.spyOn(console, 'error').mockReturnValue();
});

test('the service is asked at most every three seconds, unless forced', async () => {
  const { service, module } = openChampionship();
  await expect(module.sync()).rejects.toThrow('not configured');
  await module.init();
  await Promise.all([module.sync(), module.sync()]);
  expect([service.asked, module.getStatus()]).toEqual([['data', 'rows'], 'started']);
  await module.sync();
  expect(service.asked).toHaveLength(2);
  await module.sync(true);
  expect(service.asked.slice(2)).toEqual(['score,name', 'data', 'rows']);
});

test('a cache strategy only has to know whether the data is old', async () => {
  const { module } = openChampionship(0, { configure: () => {}, isExpired: () => true });
  await module.init();
  await module.sync();
  expect(module.getStatus()).toBe('started');
});

test('a second call during a request does nothing, and doesn’t wait for the answer', async () => {
  const { service, module } = openChampionship();
  await module.init();
  service.isSilent = true;
  void module.sync();
  await module.sync(true);
  expect([service.asked, module.isFetching()]).toEqual([['data'], true]);
});

test('points that come right after a request are reported, too', async () => {
  const { service, module, game } = openChampionship();
  game.isActive = true;
  await module.init();
  await module.sync();
  service.score = 30;
  await game.syncChampionship();
  expect(service.asked).toEqual(['data', 'rows']);
  // The second time there is nothing new to report.
  for (let times = 0; times < 2; times++) {
    vi.setSystemTime(Date.now() + 3001);
    await game.reportLastPoints();
    expect(service.asked.slice(2)).toEqual(['score,name', 'data', 'rows']);
  }
});

test('a clock that is put back holds up neither the requests nor the prize', async () => {
  const { service, module, game } = openChampionship();
  await module.init();
  await module.sync();
  game.putOffFinish();
  vi.setSystemTime(Date.now() - 24 * 60 * 60_000);
  await module.sync();
  expect(service.asked.slice(2)).toEqual(['score,name', 'data', 'rows']);
  expect(game.isFinishPutOff()).toBe(false);
});

test('a newcomer is qualified; a failure changes nothing and does not stop the next request', async () => {
  const { service, module } = openChampionship();
  await module.init();
  service.data = { status: {}, profile: {} };
  await module.sync(true);
  expect(service.asked).toEqual(['data', 'qualified,name', 'rows']);
  service.refuses = new Error('away');
  await module.sync(true);
  expect(module.getStatus()).toBe('started');
  service.refuses = null;
  // Without participants, no championship is running.
  service.rows = [];
  await module.sync(true);
  expect(module.getStatus()).toBe('pending');
});

test('the player comes first among equal scores, and his current place is shown', async () => {
  const { service, module, game } = openChampionship(30);
  await module.init();
  service.rows = [player('ben', 1, 50), player('cleo', 2, 30), player('anna', 2, 30), player('dan', 4, 10)];
  await module.sync();
  expect(game.getLeaderboard().map(({ name, place, isActive }) => [name, place, isActive])).toEqual([
    ['ben', 1, false],
    ['anna', 2, true],
    ['cleo', 3, false],
    ['dan', 4, false],
  ]);
  expect(game.getCurrentUserInfoResult()).toMatchObject({ place: 2, score: 30 });
  // Before the service has answered, there is no place.
  expect(openChampionship().game.getCurrentUserInfoResult()).toEqual({ place: null, score: 0, reward: null });
});

test('the trophies of a prize aren’t animated, its other rewards fly from their pictures', async () => {
  const { service, module, game } = openChampionship();
  await module.init();
  service.data = { status: {}, result: { place: 1, score: 5 } };
  await module.sync();
  const { reward } = game.getCurrentUserFinalResult()!;
  expect(reward!.getTrophyPoints()).toBe(3);
  const nodes = ['crystals', 'chest'] as never[];
  expect(reward!.toAnimatedReward(nodes).map(({ animatedNode }) => animatedNode)).toEqual([null, ...nodes]);
  // Without points there is no prize.
  service.data = { status: {}, result: { place: 1, score: 0 } };
  await module.sync(true);
  expect(game.isCurrentUserHaveFinalReward()).toBe(false);
});

test('an answer that was on its way does not bring a confirmed result back', async () => {
  const { service, module } = openChampionship();
  await module.init();
  service.data = { status: {}, result: { place: 1, score: 5 } };
  const syncing = module.sync();
  await module.confirmFinish();
  await syncing;
  expect(module.getStatus()).toBe('loading');
});

test('the end can be confirmed without the event', async () => {
  const { service, module } = openChampionship();
  await new ConfirmChampionshipFinishAction({ championshipModule: module }).run();
  expect(service.asked).toEqual(['confirm']);
});

test('without a prize, a silent service keeps the player waiting for two seconds only', async () => {
  const { service, module, game } = openChampionship();
  service.isSilent = true;
  vi.useFakeTimers();
  const confirming = new ConfirmChampionshipFinishAction({
    championshipModule: module,
    eventGameResolver: { getGame: () => game },
  }).run();
  const waiting = expect(confirming).rejects.toThrow('Timed out');
  await vi.advanceTimersByTimeAsync(2000);
  await waiting;
});

test('a short visit in which the player took his prize isn’t given up for another phone’s copy', async () => {
  const { module: championshipModule, game } = openChampionship();
  const { record } = await openRecord();
  const eventGameResolver = { getGame: () => game };
  await new ConfirmChampionshipFinishAction({
    championshipModule,
    eventGameResolver,
    reward: [pay('crystal', 5)],
  }).run();
  const phone = { _updateCount: 20, activity: { savedBy: { tablet: 10, phone: 20 } }, ...record.data };
  const tablet = { _updateCount: 40, activity: { savedBy: { tablet: 40 } } };
  expect(findNewer(tablet, phone)).toBe('both');
});

test('a prize is paid once, whenever the game is killed between asking and paying', async () => {
  const { service, module, game } = openChampionship();
  const { keeper } = await openRecord();
  const paid: object[] = [];
  let isKilled = false;
  let pays = true;
  const caller = {
    has: () => pays,
    run: async (slot: string, { reward }: { reward: object; onPaid(): void }) => {
      if (isKilled) throw new Error('killed');
      if (slot === 'onSuccess') paid.push(reward);
    },
  };
  const reward = [pay('crystal', 5)];
  const receive = () =>
    new ConfirmChampionshipFinishAction({
      championshipModule: module,
      reward,
      caller: caller as never,
      eventGameResolver: { getGame: () => game },
    }).run();

  // Another device has taken over the record by now, so the prize would be lost here.
  vi.useFakeTimers();
  const arrival = vi.spyOn(keeper, 'delivered').mockReturnValue(new Promise(() => {}));
  const waitInVain = async () => {
    const receiving = expect(receive()).rejects.toThrow('Timed out');
    await vi.advanceTimersByTimeAsync(10_000);
    await receiving;
  };
  await waitInVain();
  expect(service.asked).toEqual([]);
  arrival.mockResolvedValue();
  service.isSilent = true;
  await waitInVain();
  service.isSilent = false;
  vi.useFakeTimers({ toFake: ['Date'] });

  service.refuses = new HttpError(500, 'busy');
  await expect(receive()).rejects.toThrow();
  service.refuses = null;
  isKilled = true;
  await expect(receive()).rejects.toThrow('killed');
  isKilled = false;
  // The service has forgotten it by now.
  service.refuses = new HttpError(404, 'gone');
  await receive();
  expect([paid, game.getDueReward()]).toEqual([[reward], undefined]);
  // Without an earlier try there was nothing to win.
  await receive();
  expect(paid).toHaveLength(1);
  // Killed while the prize flies: it has been marked along with the payment.
  service.refuses = null;
  caller.run = async (_, { onPaid }) => {
    onPaid();
    throw new Error('killed');
  };
  await expect(receive()).rejects.toThrow('killed');
  expect(game.getDueReward()).toBeUndefined();
  // If no action pays the prize, it stays due.
  pays = false;
  caller.run = async () => {};
  await receive();
  expect(game.getDueReward()).toMatchObject(reward);
  Inject.setRegistry(null as never);
});
