import { EventObject } from '@quorvane/corebits';
import {
  BackdropController,
  BackdropManager,
  IconComponent,
  WindowComponent,
  WindowController,
  WindowFactory,
  WindowManager,
} from '@quorvane/playrig';
import {
  BlockInput,
  BlurBehind,
  BUTTON_PRESSED,
  Button,
  errorHook,
  globalEvents,
  globals,
  make,
  type Node,
  node,
  noteArrival,
  view,
} from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { baseResourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/baseResourceInterfaceMetaComponent';
import { takesTaps } from '#scripts/legacy/components/interface/isGameBusy';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { MetaFullscreenWindowComponent } from './MetaFullscreenWindowComponent';
import { TopNodeLayoutController } from './TopNodeLayoutController';
import { TopNodeLayoutManager } from './TopNodeLayoutManager';
import { WindowsActionsTracker } from './WindowsActionsTracker';
import { WindowsSceneComponent } from './WindowsSceneComponent';

let kit: ReturnType<typeof createTestScene>;
let reports: string[];
const windows = new WindowManager({ windowFactory: new WindowFactory() });
const helper = {
  isLocked: false,
  isWindowWithTransparentBackdrop: (key: string) => key === 'photo',
  isInterfaceShowingLocked: () => helper.isLocked,
  unlockInterfaceShowing: () => {
    helper.isLocked = false;
  },
};
const actions = Object.assign(new EventObject(), { run: vi.fn(async () => {}) });
/** Stands in for the loader, which shows a cat. */
const cat = {
  isOn: false,
  seen: 0,
  setProgress: () => {},
  show: async () => {
    cat.isOn = true;
    cat.seen++;
  },
  hide: async () => {
    cat.isOn = false;
  },
};
const devConsole = { component: { hide: vi.fn() } };
let tracker: WindowsActionsTracker;
let layer: BackdropController;

beforeEach(() => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  reports = [];
  actions.run.mockClear();
  tracker = new WindowsActionsTracker({ windowManager: windows, actionManager: actions });
  kit = createTestScene({
    sdks: {
      analytics: {
        event: (_: string, data: { type: string; windowType: string }) =>
          reports.push(`${data.type} ${data.windowType}`),
      },
    },
    BackdropManager: new BackdropManager(),
    TopLayoutBackdropManager: new BackdropManager(),
    TopNodeLayoutManager: new TopNodeLayoutManager(),
    WindowManager: windows,
    WindowsHelper: helper,
    ActionManager: actions,
    DevConsoleState: devConsole,
    BackdropLoaderComponentResolver: { resolve: () => cat },
    InterstitialAdControllerCloseWindowsCondition: {
      getTargetWindow: () => tracker.getWindowsWhichActionWasExecuted('pay')[0] ?? null,
    },
  });
  for (const event of ['interface:hide', 'interface:show']) {
    globalEvents.on(event, () => reports.push(event), reports);
  }
  aScene();
  tracker.init();
});
afterEach(() => {
  globalEvents.offOwner(reports);
  windows.removeAll();
  actions.events.removeAll();
  vi.restoreAllMocks();
  kit.close();
});

function aScene(): void {
  layer = make(BackdropController);
  const host = make(WindowController);
  kit.add(layer);
  kit.add(host);
  kit.add(
    make(WindowsSceneComponent, {
      _backdropController: layer,
      _windowController: host,
      _windowsGroup: 'windowsCamera',
    }),
  );
}

function aWindow(key: string): WindowComponent {
  const window = make(WindowComponent);
  node({ width: 10, height: 10, components: [window] });
  window.initialize(key);
  return window;
}

/**
 * Returns the events for the interface, and what the analytics got, during the act and 1.5 seconds after it.
 */
async function reportsOf(act: () => unknown): Promise<string[]> {
  act();
  await kit.stage.play(1.5);
  return reports.splice(0);
}
const isDim = (): boolean => layer.node.active && layer.node.opacity > 0;

