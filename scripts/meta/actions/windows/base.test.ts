import { BackdropController, WindowComponent, WindowManager } from '@quorvane/playrig';
import { Button, globalEvents, globals, make, node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InitComponent } from '#scripts/common/start-up/InitComponent';
import { untilTaken } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { WINDOWS } from '#scripts/configs/constants/WindowConstants';
import { recordEvents } from '../actions.fixture';
import { ShowNoResourceWindowAction } from '../shop/ShowNoResourceWindowAction';
import { BaseWindowAction } from './BaseWindowAction';
import { ConnectionErrorWindowAction } from './ConnectionErrorWindowAction';
import { ShowManyTabsWindowAction } from './ShowManyTabsWindowAction';
import { openWindows, WINDOW } from './windows.fixture';

const { PLACING_ITEM, UPDATING_ROOM_STATE, WINDOW_IS_OPEN } = GameFlags;
/** The number of a resource. The window about a missing one is run by the caller slot of that number. */
const MONEY = 1;
let screen: ReturnType<typeof openWindows>;
let log: ReturnType<typeof vi.spyOn>;

beforeEach(() => {
  log = vi.spyOn(console, 'log').mockImplementation(() => {});
  vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  globals[PLACING_ITEM] = false;
  globals[UPDATING_ROOM_STATE] = false;
  vi.restoreAllMocks();
  screen.close();
});

test('a busy game refuses a window, unless its action ignores what the game is busy with', async () => {
  screen = openWindows();
  globals[PLACING_ITEM] = true;
  globals[UPDATING_ROOM_STATE] = true;
  const seen: string[] = [];
  const callbacks = [
    { event: WindowComponent.EVENT_SHOWN, callback: () => seen.push('shown') },
    { event: WindowComponent.EVENT_HIDDEN, callback: () => seen.push('hidden') },
  ];
  await screen.show(new BaseWindowAction({ ...screen.options, callbacks }));
  expect(log).toHaveBeenCalledWith("Window 'parcel' blocked by flag 'updatingRoomState'");
  expect([seen, screen.windowManager.getWindowCount()]).toEqual([[], 0]);

  const ignoreBlockingGameFlags = [PLACING_ITEM, UPDATING_ROOM_STATE];
  await screen.show(new BaseWindowAction({ ...screen.options, callbacks, ignoreBlockingGameFlags }));
  await screen.window.emitEventClose();
  await screen.stage.play(1);
  expect([seen, screen.windowManager.getWindowCount()]).toEqual([['shown', 'hidden'], 0]);
});

test('while the game is busy, only a window that is already open can open others', async () => {
  screen = openWindows();
  globals[UPDATING_ROOM_STATE] = true;
  const open = (options = {}) => screen.show(new BaseWindowAction({ ...screen.options, ...options }));
  const count = () => screen.windowManager.getWindowCount();
  await open({ ignoreBlockingGameFlags: [UPDATING_ROOM_STATE] });
  await open();
  await open();
  expect(count()).toBe(3);
  // The game gets busy with something else, which blocks these windows, too.
  globals[PLACING_ITEM] = true;
  await open();
  expect(count()).toBe(3);
  globals[PLACING_ITEM] = false;
  const closing = screen.windowsHelper.closeAllWindows();
  await screen.stage.play(2);
  await closing;
  await open();
  expect(count()).toBe(0);
});

test('a busy game can still open the window about a missing resource, if the action’s options allow it', async () => {
  screen = openWindows();
  const caller = screen.callerOf([MONEY, 'tell']);
  screen.plays['tell'] = (options: object) => new BaseWindowAction({ ...screen.options, ...options }).run();
  globals[PLACING_ITEM] = true;
  const lack = { resource: MONEY, price: 5, caller };
  await screen.show(new ShowNoResourceWindowAction(lack));
  expect(screen.isOpen).toBe(false);
  await screen.show(new ShowNoResourceWindowAction({ ...lack, ignoreBlockingGameFlags: [PLACING_ITEM] }));
  expect(screen.isOpen).toBe(true);
});

test('two quick taps on a price open one window about what is missing, and later taps open it again', async () => {
  screen = openWindows();
  const caller = screen.callerOf([MONEY, 'tell']);
  screen.plays['tell'] = () => new BaseWindowAction(screen.options).run();
  for (const _ of ['first', 'again']) {
    const taps = [1, 2].map(() =>
      new ShowNoResourceWindowAction({ resource: MONEY, price: 5, caller }).run(),
    );
    await screen.stage.play(1);
    await Promise.all(taps);
    expect(screen.windowManager.getWindowCount()).toBe(1);
    await screen.emit(WindowComponent.EVENT_CLOSE);
    expect(screen.isOpen).toBe(false);
  }
});

