import { BlockInput, errorHook, globalEvents, globals, make, type Node, node, Widget } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { rooms } from '#scripts/configs/meta/rooms';
import { openRoom, type TestRoom } from '../room-scene/room.fixture';
import type { ShowRequest } from './HudRequest';
import { hideOnTutorial } from './hideOnTutorial';
import { inputBlocker } from './inputBlocker';
import { interfaceComponent } from './interfaceComponent';
import { interfaceItemComponent } from './items/interfaceItemComponent';
import { ItemWindowSettings, interfaceItemWindowComponent } from './items/interfaceItemWindowComponent';

const { SHOW, HIDE, HIGHLIGHT } = InterfaceEvents;
/** Where items wait above the screen. */
const OUT = -200;

let room: TestRoom;
let window: string | null;
let hud: interfaceComponent;

beforeEach(async () => {
  room = await openRoom();
  window = null;
  room.services['WindowsHelper'] = {
    getCurrentWindowKey: () => window,
    isWindowOpened: () => window !== null,
  };
});
afterEach(() => room.close());

const fromAbove = { top: true, topShowPosition: 20, topHidePosition: OUT, percentage: false };

function item(id: string, fields: Partial<interfaceItemComponent> = {}): Node {
  const settings = { id, ...fromAbove, ...fields };
  const components = [make(Widget, { top: OUT }), make(interfaceItemComponent, settings)];
  return node({ name: id, width: 100, height: 100, components });
}

/** An item that moves to another place while the shop is open. */
function windowItem(id: string): Node {
  const showWithWindows = [new ItemWindowSettings({ windowName: 'shop', topWindowPosition: 70 })];
  const settings = { id, ...fromAbove, showWithWindows };
  const components = [make(Widget), make(interfaceItemWindowComponent, settings)];
  return node({ name: id, width: 100, height: 100, components });
}

function open(...items: Node[]): void {
  hud = make(interfaceComponent, { items });
  room.stage.canvas.addChild(node({ width: 1920, height: 1080, components: [hud], children: items }));
  room.stage.advance(0);
}

const topOf = ({ name }: Node): number | null => hud.node.find(name)!.getComponent(Widget)!.top;
const inSight = (): string[] =>
  hud.items
    .filter((node) => node.active && (topOf(node) ?? OUT) > OUT && node.opacity > 0)
    .map(({ name }) => name);
/** A request that takes effect at once. */
const now = (request: ShowRequest = {}): ShowRequest => ({ withoutAnimation: true, ...request });

test('requests to the interface run one after the other, and each caller is called back', async () => {
  open(item('money'), item('playMerge'));
  const log: string[] = [];
  const note = (name: string) => () => log.push(`${name}: ${inSight()}`);
  const fault = vi.fn();
  const forget = errorHook.on(fault);
  globalEvents.emit(SHOW, {
    onEnd() {
      note('shown')();
      throw new Error('a careless caller');
    },
  });
  globalEvents.emit(HIDE, { items: ['money'], onEnd: note('money gone') });
  globalEvents.emit(SHOW, { showPreviousItems: true, items: ['money'], onEnd: note('all back') });
  expect([log, inSight()]).toEqual([[], []]);
  await room.play(1.2);
  expect(log).toEqual(['shown: money,playMerge', 'money gone: playMerge', 'all back: money,playMerge']);
  forget();
  expect(fault).toHaveBeenCalledOnce();
});

test('hidden items come back, and a request can add, leave out or replace some', () => {
  open(item('money'), item('journal'), item('playMerge'));
  globalEvents.emit(SHOW, now({ items: ['money', 'playMerge'] }));
  globalEvents.emit(HIDE, now({ silent: true }));
  expect(inSight()).toEqual([]);
  hud.addLastShowedItem('journal');
  globalEvents.emit(SHOW, now({ showPreviousItems: true, removePreviousItems: ['money'] }));
  expect(inSight()).toEqual(['journal', 'playMerge']);
  globalEvents.emit(SHOW, now({ items: ['money'], hideOther: true }));
  expect(inSight()).toEqual(['money']);
});

test('during a dialog only forced requests take effect, and the others still call back', () => {
  open(item('money'));
  globalEvents.emit(SHOW, now());
  globals['isDialogManagerActive'] = true;
  const onEnd = vi.fn();
  globalEvents.emit(HIDE, now({ onEnd }));
  expect([onEnd.mock.calls.length, inSight()]).toEqual([1, ['money']]);
  globalEvents.emit(HIDE, now({ force: true }));
  expect(inSight()).toEqual([]);
});