describe('a scene with windows', () => {
  it('is dimmed, hides its interface once and brings it back after the last window', async () => {
    const [a, b] = [aWindow('a'), aWindow('b')];
    expect(await reportsOf(() => windows.open(a))).toEqual(['interface:hide', 'open a']);
    expect([isDim(), globals['windowIsOpen'], a.node.group]).toEqual([true, true, 'windowsCamera']);
    expect(devConsole.component.hide).toHaveBeenCalled();
    expect(await reportsOf(() => windows.open(b))).toEqual(['close a', 'open b']);
    expect(await reportsOf(() => windows.close(b))).toEqual(['close b', 'open a']);
    expect(await reportsOf(() => windows.close(a))).toEqual(['close a', 'interface:show']);
    expect([isDim(), globals['windowIsOpen']]).toEqual([false, false]);
  });

  it('takes no taps for a window that is closing, and takes them again for the one behind it', async () => {
    const [a, b] = [aWindow('a'), aWindow('b')];
    await reportsOf(() => windows.open(a));
    await reportsOf(() => windows.open(b));
    windows.close(b);
    await kit.stage.play(0.1);
    expect([b.isValid, layer.hasInput(b)]).toEqual([true, false]);
    await kit.stage.play(1.5);
    expect([b.isValid, layer.hasInput(a)]).toEqual([false, true]);
  });

  it('shows a window once its pictures have loaded, and the cat of the loader until then', async () => {
    const [plain, painted] = [aWindow('plain'), aWindow('painted')];
    await reportsOf(() => windows.open(plain));
    expect([plain.node.opacity, cat.seen]).toEqual([255, 0]);

    let arrive = (): void => {};
    noteArrival(
      new Promise<void>((resolve) => {
        arrive = resolve;
      }),
    );
    await reportsOf(() => windows.open(painted));
    // Too faint to be seen, but drawn: otherwise, its pictures would never be requested.
    expect([painted.isShowed, painted.node.opacity < 5, cat.isOn]).toEqual([false, true, true]);
    arrive();
    await kit.stage.play(1);
    expect([painted.isShowed, painted.node.opacity, cat.isOn]).toEqual([true, 255, false]);
  });

  it('plays a sound when a window first opens and when it closes for good', async () => {
    const sounds: string[] = [];
    globalEvents.on('playSound', (name: string) => sounds.push(name), reports);
    const [a, b] = [aWindow('a'), aWindow('b')];
    const steps = [
      () => windows.open(a),
      () => windows.open(b),
      () => windows.close(b),
      () => windows.close(a),
    ];
    const heard: string[][] = [];
    for (const step of steps) {
      await reportsOf(step);
      heard.push(sounds.splice(0));
    }
    expect(heard).toEqual([['windowAppear'], ['windowAppear'], ['windowClose'], ['windowClose']]);
  });

  it('is not dimmed behind a window with a transparent backdrop', async () => {
    const [a, photo] = [aWindow('a'), aWindow('photo')];
    await reportsOf(() => windows.open(a));
    await reportsOf(() => windows.open(photo));
    expect(isDim()).toBe(false);
    await reportsOf(() => windows.close(photo));
    expect(isDim()).toBe(true);
    await reportsOf(() => windows.close(a));
    await reportsOf(() => windows.open(aWindow('photo')));
    // Even while it is transparent, the backdrop blocks touches to the scene.
    expect([isDim(), layer.node.active]).toEqual([false, true]);
  });

  it('is blurred behind a window, except for a room behind the shade "dusk"', async () => {
    const picture = make(IconComponent);
    const blur = make(BlurBehind);
    layer.node.attach(picture);
    layer.node.attach(blur);
    const seen: string[] = [];
    for (const [scene, _shade] of [
      ['main', 'dusk'],
      ['main', 'shade'],
      // Outside rooms, the usual shade replaces "dusk".
      ['merge', 'dusk'],
    ] as const) {
      kit.stage.scene.name = scene;
      const window = make(MetaFullscreenWindowComponent, { _shade });
      node({ components: [window] });
      window.initialize('party');
      await reportsOf(() => windows.open(window));
      seen.push(`${blur.enabled ? 'soft' : 'sharp'} ${picture.icon}`);
      await reportsOf(() => windows.close(window));
    }
    expect(seen).toEqual(['sharp dusk', 'soft shade', 'soft shade']);
  });

  it('keeps its interface hidden once if showing it is locked', async () => {
    const a = aWindow('a');
    await reportsOf(() => windows.open(a));
    helper.isLocked = true;
    expect(await reportsOf(() => windows.close(a))).toEqual(['close a']);
    expect(helper.isLocked).toBe(false);
  });

  it('ignores taps for a moment after the last window has closed', async () => {
    const a = aWindow('a');
    await reportsOf(() => windows.open(a));
    const taps: boolean[] = [];
    globalEvents.on('interface:show', () => taps.push(takesTaps()), reports);
    await reportsOf(() => windows.close(a));
    expect([...taps, takesTaps()]).toEqual([false, true]);
  });

  it('lets counters ignore taps a little longer if the window has closed by itself', async () => {
    const counter = make(baseResourceInterfaceMetaComponent);
    kit.add(counter);
    const press = () => globalEvents.emit(BUTTON_PRESSED, new Button());
    const answers: boolean[][] = [];
    for (const act of [() => {}, (a: WindowComponent) => a.emitEventClose(), press]) {
      const a = aWindow('a');
      await reportsOf(() => windows.open(a));
      await act(a);
      windows.close(a);
      const moments: boolean[] = [];
      for (const seconds of [0.8, 0.5]) {
        await kit.stage.play(seconds);
        moments.push(counter.canClick());
      }
      answers.push(moments);
    }
    // By itself, by its red cross, and by a button that does something else, too.
    expect(answers).toEqual([
      [false, true],
      [true, true],
      [true, true],
    ]);
  });

  it('asks for an ad, naming the window where the player paid, and ends its dimming even if that fails', async () => {
    const [a, b] = [aWindow('a'), aWindow('b')];
    await reportsOf(() => windows.open([b, a]));
    await actions.events.emit('afterAction', 'pay');
    await reportsOf(() => windows.close(b));
    await actions.events.emit('afterAction', 'look');
    const faults = vi.fn();
    const forget = errorHook.on(faults);
    actions.run.mockRejectedValueOnce(new Error('no ads'));
    await reportsOf(() => windows.close(a));
    await actions.events.emit('afterAction', 'look');
    forget();
    expect([isDim(), faults.mock.calls.length]).toEqual([false, 1]);
    expect(actions.run.mock.calls).toEqual([
      ['showInterstitialAd', { placement: { main: 'closeWindows', addition: 'b' } }],
    ]);
    expect(tracker.serialize().actionsPerWindowStats).toEqual([
      { window: 'b', actions: ['pay'] },
      { window: 'a', actions: ['look'] },
    ]);
    await reportsOf(() => windows.open(aWindow('c')));
    expect(tracker.getWindowsWhichActionWasExecuted('pay')).toEqual([]);
  });

  it('removes the windows of the scene before, which gets no more events', async () => {
    await reportsOf(() => windows.open(aWindow('a')));
    for (const old of [...kit.stage.canvas.children]) old.destroy();
    aScene();
    expect(windows.getWindowCount()).toBe(0);
    expect(await reportsOf(() => windows.open(aWindow('b')))).toEqual(['interface:hide', 'open b']);
  });
});

