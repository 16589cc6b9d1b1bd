import { CLICK, make, node, Sprite } from '@quorvane/stage';
import {
  type Cell,
  type Entity,
  Input,
  type InputState,
  LockComponent,
  type State,
  TaskPartComponent,
  TimerComponent,
  UniqueActivationComponent,
  type World,
} from '@quorvane/tesselix/engine';
import { beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { label, type TestLabel } from '#scripts/meta/components/helpers/kit.fixture';
import { play } from '../../configs/play.fixture';
import type { MergeGameManager } from '../../game/MergeGameManager';
import { GroupLimitTaskCollectionComponent } from '../../orders/GroupLimitTaskCollectionComponent';
import { TaskCollectionManagerComponent } from '../../orders/TaskCollectionManagerComponent';
import { ReduceTimerComponent } from '../../timers/ReduceTimerComponent';
import { UnlockForFreeComponent } from '../../unlock/freeUnlocks';
import { UnlockByResourcesComponent } from '../../unlock/UnlockByResourcesSystem';
import { button, openPanels, type Panels } from '../panels.fixture';
import { EntityInfoAnimationBuilder } from './EntityInfoAnimationBuilder';
import { EntityInfoComponent } from './EntityInfoComponent';

const { advertising, crystal, experienceLevel, freeUnlock } = resourcesEnum;
const CONFIRM = 'showConfirmItemSaleWindow';
const AD = 'showRewardedAd';

let panels: Panels;
beforeEach(async () => {
  panels = await openPanels();
});

/**
 * Opens the panel, with the buttons that the tests press, over a board with these items. `show` selects the
 * first one.
 */
function openPanel(text: string) {
  const { board } = play(text);
  const parts = {
    _saleButton: button(),
    _undoSaleButton: button(),
    _unlockButton: button(),
    _unlockWithAdButton: button(),
    _reduceTimerForAdsButton: button(),
    _activateButton: button(),
  };
  const labels = { _description: label(), _info: label(), _saleCost: label(), _unlockCost: label() };
  const buttons = Object.values(parts).map((part) => part.node);
  const panel = make(EntityInfoComponent, { ...parts, ...labels, _controlNodes: buttons });
  panels.add(panel, ...buttons);
  panel.setWorld(board.world as World);
  /** While an animation locks the board, it sells nothing. */
  const state = { isLocked: false };
  /** What the panel asked the board for: the event, the item's column and the resource. */
  const requests: unknown[][] = [];
  for (const event of ['sale', 'unlock', 'reduceTimer']) {
    panel.node.on(event, (data: { cell: Cell; resource?: unknown }) => {
      requests.push([event, data.cell.col, data.resource]);
      if (event === 'sale' && !state.isLocked) data.cell.clean();
    });
  }
  const item = board.at(0, 0);
  const show = (): void => panel.showEntityInfo(item, board.cell(0, 0));
  const shown = (): string[] =>
    Object.entries(parts).flatMap(([name, part]) => (part.node.active ? [name.slice(1)] : []));
  return {
    board,
    state,
    panel,
    item,
    show,
    shown,
    requests,
    parts,
    texts: labels as Record<keyof typeof labels, TestLabel>,
  };
}

/** Gives the item a lock, a timer, and the prices for opening the lock. */
function lock(
  item: Entity,
  type: string,
  prices: { type: number; amount: number }[],
  duration = 600_000,
): TimerComponent {
  const timer = new TimerComponent({ duration });
  item.addComponent('lock', new LockComponent({ type }));
  item.addComponent('timer', timer);
  item.addComponent('unlockByResource', new UnlockByResourcesComponent({ [type]: prices }));
  return timer;
}

const learnToSell = () => panels.userStorage.addMergeCompletedTutorial('sell', false);

test('an item is sold, and the panel offers to undo it until something else is selected', () => {
  learnToSell();
  const { panel, item, show, shown, texts, requests, board } = openPanel('design-tool-6 design-tool-3');
  // An item that an order needs can be sold too: there may be more of them than the board has room for.
  item.getComponent(TaskPartComponent.KEY)!.updateState(true);
  show();
  expect(shown()).toEqual(['saleButton']);
  expect(texts._saleCost.text).toBe('4');
  panel.onSale();
  expect(requests).toEqual([['sale', 0, undefined]]);
  panel.hideEntityInfo();
  expect(shown()).toEqual(['undoSaleButton']);
  expect(texts._description.text).toBe('merge-info-undo-sale');
  panel.showEntityInfo(board.at(0, 1), board.cell(0, 1));
  panel.hideEntityInfo();
  expect(shown()).toEqual([]);
  expect(texts._info.text).toBe('merge-info-no-entity');
});

test('the panel offers no undo once something else has taken the last free cell', () => {
  learnToSell();
  const { panel, board, item, show, shown } = openPanel('design-tool-6 design-tool-3');
  show();
  panel.onSale();
  panel.hideEntityInfo();
  panels.stage.advance(0);
  expect(shown()).toEqual(['undoSaleButton']);
  board.cell(0, 0).setEntity(item);
  panels.stage.advance(0);
  expect(shown()).toEqual([]);
});

test('the panel offers no undo of a sale that the board has refused', () => {
  learnToSell();
  const { panel, state, show, shown } = openPanel('design-tool-6 design-tool-3');
  show();
  state.isLocked = true;
  panel.onSale();
  panel.hideEntityInfo();
  expect(shown()).toEqual([]);
});

test('an item that was sold for nothing is described as removed, not sold', () => {
  learnToSell();
  const { panel, show, texts } = openPanel('design-tool-1 design-tool-3');
  show();
  panel.onSale();
  // After the sale the cell is empty.
  panel.showEntityInfo(null);
  expect(texts._description.text).toBe('merge-info-undo-sale-free');
});

test('the last usable generator of its kind can’t be sold; for one of two, a window asks first', () => {
  learnToSell();
  const { panel, show, shown, texts, requests, board } = openPanel('design-box-4 .');
  show();
  expect(shown()).toEqual([]);
  expect(texts._info.text).toBe('merge-info-not-for-sale');
  const id = Number(config.merge.items['design-box-4']);
  const spare = panels.userStorage.addMergeItem({
    id,
    place: config.merge.places.field,
    state: { components: { lock: { type: 'web' } } },
  });
  show();
  expect(shown()).toEqual([]);
  spare.state = {};
  show();
  expect(shown()).toEqual(['saleButton']);
  panel.onSale();
  expect(panels.actions).toHaveBeenCalledWith(CONFIRM, expect.objectContaining({ mergeItemId: id }));
  const { onSell } = panels.actions.mock.lastCall![1] as { onSell(): void };
  const [generator] = board.cell(0, 0).clean();
  onSell();
  // The generator that the window asked about has gone in the meantime.
  expect(requests).toEqual([]);
  board.cell(0, 0).setEntity(generator);
  onSell();
  expect(requests).toEqual([['sale', 0, undefined]]);
});

test.each([
  ['open to a beginner who has completed enough orders', 1, 8, 'officeFrontYard', true],
  ['closed to a beginner who has not', 1, 7, 'officeFrontYard', false],
  ['closed to a more advanced player who has not learnt it', 2, 8, 'officeFrontYard', false],
  ['open to anybody on the winter board', 1, 0, 'christmasCourtyard', true],
  ['open on a full board where nothing merges', 1, 0, 'officeFrontYard', true, 'design-tool-5'],
  ['closed on a full board where two items merge', 1, 0, 'officeFrontYard', false, 'design-tool-6'],
])('selling is %s', (_who, level, completedCount, tasksKey, isOpen, beside = '.') => {
  panels.userStorage.setResource(experienceLevel, level, false);
  panels.boards.tasksKey = tasksKey;
  const { board, show, shown } = openPanel(`design-tool-6 ${beside}`);
  const orders = new TaskCollectionManagerComponent({ collections: { officeFrontYard: {} } });
  orders.setMergeGameManager(panels.services.MergeGameManager as MergeGameManager);
  orders.setTaskCollection('officeFrontYard', new GroupLimitTaskCollectionComponent({ completedCount }));
  board.world.addComponent('tasks', orders);
  show();
  expect(shown()).toEqual(isOpen ? ['saleButton'] : []);
});

test('a lock is opened for its price, or for a free unlock', () => {
  const { item, show, shown, texts, requests, parts } = openPanel('design-tool-6 .');
  lock(item, 'web', [{ type: crystal, amount: 61.2 }]);
  show();
  expect(shown()).toEqual(['unlockButton']);
  expect(texts._unlockCost.text).toBe('62');
  panels.userStorage.setResource(freeUnlock, 1, false);
  item.addComponent('unlockForFree', new UnlockForFreeComponent({ lockTypes: ['web'] }));
  show();
  expect(texts._unlockCost.text).toBe('0');
  parts._unlockButton.node.emit(CLICK);
  // The panel still names the price. The board knows by itself that a free unlock takes its place.
  expect(requests).toEqual([['unlock', 0, { type: crystal, amount: 61.2 }]]);
});

test('the prices of a bubble disappear with it, so that nobody watches an ad for nothing', () => {
  const { item, panel, show } = openPanel('design-tool-6 .');
  const list = node({ active: false });
  Object.assign(panel, { _resourcesForUnlock: list });
  lock(item, 'bubble', [
    { type: crystal, amount: 9 },
    { type: advertising, amount: 0 },
  ]);
  show();
  expect(list.active).toBe(true);
  panel.hideEntityInfo();
  expect(list.active).toBe(false);
});

test('an ad opens the item it was watched for, though another one is selected by then', async () => {
  const { item, panel, board, show, shown, requests } = openPanel('design-tool-6 design-tool-3 .');
  const timer = lock(item, 'bubbleAd', [{ type: advertising, amount: 0 }]);
  show();
  expect(shown()).toEqual(['unlockWithAdButton']);
  let endAd = (): void => {};
  panels.actions.mockReturnValueOnce(
    new Promise<void>((resolve) => {
      endAd = resolve;
    }),
  );
  const watched = panel.onUnlockWithAd();
  expect(panels.actions).toHaveBeenCalledWith(
    AD,
    expect.objectContaining({ placement: { main: 'entityInfo', addition: 'bubble' } }),
  );
  expect(timer.enable).toBe(false);
  panel.showEntityInfo(board.at(0, 1), board.cell(0, 1));
  endAd();
  await watched;
  expect(requests).toEqual([['unlock', 0, { type: advertising, amount: 0 }]]);
});

test('after an ad that could not be shown the time goes on, nothing is given, and no other ad is offered', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const { item, panel, show, shown, requests } = openPanel('design-tool-6 .');
  const timer = lock(item, 'bubbleAd', [{ type: advertising, amount: 0 }]);
  show();
  panels.actions.mockRejectedValueOnce(new Error('no connection'));
  await panel.onUnlockWithAd();
  expect([timer.enable, requests, shown()]).toEqual([true, [], []]);
  expect(warn).toHaveBeenCalledOnce();
});