test('two quick taps in a window open one other, and later ones open it again', async () => {
  screen = openWindows();
  const { windowManager, backdropManager, stage } = screen;
  backdropManager.setController(screen.add(make(BackdropController)));
  backdropManager.enable();
  // As in the game, only the window in front takes taps.
  windowManager.on(WindowManager.EVENT_SHOW, (window: WindowComponent) => backdropManager.highlight(window));
  windowManager.on(WindowManager.EVENT_HIDDEN, (window: WindowComponent) =>
    backdropManager.unhighlight(window),
  );
  const open = () => new BaseWindowAction(screen.options).run();
  const button = node({ width: 90, height: 90, components: [make(Button)] });
  button.on('click', open);
  await screen.show({ run: open });
  screen.window.node.addChild(button);
  for (const _ of ['first', 'again']) {
    stage.tap(button);
    await stage.play(0.05);
    stage.tap(button);
    await stage.play(1);
    expect(windowManager.getWindowCount()).toBe(2);
    await screen.emit(WindowComponent.EVENT_CLOSE);
  }
});

test('while a window is loaded the scene is dark and touches are blocked', async () => {
  let arrive = (): void => {};
  screen = openWindows({
    load: () =>
      new Promise((resolve) => {
        arrive = resolve;
      }),
  });
  const { heard, stop } = recordEvents('blockUserInput', 'interface:show');
  const opening = new BaseWindowAction(screen.options).run();
  await screen.stage.play(1);
  expect([heard, screen.backdropManager.isShown()]).toEqual([['blockUserInput true'], true]);
  // So no talk begins, above which the window would open.
  expect(globals[WINDOW_IS_OPEN]).toBe(true);
  arrive();
  await screen.stage.play(1);
  await opening;
  // The interface hasn't been shown in between.
  expect([heard.at(-1), screen.window.isShowed]).toEqual(['blockUserInput false', true]);
  await screen.window.emitEventClose();
  await screen.stage.play(1);
  expect([screen.backdropManager.isShown(), screen.backdropManager.isEnabled()]).toEqual([false, false]);
  stop();
});

test('the scene stays bright while the window of a celebration is loaded', async () => {
  screen = openWindows({ load: () => new Promise(() => {}) });
  void new BaseWindowAction({ ...screen.options, window: WINDOWS.NEW_LEVEL }).run();
  await screen.stage.play(1);
  expect([screen.backdropManager.isEnabled(), screen.backdropManager.isShown()]).toEqual([true, false]);
});

test.each([
  ['cannot be loaded', () => Promise.reject(new Error('No net')), {}],
  ['cannot be created', () => Promise.resolve(), { window: { key: 'parcel', options: { prefab: 'gone' } } }],
])('a window that %s leaves the scene as it was', async (_, load, options) => {
  screen = openWindows({ load });
  const { heard, stop } = recordEvents('blockUserInput', 'interface:hide', 'interface:show');
  const running = new BaseWindowAction({ ...screen.options, ...options }).run().catch(() => 'failed');
  await screen.stage.play(1);
  const result = await running;
  expect(heard).toEqual(['blockUserInput true', 'interface:hide', 'blockUserInput false', 'interface:show']);
  expect(screen.backdropManager.isEnabled()).toBe(false);
  // The player hears of a failure only if the network is to blame.
  expect([result, screen.ran]).toEqual(
    'window' in options ? ['failed', []] : [undefined, [ACTIONS.SHOW_CONNECTION_ERROR_WINDOW]],
  );
  stop();
});

test('a busy game still opens the window about a lost connection, and restarts when the player closes it', async () => {
  screen = openWindows();
  globals[PLACING_ITEM] = true;
  const { CALLER_MOVE_NODE_TO_TOP, CALLER_RELOAD_GAME } = ConnectionErrorWindowAction;
  const caller = screen.callerOf([CALLER_MOVE_NODE_TO_TOP, 'lift'], [CALLER_RELOAD_GAME, 'restart']);
  await screen.show(new ConnectionErrorWindowAction({ ...screen.options, caller }));
  expect(screen.optionsOf['lift']).toMatchObject({ disableBackInteraction: true, showHighlight: true });
  await screen.window.emitEventClose();
  await screen.stage.play(1);
  // Lifted when it was shown; put back when it was asked to close, and again when it was hidden.
  expect(screen.ran).toEqual(['lift', 'lift', 'restart', 'lift']);
  expect(screen.optionsOf['lift']).toMatchObject({ disableBackInteraction: false, showHighlight: false });
});

