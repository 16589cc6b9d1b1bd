import { DI, Inject } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { artGallery, artGallery2025, photoGallery } from '#scripts/configs/event-games/events/galleries';
import { pay, payItem } from '#scripts/configs/general/rewardRecord';
import type { WindowCallback } from '../../../actions/windows/BaseWindowAction';
import { Answer, Records } from '../events.fixture';
import { ArtGalleryEventGame } from './ArtGalleryEventGame';
import { type BattlePassConfig, BattlePassEventGame } from './BattlePassEventGame';
import { BoardEventGame, PreciseThrowEventGame } from './miniGames';
import { OffersQueueEventGame } from './OffersQueueEventGame';

const run = vi.fn(async (_key: string, _options?: object) => {});
const purse = new Map<number, number>();
const params = new Map<string, unknown>();
const player = {
  getResource: (id: number) => purse.get(id) ?? 0,
  setResource: (id: number, amount: number) => void purse.set(id, amount),
  getParam: (name: string) => params.get(name) as never,
  setParam: (name: string, value: unknown) => void params.set(name, value),
  removeMergeCompletedTutorial: vi.fn(),
  resetShopCategory: vi.fn(),
};
const loadScene = vi.fn(async () => {});

let records: Records;
beforeEach(() => {
  records = new Records();
  const services: Record<string, unknown> = {
    userStorage: player,
    RewardManager: { get: ({ reward }: { reward: unknown }) => reward },
    SceneManager: { loadScene },
  };
  Inject.setRegistry({ getInject: (key) => services[key] });
});
afterEach(() => {
  Inject.setRegistry(null);
  purse.clear();
  params.clear();
  vi.clearAllMocks();
});

const base = (eventName: string) => ({
  eventName,
  enabled: true,
  storageAdapter: records,
  actionManager: { run },
});

const passLevels = [0, 1, 2].map((level) => ({
  level,
  default: [pay('money', 10)],
  extra: [pay('crystal', level + 1)],
}));

const eventPacks: { offers: Record<string, object> } = { offers: {} };
const shop = {
  shopState: { eventPacks },
  shopConfig: { eventPacks },
  shopManager: { isOfferLockedByOtherOffers: () => false, isOfferLockedByRequiredResource: () => false },
};

function passAt(state: { level: number; hasPass: boolean }, config: Partial<BattlePassConfig> = {}) {
  const event = new BattlePassEventGame({
    ...base('springBattlePass'),
    config: { rewards: passLevels, safeReward: [pay('energy', 5)], ...config },
    di: new DI({ LegacyShopWindowContextBuilder: DI.value({ build: () => shop }) }),
    levelProvider: { getLevel: () => state.level },
    hasBattlePassCondition: new Answer(() => state.hasPass),
  });
  event.resetParams();
  return event;
}

test('the free and paid rewards of a level, and the safes, can each be taken only once', () => {
  const state = { level: 1, hasPass: false };
  const pass = passAt(state);
  expect([1, 2].map((index) => pass.isRewardAvailable(index))).toEqual([true, false]);
  state.level = 4;
  expect([pass.isRewardAvailable(2), pass.isRewardAvailable(2, true), pass.getSafesCount()]).toEqual([
    true,
    false,
    2,
  ]);
  const free = pass.getPossibleRewards({ consume: true });
  expect([free, pass.hasAvailableRewards()]).toEqual([[pay('money', 30)], false]);
  state.hasPass = true;
  expect(pass.hasAvailableRewards()).toBe(true);
  pass.consumeSafe();
  const saves = records.saves;
  expect(pass.getPossibleRewards({ onlyPaid: true, consume: true })).toEqual(
    expect.arrayContaining([pay('crystal', 6), pay('energy', 5)]),
  );
  // The caller that credits the rewards saves both together.
  expect([pass.getPossibleRewards(), records.saves]).toEqual([[], saves]);
});

test('a pass can be bought while the shop sells it', () => {
  const pass = passAt({ level: 0, hasPass: false }, { offerCategoryId: 'eventPacks', offerId: 'pass' });
  expect(pass.isOfferAvailable()).toBe(false);
  eventPacks.offers['pass'] = { offer: { take: { type: 0, price: 5 } } };
  expect(pass.isOfferAvailable()).toBe(true);
});

test('a pass pays out no items that only its event can use, and new levels count as untaken', () => {
  const state = { level: 3, hasPass: true };
  // The box is for the board of the winter fair.
  const rewards = [{ level: 0, default: [payItem('swim-ring-1'), payItem('ny-giftbox-1')] }];
  const pass = passAt(state, { rewards, safeReward: [payItem('ny-giftbox-1')] });
  expect([pass.hasAvailableRewards(), pass.getPossibleRewards()]).toEqual([true, []]);
  const longer = passAt(state);
  longer.setParam('rewardsState', [{ default: true, extra: true }]);
  expect(longer.getRewardsState()).toEqual([
    { default: true, extra: true },
    { default: false, extra: false },
    { default: false, extra: false },
  ]);
});

test('rubies that lie beside an event item are paid when the pass has ended, and not lost', () => {
  const extra = [payItem('swim-ring-1'), pay('crystal', 100)];
  const pass = passAt({ level: 0, hasPass: true }, { rewards: [{ level: 0, extra }] });
  expect(pass.getPossibleRewards({ consume: true })).toEqual([]);
  pass.isEnded = true;
  expect(pass.getPossibleRewards({ consume: true })).toEqual([pay('crystal', 100)]);
  expect(pass.getPossibleRewards()).toEqual([]);
});

test('the window of a pass opens by itself only once', async () => {
  const pass = passAt({ level: 1, hasPass: false });
  await Promise.all([pass.checkWindowAutoShow(() => {}), pass.checkWindowAutoShow(() => {})]);
  expect(run).toHaveBeenCalledOnce();
});