test('a blocked interface carries out its requests when it is unblocked', () => {
  open(item('money'));
  globalEvents.emit(HudEvents.BLOCK, { state: true });
  globalEvents.emit(SHOW, now());
  expect(inSight()).toEqual([]);
  globalEvents.emit(HudEvents.BLOCK, { state: false });
  expect(inSight()).toEqual(['money']);
});

test('waiting callers are called back when the scene is destroyed', () => {
  open(item('money'));
  const onEnd = vi.fn();
  globalEvents.emit(SHOW, { onEnd });
  globalEvents.emit(HIDE, { onEnd });
  hud.node.destroy();
  expect(onEnd).toHaveBeenCalledTimes(2);
});

test('a locked counter stays above the windows until it is unlocked', async () => {
  open(item('money'), item('playMerge'));
  const [money] = hud.items;
  globalEvents.emit(SHOW, now());
  globalEvents.emit(HIGHLIGHT, true, ['money']);
  globalEvents.emit(HudEvents.LOCK, ['money']);
  globalEvents.emit(HIDE, { silent: true });
  globalEvents.emit(HIGHLIGHT, false);
  await room.play(0.1);
  expect(money.inputPaused).toBe(true);
  // The others are still on their way out.
  globalEvents.emit(HudEvents.UNLOCK, ['money']);
  await room.play(0.2);
  expect([inSight(), money.group]).toEqual([['money'], 'topCamera']);
  await room.play(0.5);
  expect([inSight(), money.group, money.inputPaused]).toEqual([[], 'default', false]);
  globalEvents.emit(SHOW, now({ showPreviousItems: true }));
  expect(inSight()).toEqual(['money', 'playMerge']);
});

test('a window that opens later covers a locked counter', () => {
  open(item('money'));
  const [money] = hud.items;
  globalEvents.emit(HIGHLIGHT, true, ['money']);
  globalEvents.emit(HudEvents.LOCK, ['money']);
  globalEvents.emit(HIGHLIGHT, false);
  expect(money.group).toBe('topCamera');
  globalEvents.emit(HIGHLIGHT, false, [], { evenLocked: true });
  expect(money.group).toBe('default');
});

test('an item that a window needs moves to its place there, and back afterwards', async () => {
  open(windowItem('money'), item('playMerge'));
  const [money] = hud.items;
  globalEvents.emit(SHOW, now());
  window = 'shop';
  globalEvents.emit(HIDE, { force: true, silent: true, checkWindows: true });
  await room.play(0.8);
  expect([inSight(), topOf(money), money.group]).toEqual([['money'], 70, 'topCamera']);
  window = null;
  globalEvents.emit(SHOW, { force: true, silent: true });
  await room.play(0.8);
  expect([inSight(), topOf(money), money.group]).toEqual([['money', 'playMerge'], 20, 'default']);
});

test('a window over the little shop covers the money, and leaves the shop as it was', async () => {
  open(windowItem('money'), item('crystals'));
  const [money] = hud.items;
  globalEvents.emit(SHOW, now());
  Object.assign(globals, { miniShopShowing: true, controlPanelOpen: true });
  globalEvents.emit(HIDE, { silent: true });
  await room.play(0.8);
  expect([inSight(), money.group]).toEqual([['money'], 'topCamera']);
  window = 'playerLevel';
  globalEvents.emit(HIGHLIGHT, false);
  globalEvents.emit(HIDE, { force: true, silent: true, checkWindows: true });
  await room.play(0.8);
  expect(money.group).toBe('default');
  window = null;
  globalEvents.emit(SHOW, { force: true, silent: true });
  await room.play(0.8);
  expect([inSight(), money.group]).toEqual([['money'], 'topCamera']);
  globals.controlPanelOpen = false;
  globalEvents.emit(SHOW, now({ showPreviousItems: true }));
  expect(inSight()).toEqual(['money', 'crystals']);
});

test('while the little shop is open only the money shows, and the other buttons return afterwards', async () => {
  open(windowItem('money'), item('playMerge'));
  Object.assign(globals, { miniShopShowing: true, controlPanelOpen: true });
  globalEvents.emit(HIDE, { silent: true });
  globalEvents.emit(SHOW, now());
  await room.play(0.8);
  expect(inSight()).toEqual(['money']);
  globals.controlPanelOpen = false;
  globalEvents.emit(SHOW, now({ showPreviousItems: true }));
  expect(inSight()).toEqual(['money', 'playMerge']);
  // A window may close while the shop still slides away.
  globalEvents.emit(SHOW, { force: true, silent: true });
  await room.play(0.8);
  expect(inSight()).toEqual(['money', 'playMerge']);
});