test('an ad is offered for a wait once it would cover all the time that is left', async () => {
  const { item, panel, show, shown, requests } = openPanel('chest-1');
  const timer = lock(item, 'delayTimer', [], 600_000);
  const offer = new ReduceTimerComponent({ resource: advertising, reduceBy: [50], reduceCount: 1 });
  item.addComponent('reduceTimer', offer);
  show();
  expect(shown()).not.toContain('reduceTimerForAdsButton');
  timer.skipDuration = 300_000;
  panels.stage.advance(0.6);
  expect(shown()).toContain('reduceTimerForAdsButton');
  // No ad is offered while the wait can be ended for free.
  const free = new UnlockForFreeComponent({ lockTypes: ['delayTimer'] });
  item.addComponent('unlockForFree', free);
  panels.userStorage.setResource(freeUnlock, 1, false);
  panels.stage.advance(0.6);
  expect(shown()).not.toContain('reduceTimerForAdsButton');
  panels.userStorage.setResource(freeUnlock, 0, false);
  panels.stage.advance(0.6);
  expect(shown()).toContain('reduceTimerForAdsButton');
  await panel.onReduceTimer();
  expect(panels.actions).toHaveBeenCalledWith(
    AD,
    expect.objectContaining({ placement: { main: 'entityInfo', addition: 'chest' } }),
  );
  expect([requests, timer.enable]).toEqual([[['reduceTimer', 0, undefined]], true]);
  offer.countUse(Date.now());
  // Even for another wait, `reduceCount` allows only one ad a day.
  offer.isLocked = false;
  panels.stage.advance(0.6);
  expect(shown()).not.toContain('reduceTimerForAdsButton');
  // The clock was a month ahead then.
  offer.lastReduced += 30 * 86_400_000;
  panels.stage.advance(0.6);
  expect(shown()).toContain('reduceTimerForAdsButton');
  offer.countUse(Date.now());
  expect(offer.currentReduceCount).toBe(1);
});

