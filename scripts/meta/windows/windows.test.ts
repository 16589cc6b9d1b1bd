import { WindowComponent } from '@quorvane/playrig';
import { Button, definePrefab, globals, make, node, ProgressBar, ScrollView, Sprite } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { mergeItemsEnum } from '#scripts/configs/merge/mergeItemsEnum';
import { ExtendedButtonControlComponent } from '../components/ExtendedButtonControlComponent';
import type { TestLabel } from '../components/helpers/kit.fixture';
import { PlayerLevelWindowLayoutComponent } from './awards/PlayerLevelWindowLayoutComponent';
import { type InventoryCard, InventoryCardMode } from './inventory/InventoryCard';
import { InventoryCardComponent } from './inventory/InventoryCardComponent';
import { InventoryWindowLayoutComponent } from './inventory/InventoryWindowLayoutComponent';
import { LocalWindowComponent } from './LocalWindowComponent';
import { MergeItemLineCardComponent } from './merge-item-line/MergeItemLineCardComponent';
import type { LineItem } from './merge-item-line/MergeItemLineContent';
import { RewardsListRewardComponent } from './rewards/RewardsListRewardComponent';
import { RewardsListWindowLayoutComponent } from './rewards/RewardsListWindowLayoutComponent';
import { HiddenConsole } from './settings/HiddenConsole';
import type { ShopOfferCardContent } from './shop/content/ShopWindowContent';
import { CheckboxComponent } from './terms/CheckboxComponent';
import { TermsAcceptButtonComponent } from './terms/TermsAcceptButtonComponent';
import { TermsHelpMessageComponent } from './terms/TermsHelpMessageComponent';
import { TermsWindowComponent } from './terms/TermsWindowComponent';
import { button, label, openLayout, part } from './windows.fixture';

let page: ReturnType<typeof openLayout>;
beforeEach(() => {
  page = openLayout();
});
afterEach(() => {
  vi.restoreAllMocks();
  page.close();
});

test('a tap on the background closes a window after the first second, if the window allows it', async () => {
  const _closeByClick = button();
  const window = make(LocalWindowComponent, { _closeByClick });
  page.add(window, _closeByClick.node);
  let closeCount = 0;
  window.events.on(WindowComponent.EVENT_CLOSE, () => closeCount++);
  // A delay of 0 means the usual second.
  window.initialize('letter', { closeOnClick: true, closeOnClickDelay: 0 });
  page.stage.advance(0.9);
  const early = _closeByClick.interactable;
  page.stage.advance(0.2);
  await window.closeOnClick();
  expect([early, _closeByClick.interactable, closeCount]).toEqual([false, true, 1]);
  window.initialize('letter');
  await window.closeOnClick();
  expect(closeCount).toBe(1);
});

test('inventory cards react to one tap only; those behind a removed one move up; a hint replaces the last item', () => {
  const cardPrefab = {
    prefab: definePrefab(() => node({ components: [make(InventoryCardComponent)] })),
  };
  const [_root, _emptyWords] = [node(), node()];
  const bag = page.show(make(InventoryWindowLayoutComponent, { _root, _emptyWords }), {
    itemCard: cardPrefab,
  });
  const item = (itemUid: string): InventoryCard => ({
    mode: InventoryCardMode.Item,
    itemId: 7,
    itemUid,
    image: null,
  });
  const [empty, sale] = [
    { mode: InventoryCardMode.Empty },
    { mode: InventoryCardMode.Buy, cost: 40 },
  ] as const;
  bag.setContent({ items: [item('pen'), item('ink'), empty, sale] });
  const cards = () => _root.children.map((child) => child.getComponent(InventoryCardComponent)!);
  const clicks: unknown[] = [];
  const { EVENT_BUY_CLICK, EVENT_INFO_CLICK, EVENT_ITEM_CLICK } = InventoryCardComponent;
  page.window.events.on(EVENT_ITEM_CLICK, (uid: string) => clicks.push(uid));
  page.window.events.on(EVENT_INFO_CLICK, (id: number) => clicks.push(id));
  page.window.events.on(EVENT_BUY_CLICK, () => clicks.push('buy'));
  for (const card of cards()) {
    for (let tap = 0; tap < 2; tap++) card.handleClick();
    card.handleInfoClick();
  }
  expect(clicks).toEqual(['pen', 7, 'ink', 7, 'buy']);

  bag.removeItem('not in the bag', [empty]);
  const removesSlotForSale = true;
  bag.removeItem('pen', [empty, sale], removesSlotForSale);
  expect(cards().map(({ itemUid }) => itemUid)).toEqual(['ink', '', '', '']);
  expect(_emptyWords.active).toBe(false);
  bag.removeItem('ink', [empty]);
  expect(_emptyWords.active).toBe(true);
});

const buyButton = {
  prefab: definePrefab(() => node({ components: [make(ExtendedButtonControlComponent)] })),
};
const offer = { offerId: 'cheap', layout: { items: [] }, buyButton: {} } as unknown as ShopOfferCardContent;

type LineItemLook = [opacity: number | false, isCovered: boolean, hasButton: boolean];