test.each([
  [
    'buys each offer sees the next one, and then the last one again',
    [['a'], ['b'], ['c'], ['c']],
    ['a', 'b', 'c', 'c'],
    false,
  ],
  ['buys nothing sees the first again', [[], [], []], ['a', 'a', 'a'], true],
  ['skips an offer starts over', [['a'], [], []], ['a', 'b', 'a'], false],
  ['skips an offer sees it again, if the queue waits', [['a'], [], []], ['a', 'b', 'b'], true],
])('a player who %s', async (_who, purchases, offered, waits) => {
  const queue = new OffersQueueEventGame({
    ...base('queue'),
    config: { offersQueue: [['a'], ['b'], ['c']] },
    ignoreResetQueueIndexWhenSkipPurchase: waits,
  });
  const seen: (string | undefined)[] = [];
  for (const bought of purchases) {
    await queue.onBeforeStart();
    seen.push(['a', 'b', 'c'].find((offer) => queue.isOfferAvailable(offer)));
    queue.setParam('boughtEventOffers', bought);
  }
  expect(seen).toEqual(offered);
});

const stages = [0.5, 1].map((progress) => ({ progress, reward: [pay('crystal', progress * 10)] }));
const gallery = (options: object = {}) =>
  new ArtGalleryEventGame({
    ...base('artGallery2025'),
    config: {
      width: 4,
      height: 3,
      pointsResourceType: 99,
      pointPackDivider: 1,
      tutorialKeys: ['paint'],
      shopCategoryKey: 'paint',
      introRewardWindowTaskId: 'intro',
      infoWindowTaskId: 'info',
      showEventFailWindowAction: 'tooLate',
      paintings: [1, 2].map(() => ({ pointsRequiredForWin: 100, rewards: stages })),
    } as never,
    ...options,
  });

test('the stages of a picture are paid in their order, then the next picture comes', async () => {
  const event = gallery();
  await event.onBeforeStart();
  expect(event.getRewardIndexToConsume(0.4)).toBeUndefined();
  for (const stage of [0, 1]) {
    expect(event.getRewardIndexToConsume(1)).toBe(stage);
    event.consumeReward(stage);
  }
  expect([event.isCurrentPaintingComplete(), event.isLastPainting()]).toEqual([true, false]);
  event.advanceToNextPainting();
  expect([event.getRewardsState(), event.getProgress(), event.isLastPainting()]).toEqual([
    [false, false],
    null,
    true,
  ]);
});

test.each([artGallery, artGallery2025, photoGallery])(
  'the current painting of $name has a picture',
  ({ record: config }) => {
    const event = gallery({ config });
    expect(event.getCurrentPaintingConfig().image).toMatch(/^ui\/art-gallery\//);
  },
);

test('a player who has not won in time is told so once, and taken to the rooms before the event ends', async () => {
  const event = gallery({ completeCondition: new Answer(() => false) });
  event.resetParams();
  const block = vi.fn();
  globalEvents.on('blockUserInput', block);
  let isBusy = true;
  run.mockImplementation(async (_key, { callbacks = [] }: { callbacks?: WindowCallback[] } = {}) => {
    if (!isBusy) callbacks.find((one) => one.event === WindowComponent.EVENT_SHOW)?.callback?.({} as never);
  });
  // The first time, the game is too busy to open the window.
  await event.onBeforeEnd();
  isBusy = false;
  const answers = [await event.onBeforeEnd(), await event.onBeforeEnd()];
  globalEvents.off('blockUserInput', block);
  expect(answers[1]).toEqual({ preventEventEnd: true, stopPropagation: true });
  const told = ['tooLate', 'waitCloseWindows'];
  expect(run.mock.calls.map(([key]) => key)).toEqual([...told, ...told]);
  expect(block.mock.calls).toEqual([[false], [true], [false], [true]]);
  run.mockReset();
});

test('a new run of the dice board keeps only the named params and the completed tutorials', () => {
  const event = new BoardEventGame({
    ...base('boardGame'),
    userStorage: player,
    config: {
      movesResource: 1,
      movesResourceOnStart: 2,
      premiumPlayerResource: 3,
      completedTutorialsParam: 'learnt',
    } as never,
  });
  // Left from the last run.
  purse.set(3, 1);
  event.saveState({ entities: 1 });
  event.setParam('notFirstRun', true);
  event.addCompletedTutorial('roll');
  event.addCompletedTutorial('roll');
  event.resetParams(true, ['notFirstRun']);
  expect([
    event.getState(),
    event.getParam('notFirstRun'),
    event.getMovesAmount(),
    event.hasPremium(),
  ]).toEqual([{}, true, 2, false]);
  expect(event.getCompletedTutorials()).toEqual(['roll']);
});

test('the throw game finds levels that were passed and not paid', () => {
  const event = new PreciseThrowEventGame({
    ...base('preciseThrow'),
    userStorage: player,
    config: {
      throwResource: 1,
      throwResourceOnStart: 2,
      levelResource: 3,
      completedTutorialsParam: 'learnt',
      rewards: [5, 7, 9, 11].map((sum) => [pay('money', sum)]),
    } as never,
  });
  event.resetParams();
  expect(event.getPossibleRewards()).toEqual([]);
  // Three levels are passed, of which the second isn't paid.
  purse.set(3, 3);
  event.saveState({ tiles: {}, progress: [0, 2] });
  event.resetLevelProgress();
  expect(event.getState()).toEqual({ tiles: null, goals: null, progress: [0, 2] });
  expect(event.getPossibleRewards()).toEqual([pay('money', 7)]);
});
