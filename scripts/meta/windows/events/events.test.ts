import { WindowComponent } from '@quorvane/playrig';
import { globalEvents, make, type Node, NodeEvent, node, ProgressBar, Sprite } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import { createEvent } from '../../modules/events/events.fixture';
import { arrivalOrder } from '../game-birthday/GameBirthdayPart2Component';
import { button, label, openLayout } from '../windows.fixture';
import { EventAnnouncementSkipWindowLayoutComponent } from './EventAnnouncementSkipWindowLayoutComponent';
import { EventPackLayoutComponent } from './EventPackLayoutComponent';
import { EventTeaserWindowLayoutComponent } from './EventTeaserWindowLayoutComponent';
import { LongOrderCompleteLayoutComponent } from './LongOrderCompleteLayoutComponent';
import { MergeItemEventProgressWindowLayoutComponent } from './MergeItemEventProgressWindowLayoutComponent';
import { SwimDayMainLayoutComponent, windowEnvNode } from './SwimDayMainLayoutComponent';

const HOUR = 3_600_000;
const owned: Record<number, number> = {};
let items: Record<string, { id: number }> = {};
/** Where bought things fly to. */
let counter: Node | null = null;
let page: ReturnType<typeof openLayout>;
beforeEach(() => {
  counter = null;
  page = openLayout({
    userStorage: { getResource: (id: number) => owned[id] ?? 0, getMergeItems: () => items },
    timerHelper: { format: (seconds: number) => `${Math.round(seconds / 3600)}h` },
    metaHelper: {
      getLocation: () => 'main',
      getInterfaceItemName: (resource: number) => `counter-${resource}`,
      getResourceInterfaceItemNode: () => counter,
    },
    WindowsHelper: { isWindowOpened: () => false },
  });
});
afterEach(() => page.close());

test.each([
  [9, [true, false]],
  [10, [false, true]],
])('a teaser for level 10 shows the time only to those who have reached it: level %i', (level, shown) => {
  owned[resourcesEnum.experienceLevel] = level;
  const [need, timer] = [node({ active: false }), node({ active: false })];
  const time = label();
  const teaser = make(EventTeaserWindowLayoutComponent, { _level: need, _timer: timer, _timerLabel: time });
  const startDate = new Date(Date.now() + 5 * HOUR);
  page
    .show(teaser)
    .setContent({ eventGame: createEvent('dash', { config: { requiredUserLevel: 10, startDate } }) });
  expect([need.active, timer.active]).toEqual(shown);
  expect(time.text).toBe(shown[1] ? '5h' : '');
});

test('the button to skip a wait turns green once the player can pay, and sells after a moment', async () => {
  owned[resourcesEnum.crystal] = 60;
  const _skipButton = make(ExtendedButtonControlComponent);
  const layout = make(EventAnnouncementSkipWindowLayoutComponent, { _skipButton });
  node({ components: [_skipButton] });
  page.show(layout).setContent({ skipPrice: 61 });
  expect(_skipButton.style).toBe('tooExpensive');
  // The price falls by the hour.
  layout.setPrice(60);
  expect(_skipButton.style).toBe('green');
  const onSkip = vi.fn();
  page.window.events.on(EventAnnouncementSkipWindowLayoutComponent.EVENT_SKIP, onSkip);
  const tap = () => _skipButton.events.emit(ExtendedButtonControlComponent.EVENT_CLICK);
  // Still meant for the window before.
  await tap();
  await page.stage.play(1.1);
  await tap();
  expect(onSkip).toHaveBeenCalledOnce();
});

test('the page of a finished long order can only be closed after a moment', async () => {
  const _background = button();
  const closes: unknown[] = [];
  page.window.events.on(WindowComponent.EVENT_CLOSE, () => closes.push(1));
  const [header, item, close] = [node(), node(), node()];
  const layout = make(LongOrderCompleteLayoutComponent, {
    _background,
    _headerNode: header,
    _itemNode: item,
    _closeNode: close,
  });
  node({ components: [layout], children: [_background.node, header, item, close] });
  page.show(layout);
  await page.stage.play(1.5);
  _background.node.emit(NodeEvent.TOUCH_END);
  expect(closes).toEqual([]);
  await page.stage.play(0.7);
  _background.node.emit(NodeEvent.TOUCH_END);
  expect(closes).toEqual([1]);
});