test('touches work again when a connection error is closed while it is still appearing', async () => {
  screen = openWindows();
  const caller = screen.callerOf([ConnectionErrorWindowAction.CALLER_MOVE_NODE_TO_TOP, 'lift']);
  const tap = { event: WindowComponent.EVENT_SHOW, callback: () => void screen.window.emitEventClose() };
  const options = { ...screen.options, caller, disableDefaultCallback: true, callbacks: [tap] };
  await screen.show(new ConnectionErrorWindowAction(options));
  await screen.stage.play(1);
  expect(screen.isOpen).toBe(false);
  expect(screen.optionsOf['lift']).toMatchObject({ disableBackInteraction: false, showHighlight: false });
});

test('if a scene ends while “open somewhere else” appears, the game goes on and the next scene shows it', async () => {
  screen = openWindows({ services: { FaderManager: { isClosed: false } } });
  screen.services['ActionManager'] = screen.actionManager;
  const { CALLER_MOVE_NODE_TO_TOP, CALLER_PAUSE } = ShowManyTabsWindowAction;
  const caller = screen.callerOf([CALLER_MOVE_NODE_TO_TOP, 'lift'], [CALLER_PAUSE, 'pause']);
  screen.plays[ACTIONS.SHOW_MANY_TABS_WINDOW] = (options: object) =>
    new ShowManyTabsWindowAction({ ...screen.options, ...options, caller }).run();
  screen.add(new InitComponent());
  globalEvents.emit(GameEvents.CONFLICT);
  await screen.stage.play(0.1);
  // As when its scene ends.
  screen.window.node.destroy();
  await screen.stage.play(0.5);
  expect(screen.ran).not.toContain('pause');
  await screen.stage.play(2);
  expect([screen.ran.at(-1), screen.window.isShowed]).toEqual(['pause', true]);
});

test('waiting for the player to take a gift ends when all windows are closed', async () => {
  screen = openWindows();
  const taken = vi.fn();
  let isOver = false;
  untilTaken((waiting) => new BaseWindowAction({ ...screen.options, ...waiting }).run(), taken).then(() => {
    isOver = true;
  });
  await screen.stage.play(1);
  expect(isOver).toBe(false);
  void screen.windowsHelper.closeAllWindows();
  await screen.stage.play(1);
  expect([isOver, taken.mock.calls.length]).toEqual([true, 0]);
});

test('closing all windows includes the hidden ones, and doesn’t emit `EVENT_CLOSE`', async () => {
  screen = openWindows();
  const ends: string[] = [];
  const callbacks = [
    { event: WindowComponent.EVENT_CLOSE, callback: () => ends.push('asked') },
    { event: WindowComponent.EVENT_DESTROY, callback: () => ends.push('gone') },
  ];
  for (let count = 0; count < 2; count++)
    await screen.show(new BaseWindowAction({ ...screen.options, callbacks }));
  const closing = screen.windowsHelper.closeAllWindows();
  await screen.stage.play(2);
  await closing;
  expect([ends, screen.windowsHelper.isWindowOpened()]).toEqual([['gone', 'gone'], false]);
});

test('the loader goes, too, when all windows are closed before the loaded one appears', async () => {
  screen = openWindows({ load: async () => {} });
  const { windowManager, windowsHelper, stage, options } = screen;
  const loader = {
    isOn: false,
    setProgress: () => {},
    show: async () => {
      loader.isOn = true;
    },
    hide: async () => {
      loader.isOn = false;
    },
  };
  windowManager.open(await windowManager.create(WINDOW));
  await stage.play(1);
  const backdropLoaderComponentResolver = { resolve: () => loader };
  void new BaseWindowAction({ ...options, backdropLoaderComponentResolver }).run();
  // The first window makes room for the new one.
  await stage.play(0.1);
  expect(loader.isOn).toBe(true);
  void windowsHelper.closeAllWindows();
  await stage.play(1);
  expect(loader.isOn).toBe(false);
});
