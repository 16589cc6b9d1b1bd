import { globalEvents, make, node, ScrollView, Sprite } from '@quorvane/stage';
import { beforeEach, expect, test } from 'vitest';
import { busy } from '#scripts/common/busy';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import { label } from '#scripts/meta/components/helpers/kit.fixture';
import { button, openPanels, type Panels } from '../panels.fixture';
import { StorageViewComponent } from './StorageViewComponent';

const HEIGHT = 120;
let panels: Panels;
beforeEach(async () => {
  panels = await openPanels();
});

const store = (uid: string) =>
  panels.userStorage.addMergeItem({ uid, id: 1, place: config.merge.places.storage }, false);

function addStorage() {
  const tap = button();
  const holder = node({ width: 200, height: HEIGHT, children: [tap.node] });
  const [counter, count] = [node(), label()];
  const storage = make(StorageViewComponent, {
    _sprite: new Sprite(),
    _storageButtonHolder: holder,
    _storageButton: tap,
    _counter: counter,
    _counterLabel: count,
  });
  const events: string[] = [];
  node({ components: [storage], children: [holder, counter] });
  for (const event of ['input', 'holdStart', 'holdEnd']) storage.node.on(event, () => events.push(event));
  return {
    storage: panels.add(storage),
    holder,
    tap,
    events,
    badge: () => counter.active && count.text,
  };
}

test('the storage button is shown while items wait, with their number if there are several', async () => {
  // Each update while an item waits also makes the board run its rules.
  let boardRuns = 0;
  globalEvents.on(GameEvents.MERGE_UPDATE, () => boardRuns++, panels);
  const { storage, holder, badge, tap } = addStorage();
  expect([storage.shown, holder.height, holder.scale, boardRuns]).toEqual([false, 0, 0, 0]);
  store('first');
  globalEvents.emit(ShopEvents.ANIMATION_END, resourcesEnum.mergeItem);
  await panels.stage.play(0.4);
  expect([storage.shown, holder.height, holder.scale, badge()]).toEqual([true, HEIGHT, 1, false]);
  store('second');
  storage.updateState();
  expect([badge(), boardRuns, tap.interactable]).toEqual(['2', 2, true]);
  panels.userStorage.cleanMergeStorage(false);
  storage.updateState();
  await panels.stage.play(0.4);
  expect([holder.height, holder.scale, tap.interactable]).toEqual([0, 0, false]);
  globalEvents.offOwner(panels);
});

test('what was paid for appears in the storage, even if it comes too late to fly there', async () => {
  const { storage } = addStorage();
  const seen: boolean[] = [];
  for (const isFlying of [true, false]) {
    store(`bought ${isFlying}`);
    const setFlying = busy.switch(GameFlags.REWARDS_FLYING);
    globalEvents.emit(InterfaceEvents.OFFER_PURCHASED, 'pack');
    setFlying(isFlying);
    await panels.stage.play(0.1);
    seen.push(storage.shown);
    setFlying(false);
  }
  expect(seen).toEqual([false, true]);
});

test('a caller that waits for the button to appear goes on when it is hidden again', async () => {
  const { storage, holder } = addStorage();
  const shown = storage.show();
  await panels.stage.play(0.05);
  const hidden = storage.hide();
  await shown;
  await panels.stage.play(0.5);
  await hidden;
  expect([holder.height, holder.scale]).toEqual([0, 0]);
});

test('only a long touch is a hold, which ends at the latest when the button is hidden', async () => {
  store('first');
  const { storage, tap, events } = addStorage();
  panels.stage.touch(tap.node).release();
  await panels.stage.play(0.6);
  expect(events).toEqual([]);
  const finger = panels.stage.touch(tap.node);
  await panels.stage.play(0.6);
  void storage.hide();
  finger.release();
  expect(events).toEqual(['holdStart', 'holdEnd']);
});

test('a tap first scrolls the button back into view', async () => {
  store('first');
  const { storage, events } = addStorage();
  const content = node({ width: 200, height: 900 });
  const scroll = make(ScrollView, { content, vertical: true });
  panels.stage.canvas.addChild(node({ width: 200, height: 300, components: [scroll], children: [content] }));
  storage._scrollView = scroll;
  scroll.scrollToOffset({ x: 0, y: 200 });
  const clicked = storage.onClick();
  await panels.stage.play(0.1);
  expect(events).toEqual([]);
  await panels.stage.play(0.2);
  await clicked;
  expect([events, scroll.scrolled.y]).toEqual([['input'], 0]);
});