test('the pool shows the decorations of its level and, until the event ends, the missing points', () => {
  Object.assign(owned, { [resourcesEnum.swimDayLevel]: 4, [resourcesEnum.swimDayPoint]: 103 });
  const event = createEvent('swimDay', {
    config: {
      levelResourceType: resourcesEnum.swimDayLevel,
      pointsResourceType: resourcesEnum.swimDayPoint,
    },
  });
  event.isActive = true;
  event.setParam('pointsNeededForNextLevel', 5);
  event.setParam('pointsBeforeNewLevel', 100);
  const decorations = [2, 4, 5].map((showFromLevel) => {
    return new windowEnvNode({ node: node(), showFromLevel, showTillLevel: 9 });
  });
  const [words, missing] = [label(), label()];
  const progress = make(ProgressBar);
  const bar = node({ components: [progress] });
  const pool = make(SwimDayMainLayoutComponent, {
    _bubble: node({ children: [words.node] }),
    progressBarLevel: progress,
    _missing: missing,
    windowEnvNodes: decorations,
    percentSeparator: ['0', '10', '20', '30'],
  });
  page.show(pool).setContent(event);
  expect(decorations.map((decoration) => decoration.node?.active)).toEqual([true, true, false]);
  // Level 4 fills the bar from 30 to 40 percent, and the player has 3 of its 5 points.
  expect([words.text, missing.text, bar.active, progress.progress]).toEqual([
    'swimDayWindowStage4',
    'swimDayPointsMissing 2',
    true,
    expect.closeTo(0.36),
  ]);

  event.endDate = new Date(0);
  pool.setContent(event);
  expect(missing.node.active).toBe(false);
});

test('another party can count down in its own way', async () => {
  const counted = vi.fn();
  class Party extends SwimDayMainLayoutComponent {
    override updateState(): void {
      counted();
    }
  }
  page.show(make(Party)).setContent(createEvent('swimDay'));
  await page.stage.play(2.1);
  expect(counted).toHaveBeenCalledTimes(3);
});

test.each([
  [['design-tool-4', 'easter-egg-1', 'easter-egg-3', 'easter-egg-2'], 'mergeItemEventBest 3'],
  [['design-tool-4'], ''],
] as const)('with %j the window shows the level of the best egg: "%s"', (names, said) => {
  items = Object.fromEntries(names.map((name) => [name, { id: mergeItemsEnum[name] }]));
  const best = label();
  best.node.active = false;
  const progress = make(MergeItemEventProgressWindowLayoutComponent, { _best: best });
  page
    .show(progress)
    .setContent(createEvent('easter', { config: { mergeItemIdToComplete: 'easter-egg-5' } }));
  expect([best.node.active, best.text]).toEqual([said !== '', said]);
});

test.each([
  [1, [0]],
  [4, [2, 1, 0, 0]],
  [5, [2, 1, 0, 0, 1]],
  [0, []],
])('%i rewards arrive in turns, from just right of the middle outwards', (count, turns) => {
  expect(arrivalOrder(count)).toEqual(turns);
});

test('a pack is bought once, flies off piece by piece, and its window closes', async () => {
  const [asked, closes, blocked] = [[] as string[], [] as unknown[], [] as unknown[]];
  const shop = {
    getEventCurrentOfferId: () => 'pack2',
    getShopState: () => ({}),
    getOfferConfigById: () => ({
      take: { price: '$1.99' },
      give: [
        { type: resourcesEnum.crystal, amount: 80 },
        { type: resourcesEnum.energy, amount: 1 },
      ],
    }),
    purchase: ({ offerId }: { offerId: string }) => asked.push(offerId) > 0,
  };
  const getInstance = vi.spyOn(shopManagerComponent, 'getInstance').mockReturnValue(shop as never);
  const holders = [1, 2, 3].map(() =>
    node({ children: [node({ name: 'icon', components: [make(Sprite)] })] }),
  );
  const [first, second] = holders.map((holder) => holder.child('icon')!);
  counter = node({ x: 900 });
  page.stage.canvas.addChild(counter);
  const buy = button();
  const pack = make(EventPackLayoutComponent, { _rewardHolders: holders, _buyButton: buy });
  page.window.events.on(WindowComponent.EVENT_CLOSE, () => closes.push(1));
  globalEvents.on(GameEvents.BLOCK_USER_INPUT, (isBlocked) => blocked.push(isBlocked), page);
  // The counters slide in and out at once.
  for (const event of ['interface:show', 'interface:hide'])
    globalEvents.on(event, ({ onEnd }: { onEnd(): void }) => onEnd(), page);
  page.show(pack).setContent(createEvent('summersEnd'));
  expect(holders.map(({ active }) => active)).toEqual([true, true, false]);

  pack.onButtonClick();
  expect([asked, buy.interactable]).toEqual([['pack2'], false]);
  // Another pack was bought, which isn't shown here.
  globalEvents.emit('shop:offerPurchased', 'pack1');
  expect(blocked).toEqual([]);
  globalEvents.emit('shop:offerPurchased', 'pack2');
  globalEvents.emit('shop:offerPurchased', 'pack2');
  await vi.waitFor(async () => {
    await page.stage.play(0.05);
    expect(first!.x).toBeGreaterThan(0);
  });
  expect(second!.x).toBeLessThan(first!.x);
  await vi.waitFor(async () => {
    await page.stage.play(1);
    expect([closes, blocked]).toEqual([[1], [true, false]]);
  });
  globalEvents.offOwner(page);
  getInstance.mockRestore();
});