test('the end of a window or talk brings nothing back over the buttons for a piece of furniture', async () => {
  open(item('playMerge'));
  globalEvents.emit(SHOW, now());
  globals.controlPanelOpen = true;
  globalEvents.emit(HIDE, { silent: true });
  for (const request of [{}, { showPreviousItems: true }]) {
    globalEvents.emit(SHOW, { ...request, force: true, silent: true });
    await room.play(0.8);
    expect(inSight()).toEqual([]);
  }
  globals.controlPanelOpen = false;
  globalEvents.emit(SHOW, now({ showPreviousItems: true }));
  expect(inSight()).toEqual(['playMerge']);
});

test.each<[string, Partial<interfaceItemComponent>, boolean]>([
  ['no condition', {}, true],
  ['in this room', { availableInRooms: [rooms.officeFrontYard] }, true],
  ['in another room', { availableInRooms: [rooms.officeStudio] }, false],
  [
    'in a room that is both forbidden and allowed',
    { unavailableInRooms: [rooms.officeFrontYard], availableInRooms: [rooms.officeFrontYard] },
    false,
  ],
  ['in another scene', { availableOnScenes: ['merge'] }, false],
  ['while an event runs', { availableOnEvents: [EventIds.halloween] }, true],
  [
    'while no forbidden event runs, even if no allowed one does',
    { availableOnEvents: [EventIds.valentine], unavailableOnEvents: [EventIds.xmas] },
    true,
  ],
])('rooms, scenes and events decide whether an interface item is shown: %s', (_, fields, isThere) => {
  room.services['EventGameManager'] = { getActiveEvents: () => [{ eventName: 'halloween' }] };
  open(item('money', fields));
  globalEvents.emit(SHOW, now());
  expect(inSight()).toEqual(isThere ? ['money'] : []);
});

test('the button of an event that starts later is shown and hidden with the interface', () => {
  const events: { eventName: string }[] = [];
  room.services['EventGameManager'] = { getActiveEvents: () => events };
  open(item('halloweenInfo', { availableOnEvents: [EventIds.halloween] }));
  globalEvents.emit(SHOW, now());
  events.push({ eventName: 'halloween' });
  // The buttons of events do this themselves when their event starts.
  hud.items[0].active = true;
  globalEvents.emit(SHOW, now());
  expect(inSight()).toEqual(['halloweenInfo']);
  globalEvents.emit(HIDE, now());
  expect(inSight()).toEqual([]);
});

test('unblocking touches does not hide the spinner, which is switched separately', () => {
  const spinner = node({ active: false });
  const blocker = make(inputBlocker, { visualNode: spinner });
  room.stage.canvas.addChild(node({ components: [blocker], children: [spinner] }));
  const state = () => [blocker.isBlocking, blocker.getComponent(BlockInput)!.enabled, spinner.active];
  expect(state()).toEqual([false, false, false]);
  globalEvents.emit('blockUserInput', true, true);
  globalEvents.emit('blockUserInput', true);
  expect(state()).toEqual([true, true, true]);
  globalEvents.emit('blockUserInput', false);
  expect(state()).toEqual([false, false, true]);
});

test('an error in one request to hide the interface does not stop the next one', () => {
  open(windowItem('money'));
  globalEvents.emit(SHOW, now());
  const { WindowsHelper } = room.services;
  const forget = errorHook.on(() => {});
  // The first request fails, as the service lacks its methods.
  room.services['WindowsHelper'] = {};
  globalEvents.emit(HIDE, now());
  room.services['WindowsHelper'] = WindowsHelper!;
  globalEvents.emit(HIDE, now());
  forget();
  expect(inSight()).toEqual([]);
});

test('a node with hideOnTutorial is hidden during a tutorial step', async () => {
  const target = node();
  room.add(hideOnTutorial, { target });
  // Without a target it hides its own node.
  const { node: ownNode } = room.add(hideOnTutorial, { isInstant: true });
  room.stage.advance(0);
  globalEvents.emit('showTutorialStep');
  await room.play(0.4);
  expect([target.active, ownNode.opacity]).toEqual([false, 0]);
  globalEvents.emit('hideTutorialStep');
  await room.play(0.4);
  expect([target.active, target.opacity, ownNode.opacity]).toEqual([true, 255, 255]);
});