describe('the top layer', () => {
  it('takes in a node, dims what lies below each time, and is gone with its scene', async () => {
    const [root, hand] = [node(), node({ width: 10, height: 10 })];
    const blocker = make(BlockInput);
    const dimmer = make(BackdropController);
    const top = make(TopNodeLayoutController, {
      _childRoot: root,
      _blockInputEvents: blocker,
      _backdropController: dimmer,
    });
    kit.add(dimmer);
    kit.add(top, blocker, root);
    const manager = kit.services['TopNodeLayoutManager'] as TopNodeLayoutManager;
    expect([manager.controller, blocker.enabled]).toEqual([top, false]);
    const keys = vi.fn();
    globalEvents.on('hotKeys:setDisabled', keys);
    // As by a scene that is being left.
    hand.pauseInput();
    for (let time = 0; time < 2; time++) {
      top.updateNodeParent(hand);
      top.enableBlockInputEvents(time === 0);
      await top.enableBackdrop(hand, true);
      expect([hand.parent, hand.group, dimmer.node.opacity > 0]).toEqual([root, 'highlight', true]);
      await top.enableBackdrop(hand, false);
      expect([hand.group, dimmer.node.active]).toEqual([null, false]);
    }
    expect([blocker.enabled, hand.inputPaused, keys.mock.calls]).toEqual([false, false, [[true], [false]]]);
    top.node.destroy();
    expect(manager.controller).toBeNull();
  });
});

describe('a full-screen window of the game', () => {
  it('places its close button, and opens and closes with the animations of the game', async () => {
    const [close, beside]: Node[] = [node(), node()];
    const window = make(MetaFullscreenWindowComponent, {
      _buttonClose: close,
      _backdropCloseButton: beside,
    });
    kit.add(window, close, beside);
    window.initialize('a', { closeButtonPosition: { x: 5, y: 6 } });
    expect([close.position, beside.active, window.node.size]).toEqual([
      { x: 5, y: 6 },
      false,
      view.visibleSize,
    ]);
    const end = window.show();
    expect([window.node.opacity, window.node.scale]).toEqual([0, 1.1]);
    await kit.stage.play(0.5);
    await end;
    expect([window.node.opacity, window.node.scale]).toEqual([255, 1]);
    const gone = window.hide();
    await kit.stage.play(0.1);
    expect([window.node.active, window.node.opacity < 255, window.node.scale < 1]).toEqual([
      true,
      true,
      true,
    ]);
    await kit.stage.play(0.1);
    await gone;
    expect(window.node.active).toBe(false);
    window._showNoAnimation = true;
    await window.show();
    expect([window.node.active, window.node.scale]).toEqual([true, 1]);
  });
});
