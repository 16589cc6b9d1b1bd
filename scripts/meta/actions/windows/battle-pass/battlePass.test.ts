import { DI } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, globals, make } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { BattlePassEventGame } from '../../../modules/events/event-games/BattlePassEventGame';
import { Answer, Records } from '../../../modules/events/events.fixture';
import { BattlePassMainWindowLayoutComponent } from '../../../windows/battle-pass/BattlePassMainWindowLayoutComponent';
import {
  BattlePassRewardComponent,
  BattlePassRewardStatus,
} from '../../../windows/battle-pass/BattlePassRewardComponent';
import { BattlePassRewardsWindowLayoutComponent } from '../../../windows/battle-pass/BattlePassRewardsWindowLayoutComponent';
import { Part } from '../../../windows/windows.fixture';
import { openWindows, WINDOW } from '../windows.fixture';
import { BattlePassRewardsWindowLayoutPresenter } from './BattlePassRewardsWindowLayoutPresenter';
import { ShowBattlePassEndRewardsWindowAction } from './ShowBattlePassEndWindowAction';
import { ShowBattlePassMainWindowAction } from './ShowBattlePassMainWindowAction';

const { Earned, Received } = BattlePassRewardStatus;
const crystals = (amount: number) => [{ type: 2, amount }];

let game: ReturnType<typeof openWindows>;
let hasPass: boolean;
let records: Records;
/** Resolves when the store's products have come. */
let store: Promise<void>;

beforeEach(() => {
  [hasPass, records, store] = [false, new Records(), Promise.resolve()];
  game = openWindows({
    layouts: {
      content: () => make(Part),
      rewardsContent: () => make(BattlePassRewardsWindowLayoutComponent),
    },
    services: {
      userStorage: { inOneSave: (work: () => Promise<unknown>) => work() },
      PaymentHelper: { catchUp: () => store },
    },
  });
});
afterEach(() => {
  game.close();
  delete globals['_products'];
});

/** A pass with the levels 0 to 2. The player is at level 3, so he has also earned a safe. */
function pass() {
  const event = new BattlePassEventGame({
    eventName: 'pass',
    storageAdapter: records,
    actionManager: game.actionManager,
    di: new DI({
      LegacyShopWindowContextBuilder: DI.value({ build: () => ({ shopState: {}, shopConfig: {} }) }),
    }),
    levelProvider: { getLevel: () => 3 },
    hasBattlePassCondition: new Answer(() => hasPass),
    config: {
      rewards: [0, 1, 2].map((at) => ({
        level: at,
        default: crystals(at + 1),
        extra: crystals(10),
      })) as never,
      safeReward: crystals(100) as never,
      mainWindow: WINDOW,
    },
  });
  event.init();
  event.resetParams();
  return event;
}

const managerOf = (event: BattlePassEventGame) => ({ getEventByName: () => event as never });

test('rewards left in a pass are paid once, extra ones and safes only to its owner', async () => {
  const event = pass();
  const end = () =>
    new ShowBattlePassEndRewardsWindowAction({
      ...game.options,
      eventGameManager: managerOf(event),
      battlePassEventGameName: 'pass',
      emptyWindow: WINDOW,
      caller: game.callerOf([ShowBattlePassEndRewardsWindowAction.ADD_REWARD_TO_STORAGE as never, 'pay']),
    });
  const paid: number[] = [];
  game.plays['pay'] = ({ reward }: { reward: { amount: number } }) => paid.push(reward.amount);
  await game.show(end());
  await game.show(end());
  hasPass = true;
  await game.show(end());
  // The free rewards of the levels: 1 + 2 + 3. The extra ones: 3 × 10, and the safe with 100.
  expect([paid, event.getSafesCount()]).toEqual([[6, 130], 0]);
});