test.each<[string, Partial<LineItem>, LineItemLook]>([
  ['has been found is shown in full', { isOpened: true }, [255, false, false]],
  ['is unknown is covered', {}, [false, true, false]],
  ['is asked for is shown faintly', { showImageIfNoOpened: true }, [140, false, false]],
  ['is for sale is shown faintly, with a button', { offer }, [140, false, true]],
])('an item of the line that %s', (_, changes, shown) => {
  const fields = { _sprite: make(Sprite), _closedItem: node(), _buyButtonHolder: node(), _arrow: node() };
  const picture = node({ components: [fields._sprite] });
  const card = page.show(make(MergeItemLineCardComponent, fields), { buyButton });
  card.setContent({
    itemId: mergeItemsEnum['design-tool-1'],
    image: null,
    position: 1,
    rewards: [],
    isLast: false,
    isOpened: false,
    showImageIfNoOpened: false,
    showSelection: false,
    ...changes,
  });
  const { _closedItem: closed, _buyButtonHolder: sale } = fields;
  expect([picture.active && picture.opacity, closed.active, sale.children.length > 0]).toEqual(shown);
});

// What is shown: the bar's progress, the points, and the part for players who aren't at the last level yet.
test.each([
  ['on the way to the next level', 5, 20, 80, [0.25, '20 / 80', true]],
  ['with points to spare', 5, 90, 80, [1, '90 / 80', true]],
  ['at the last level', 99, 10, false, [1, '', false]],
] as const)('the bar shows the progress of a player %s', (_, currentLevel, have, need, shown) => {
  const fields = { _progressBar: make(ProgressBar), _progressLabel: label(), _defaultNode: node() };
  page.add(fields._progressBar);
  page.show(make(PlayerLevelWindowLayoutComponent, fields)).setContent({
    currentLevel,
    isMaxLevel: need === false,
    rewardConfig: [],
    haveExperiencePointsForNextLevel: have,
    needExperiencePointsForNextLevel: need,
  });
  expect([fields._progressBar.progress, fields._progressLabel.text, fields._defaultNode.active]).toEqual(
    shown,
  );
});

test('stages that the player has passed are marked, and headings stand before their stages', () => {
  const reward = {
    prefab: definePrefab(() => {
      const fields = { _stageLabel: label(), _completeMark: node({ active: false }) };
      const components = [make(RewardsListRewardComponent, fields)];
      return node({ components, children: [fields._stageLabel.node, fields._completeMark] });
    }),
  };
  const _rewardsRoot = node();
  const list = page.show(make(RewardsListWindowLayoutComponent, { _rewardsRoot }), { reward, header: part });
  const stage = (index: number, displayIndex?: number) => ({ index, displayIndex, rewardConfig: [] });
  // The third stage is the first of its week.
  list.setContent({
    currentStage: 2,
    rewards: [stage(1), stage(2), stage(3, 1)],
    headers: [{ beforeIndex: 3, title: 'week 2' }],
  });
  const rows = _rewardsRoot.children.map((child) => {
    const row = child.getComponent(RewardsListRewardComponent);
    return row ? row._completeMark?.active || (row._stageLabel as TestLabel).text : 'heading';
  });
  expect(rows).toEqual([true, '2', 'heading', '1']);
});

test('the terms can be ticked after reading to the end, then accepted; early taps show a hint for a moment', async () => {
  // The text begins at the upper edge of its view, and two thirds of it are below the lower edge.
  const content = node({ height: 900, anchorY: 1, y: 150 });
  const view = node({ height: 300, children: [content] });
  const _scrollView = make(ScrollView, { content });
  const box = make(CheckboxComponent);
  const accept = make(TermsAcceptButtonComponent);
  const messages = [make(TermsHelpMessageComponent), make(TermsHelpMessageComponent)];
  const parts = [
    node({ components: [_scrollView], children: [view] }),
    node({ x: 500, width: 80, height: 80, components: [make(Button), box] }),
    node({ x: 700, width: 80, height: 80, components: [make(Button), accept] }),
    ...messages.map((message) => node({ components: [message] })),
  ];
  const [_mustReadAllMessage, _mustAcceptAllMessage] = messages;
  const fields = { _scrollView, _acceptButton: accept, _conditions: [box] };
  page.add(make(TermsWindowComponent, { ...fields, _mustReadAllMessage, _mustAcceptAllMessage }), ...parts);
  const shownHints = () => messages.map((message) => message.node.active);
  page.stage.advance(0.1);
  page.stage.tap(box.node);
  await page.stage.play(0.1);
  expect([box.isDisabled, accept.isDisabled, shownHints()]).toEqual([true, true, [true, false]]);
  page.stage.tap(accept.node);
  await page.stage.play(0.1);
  expect(shownHints()).toEqual([true, true]);
  await page.stage.play(3);
  expect(shownHints()).toEqual([false, false]);

  _scrollView.scrollToBottom();
  page.stage.advance(0.1);
  box.toggleValue();
  page.stage.advance(0.1);
  expect([box.isDisabled, accept.isDisabled]).toEqual([false, false]);
  box.toggleValue();
  page.stage.advance(0.1);
  expect([box.isDisabled, accept.isDisabled]).toEqual([false, true]);
});

test('ten quick taps start the debug console once, and a pause resets the count', () => {
  const start = vi.fn();
  vi.stubGlobal('startDebugConsole', start);
  vi.useFakeTimers();
  const version = node({ width: 100, height: 50 });
  page.stage.canvas.addChild(version);
  new HiddenConsole().listen(version);
  const tap = (times: number): void => {
    for (let count = 0; count < times; count++) {
      vi.advanceTimersByTime(100);
      page.stage.tap(version);
    }
  };
  tap(9);
  vi.advanceTimersByTime(300);
  tap(9);
  expect(start).not.toHaveBeenCalled();
  // The first of these is the tenth without a pause.
  tap(5);
  expect(start).toHaveBeenCalledOnce();
  globals.isConsoleStarted = false;
  vi.useRealTimers();
  vi.unstubAllGlobals();
});
