import { AdRevenue, AdService, MockAdProvider } from '@quorvane/hostlink';
import { globalEvents } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AdWatchTracker } from '#scripts/ad-service/AdWatchTracker';
import { AdController } from './AdController';
import { AdCondition, CheckDataAdCondition } from './adConditions';
import { AnalyticsAdControllerHandler } from './handlers/AnalyticsAdControllerHandler';
import { ToggleMusicAdControllerHandler } from './handlers/ToggleMusicAdControllerHandler';

const placement = { main: 'entityInfo', addition: 'chest' };
const earned = { provider: 'AppLovinMax:rewarded', amount: 0.5, currency: 'USD', adUnitId: '', network: '' };

class RewardedAds extends MockAdProvider {
  override getType(): string {
    return 'AppLovinMax:rewarded';
  }
}

let params: Record<string, unknown>;
let reported: unknown[][];
let music: unknown[][];
const userStorage = {
  inited: true,
  getParam: (name: string) => params[name] as never,
  setParam: (name: string, value: unknown) => void Object.assign(params, { [name]: value }),
};
const event = async (...args: unknown[]) => void reported.push(args);
const onMusic = (...args: unknown[]) => void music.push(args);

async function prepare(options: ConstructorParameters<typeof MockAdProvider>[0] = {}) {
  const adService = new AdService(new RewardedAds(options));
  const tracker = new AdWatchTracker({ userStorage, userStorageParam: 'ads' });
  await tracker.init(adService);
  await adService.init();
  await vi.runAllTimersAsync();
  const handlers = [
    new ToggleMusicAdControllerHandler(userStorage),
    new AnalyticsAdControllerHandler({ analytics: { event } }, tracker),
  ];
  const conditions = [new CheckDataAdCondition({ placements: ['sceneChanged'], values: ['main'] })];
  return { controller: new AdController({ adService, handlers, conditions }), adService, tracker, handlers };
}

beforeEach(() => {
  vi.useFakeTimers({ now: 5000 });
  vi.spyOn(console, 'error').mockReturnValue();
  [params, reported, music] = [{ ads: { watchCount: 7 } }, [], []];
  globalEvents.on('toggleMusic', onMusic);
});

afterEach(() => {
  globalEvents.off('toggleMusic', onMusic);
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a watched ad is counted and reported with its revenue, and the music is off meanwhile', async () => {
  const { controller, tracker } = await prepare({ adRevenue: new AdRevenue(earned) });
  await controller.showAd(placement, { itemId: 3 });
  const ad = { provider: 'rewarded', placement, data: { itemId: 3 } };
  expect(reported).toEqual([
    ['game:ad', { type: 'show', watchCount: 7, ...ad }, undefined],
    ['game:ad', { type: 'watch', watchCount: 8, ...ad }, undefined],
    ['ad:revenue', earned, { platform: 'AppLovinMax', format: 'rewarded' }],
  ]);
  expect(params['ads']).toEqual({ watchCount: 8 });
  expect([tracker.watchCount, tracker.watchedAt > 0, tracker.sessionWatchCount]).toEqual([8, true, 1]);
  // Whether the music is off, and that the record isn't changed.
  expect(music).toEqual([
    [true, true],
    [false, true],
  ]);
});

test('nothing is reported when a condition refuses the ad or none is loaded', async () => {
  const { controller, adService } = await prepare();
  await controller.showAd({ main: 'sceneChanged' }, 'board-game');
  expect([reported, adService.hasAd()]).toEqual([[], true]);
  // This shows the only ad that is loaded.
  await controller.showAd({ main: 'sceneChanged' }, 'main');
  await controller.showAd(placement);
  expect(reported).toHaveLength(2);
});

test('an ad that was closed too early fails, and the music comes back', async () => {
  const { controller } = await prepare({ errorProbability: 1 });
  await expect(controller.showAd(placement)).rejects.toThrow('show ad error');
  expect(music.map(([isMuted]) => isMuted)).toEqual([true, false]);
  // Music that the player has switched off himself stays off.
  params['muteMusic'] = true;
  await vi.runAllTimersAsync();
  await expect(controller.showAd(placement)).rejects.toThrow('show ad error');
  expect(music).toHaveLength(2);
});

test('asking twice at once plays one ad, with the music off until it ends', async () => {
  const { controller } = await prepare({ showDelay: 30 });
  const shows = Promise.allSettled([controller.showAd(placement), controller.showAd(placement)]);
  await vi.advanceTimersByTimeAsync(0);
  expect(music.map(([isMuted]) => isMuted)).toEqual([true, true]);
  await vi.runAllTimersAsync();
  expect((await shows).map(({ status }) => status)).toEqual(['fulfilled', 'rejected']);
  expect(music.map(([isMuted]) => isMuted)).toEqual([true, true, false]);
});

test('a failure after the ad does not cost the player the reward', async () => {
  const { controller, handlers } = await prepare();
  vi.spyOn(handlers[0]!, 'afterWatch').mockRejectedValue(new Error('no sound'));
  expect(await controller.showAd(placement)).toBe(true);
  // The other handler still reports that the ad has been watched, not only that it was shown.
  expect(reported).toHaveLength(2);
});

test('a handler need not care about ads that fail, and a condition needs no options', async () => {
  class Always extends AdCondition {
    protected override _check = () => true;
  }
  const { adService } = await prepare({ errorProbability: 1 });
  const handlers = [{ beforeWatch: async () => {}, afterWatch: async () => {} }];
  const controller = new AdController({ adService, handlers, conditions: [new Always()] });
  await expect(controller.showAd(placement)).rejects.toThrow('show ad error');
  expect(console.error).not.toHaveBeenCalled();
});