test('a taken reward counts as received only when it is paid', async () => {
  const event = pass();
  // The payment is under way.
  const runSlot = vi.fn((_slot: unknown, _options: { onPaid(): void }) => new Promise(() => {}));
  const presenter = new BattlePassRewardsWindowLayoutPresenter({
    eventGameManager: managerOf(event),
    userStorage: { getResource: () => 3, getParam: () => undefined },
    caller: { run: runSlot } as never,
  });
  /** Returns what the tab with the rewards would show now. */
  const content = () => {
    const seen = vi.spyOn(BattlePassRewardsWindowLayoutComponent.prototype, 'setContent').mockReturnValue();
    presenter.updateContent();
    return seen.mock.lastCall![0];
  };
  const main = new ShowBattlePassMainWindowAction({
    ...game.options,
    eventGameManager: managerOf(event),
    eventGameName: 'pass',
    presenters: { rewards: presenter, tasks: { configure() {}, show() {}, hide() {} } as never },
  });
  await game.show(main);
  const cell = {
    getContent: () => ({ index: 1, isExtra: false }),
    getAnimatedRewards: () => [],
    animateConsume: async () => {},
  };
  void game.window.events.emit(BattlePassRewardComponent.EVENT_RECEIVE_EARNED, cell);
  const statusOf = () => content().rewards[1]!.defaultReward!.status;
  const before = statusOf();
  runSlot.mock.lastCall![1].onPaid();
  expect([before, statusOf()]).toEqual([Earned, Received]);
  vi.restoreAllMocks();
});

test('the window of a pass can be neither closed nor used while it is locked', async () => {
  const event = pass();
  const emptyTab = { configure() {}, show() {}, hide() {} } as never;
  const main = new ShowBattlePassMainWindowAction({
    ...game.options,
    eventGameManager: managerOf(event),
    eventGameName: 'pass',
    // The action closes the window itself, unless that is locked.
    handleEventClose: false,
    presenters: { rewards: emptyTab, tasks: emptyTab },
    caller: game.callerOf([ShowBattlePassMainWindowAction.CALLER_SHOW_OFFER_WINDOW as never, 'offer']),
  });
  await game.show(main);
  const { events } = game.window;
  const { LOCK_WINDOW, UNLOCK_WINDOW } = ShowBattlePassMainWindowAction;
  await events.emit(LOCK_WINDOW);
  await events.emit(BattlePassMainWindowLayoutComponent.EVENT_BUY_CLICK);
  await events.emit(WindowComponent.EVENT_CLOSE);
  await events.emit(UNLOCK_WINDOW);
  expect([game.ran, game.windowManager.getWindowCount()]).toEqual([[], 1]);
  // Two taps before the offer has come count as one.
  await Promise.all([1, 2].map(() => events.emit(BattlePassMainWindowLayoutComponent.EVENT_BUY_CLICK)));
  await events.emit(WindowComponent.EVENT_CLOSE);
  expect([game.ran, game.windowManager.getWindowCount()]).toEqual([['offer'], 0]);
});

/** Opens the pass's window. `onShow` is called whenever a tab shows its content. */
async function openPass(event: BattlePassEventGame, onShow: () => void): Promise<void> {
  const tab = { configure() {}, show: onShow, hide() {} } as never;
  const main = new ShowBattlePassMainWindowAction({
    ...game.options,
    eventGameManager: managerOf(event),
    eventGameName: 'pass',
    presenters: { rewards: tab, tasks: tab },
  });
  await game.show(main);
}

test.each([
  ['is updated when the store’s products come, so that the pass can be bought', {}, [false, true]],
  ['doesn’t scroll back when the store fails to answer', undefined, [false]],
])('the open window of a pass %s', async (_, products, expected) => {
  let deliver = (): void => {};
  store = new Promise((resolve) => {
    deliver = resolve;
  });
  const event = pass();
  let isOffered = false;
  vi.spyOn(event, 'isOfferAvailable').mockImplementation(() => isOffered);
  const offers: boolean[] = [];
  await openPass(event, () => offers.push(event.isOfferAvailable()));
  isOffered = true;
  globals['_products'] = products;
  deliver();
  await game.stage.play(0.1);
  expect(offers).toEqual(expected);
});

test('a pass that is delivered late unlocks its open window', async () => {
  const event = pass();
  const unlocked: boolean[] = [];
  await openPass(event, () => unlocked.push(event.hasBattlePass()));
  hasPass = true;
  globalEvents.emit(InterfaceEvents.OFFER_PURCHASED, 'ticket');
  expect(unlocked).toEqual([false, true]);
});