test('a selected chest can’t be opened as long as another one is opening, and its button is grey', () => {
  const { item, show, parts } = openPanel('chest-1');
  const face = parts._activateButton.node.addComponent(Sprite);
  const chest = item.getComponent(UniqueActivationComponent.KEY)!;
  show();
  const seen = [false, true, false].map((isRestricted) => {
    chest.isRestricted = isRestricted;
    panels.stage.advance(0);
    return [parts._activateButton.interactable, face.material];
  });
  expect(seen).toEqual([
    [true, 'normal'],
    [false, 'gray'],
    [true, 'normal'],
  ]);
});

test('the panel shows the item that was touched or dragged last, and ignores other inputs', async () => {
  const { board, panel, item } = openPanel('design-tool-6 . design-tool-3');
  const builder = new EntityInfoAnimationBuilder(panel, [Input.TYPE_RAW, Input.TYPE_DRAG_START]);
  const send = async (type: Input['type'], col?: number, startCol = col) => {
    const [cell, startCell] = [col, startCol].map((at) => (at === undefined ? undefined : board.cell(0, at)));
    const currentInput = new Input({ type, data: { cell, startCell } });
    const [group] = builder.build({ type: 'input', data: { input: { currentInput } } } as State<
      Partial<InputState>
    >);
    for (const { animation } of group) await animation.run();
  };
  await send(Input.TYPE_DROP, 0);
  expect(panel.getCurrentEntity()).toBe(null);
  await send(Input.TYPE_RAW, 0);
  expect(panel.getCurrentEntity()).toBe(item);
  await send(Input.TYPE_RAW, 1);
  expect(panel.getCurrentEntity()).toBe(null);
  // The drag began on column 0, but the finger is over column 2 already.
  await send(Input.TYPE_DRAG_START, 2, 0);
  expect(panel.getCurrentEntity()).toBe(item);
});

test('the help closes with a second tap or the next selection, but stays while a booster is dragged', () => {
  const { panel, show } = openPanel('design-tool-2');
  const bubble = node({ active: false });
  const words = label();
  Object.assign(panel, { _helpBubble: bubble, _helpText: words });
  const isOpenAfter = (...acts: (() => void)[]) => {
    for (const act of acts) act();
    return bubble.active;
  };
  const toggle = () => panel.showHelpBubble();
  expect([isOpenAfter(show, toggle), isOpenAfter(toggle), isOpenAfter(toggle, show)]).toEqual([
    true,
    false,
    false,
  ]);
  const usual = words.key;
  expect(isOpenAfter(() => panel.pinHelpBubble(true), show)).toBe(true);
  expect(words.key).not.toBe(usual);
  expect(isOpenAfter(() => panel.pinHelpBubble(false))).toBe(false);
});
