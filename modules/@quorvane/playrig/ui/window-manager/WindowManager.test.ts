import { definePrefab, errorHook, make, type Node, node, reportError } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LoadTask } from '../../loader';
import { WindowComponent } from './WindowComponent';
import { WindowController } from './WindowController';
import { WindowFactory } from './WindowFactory';
import { WindowManager } from './WindowManager';

const EVENTS = ['createWindows', 'openWindows', 'show', 'shown', 'hide', 'hidden', 'close', 'closeWindows'];

let stage: TestStage;
let manager: WindowManager;
let place: Node;
let emitted: string[];
let faults: unknown[];
let forget: () => void;

beforeEach(() => {
  stage = createStage();
  faults = [];
  forget = errorHook.on((error) => faults.push(error));
  manager = new WindowManager({ windowFactory: new WindowFactory() });
  place = node({ width: 1920, height: 1080, components: [make(WindowController)] });
  stage.canvas.addChild(place);
  manager.setController(place.getComponent(WindowController)!);
  emitted = [];
  for (const event of EVENTS) {
    manager.on(event, (window?: WindowComponent) => emitted.push(window ? `${event} ${window.key}` : event));
  }
});
afterEach(() => {
  forget();
  stage.destroy();
});

function aWindow(key: string, Root = WindowComponent): WindowComponent {
  const window = make(Root);
  node({ width: 400, height: 300, components: [window] });
  window.initialize(key);
  return window;
}

/** Plays for the given time and returns what was logged since the last call. */
async function after(seconds: number): Promise<string[]> {
  await stage.play(seconds);
  return emitted.splice(0);
}

const shown = (key: string): string[] => [`show ${key}`, `shown ${key}`];
const hidden = (key: string): string[] => [`hide ${key}`, `hidden ${key}`];

describe('the stack', () => {
  it('shows one window at a time, in the order of the calls', async () => {
    const [a, b] = [aWindow('a'), aWindow('b')];
    manager.open(a);
    manager.open(b);
    expect(manager.getCurrentWindow()).toBe(b);
    expect(await after(2)).toEqual(['openWindows a', ...shown('a'), ...hidden('a'), ...shown('b')]);
    expect([a.node.active, b.node.active]).toEqual([false, true]);

    manager.close(b);
    expect(await after(2)).toEqual([...hidden('b'), ...shown('a'), 'close b']);
    expect([a.isShowed, b.isValid]).toEqual([true, false]);

    // What had been emitted when the caller learned that the window was gone.
    let closed = '';
    manager.closeCurrentWindow().then(() => {
      closed = emitted.join();
    });
    expect(await after(2)).toEqual([...hidden('a'), 'close a', 'closeWindows']);
    expect(closed).toBe(hidden('a').join());
  });

  it('lets queued windows wait until all in front of them are closed', async () => {
    const [a, b, c, d] = ['a', 'b', 'c', 'd'].map((key) => aWindow(key));
    manager.queue(a);
    manager.queue([b, c]);
    manager.open(d);
    await after(2);
    // Also emits "hide" and "hidden", although this window was never shown.
    manager.close(b);
    expect(await after(2)).toEqual([...hidden('b'), 'close b']);
    manager.close(d);
    manager.close(a);
    expect(await after(3)).toEqual([
      ...hidden('d'),
      ...shown('a'),
      'close d',
      ...hidden('a'),
      ...shown('c'),
      'close a',
    ]);
  });

  it('can close all windows while one makes room for another, and then opens the next', async () => {
    const [a, b, next] = [aWindow('a'), aWindow('b'), aWindow('next')];
    manager.open(a);
    await after(1);
    manager.open(b);
    await after(0.1);
    manager.removeAllWindows();
    manager.close(b);
    manager.close(a);
    expect(await after(1)).not.toContain('show b');
    manager.open(next);
    expect(await after(1)).toEqual(['openWindows next', ...shown('next')]);
  });

  it('closes a window once, however often it is asked to', async () => {
    const a = aWindow('a');
    manager.open(a);
    manager.close(a);
    manager.close(a);
    expect(await after(2)).toEqual([
      'openWindows a',
      ...shown('a'),
      ...hidden('a'),
      'close a',
      'closeWindows',
    ]);
    await manager.close(a);
    expect(await after(0.1)).toEqual([]);
  });

  it('passes touches on the window layer only to the window that is fully shown', async () => {
    const a = aWindow('a');
    let touches = 0;
    a.events.on(WindowComponent.EVENT_TOUCH_END, () => touches++);
    const tap = (): void => stage.tap({ x: 960, y: 540 });
    manager.open(a);
    await stage.play(0.05);
    tap();
    await stage.play(1);
    tap();
    manager.open(aWindow('b'));
    await stage.play(1);
    tap();
    expect(touches).toBe(1);
  });
});

describe('when something fails', () => {
  class Broken extends WindowComponent {
    protected override async _show(): Promise<void> {
      throw new Error('can’t show');
    }
  }
  class Stubborn extends WindowComponent {
    protected override async _hide(): Promise<void> {
      throw new Error('won’t hide');
    }
  }

  it('the first fault of a listener reaches the caller, later ones are reported, and all else goes on', async () => {
    const heard: string[] = [];
    manager.on('show', () => {
      throw new Error('deaf');
    });
    manager.on('show', (window: WindowComponent) => heard.push(window.key!));
    const a = aWindow('a');
    a.events.on(WindowComponent.EVENT_SHOWN, () => Promise.reject(new Error('mute')));
    const opening = expect(manager.open(a)).rejects.toThrow('deaf');
    await stage.play(1);
    await opening;
    expect([a.isShowed, heard, faults]).toEqual([true, ['a'], [new Error('mute')]]);
    manager.open(aWindow('b')).catch(reportError);
    expect(await after(2)).toEqual(['openWindows a', ...shown('a'), ...hidden('a'), ...shown('b')]);
  });

  it('a window that can’t be shown is closed, and the next one is shown', async () => {
    const broken = aWindow('broken', Broken);
    const opening = expect(manager.open([broken, aWindow('b')])).rejects.toThrow('can’t show');
    expect(await after(2)).toEqual([
      'openWindows broken',
      // Both events are emitted even if showing fails.
      ...shown('broken'),
      ...hidden('broken'),
      ...shown('b'),
      'close broken',
    ]);
    await opening;
    expect(manager.getCurrentWindow()?.key).toBe('b');
  });

  it('a window that fails to hide is removed all the same', async () => {
    const stubborn = aWindow('stubborn', Stubborn);
    manager.open(stubborn);
    manager.open(aWindow('b'));
    await after(2);
    expect([stubborn.node.active, faults.length]).toEqual([false, 1]);
    manager.closeCurrentWindow();
    const closing = expect(manager.close(stubborn)).rejects.toThrow('won’t hide');
    expect((await after(3)).slice(-2)).toEqual(['close stubborn', 'closeWindows']);
    await closing;
    expect(stubborn.isValid).toBe(false);
  });

  it('a window whose node is destroyed leaves the stack when it is closed or its turn comes', async () => {
    const [a, b, c] = [aWindow('a'), aWindow('b'), aWindow('c')];
    manager.open([a, b, c]);
    await after(1);
    a.node.destroy();
    b.node.destroy();
    manager.close(a);
    // Both events are emitted even if there is nothing to show.
    expect(await after(2)).toEqual([...shown('b'), 'close a', ...shown('c'), 'close b']);
    c.node.destroy();
    manager.close(c);
    expect(await after(1)).toEqual(['close c', 'closeWindows']);
  });

  it('without a controller, opening a window fails, and none is left open', async () => {
    manager = new WindowManager({ windowFactory: new WindowFactory() });
    const ended = vi.fn();
    manager.on('closeWindows', ended);
    const a = aWindow('a');
    const opening = expect(manager.open(a)).rejects.toThrow('There is no place to show the window "a"');
    await stage.play(0.1);
    await opening;
    expect([ended.mock.calls.length, a.isValid, manager.getWindowCount()]).toEqual([1, false, 0]);
  });
});

describe('a new scene', () => {
  it('forgets the windows of the old scene, and waits for none that never appeared', async () => {
    // Like an animation that the end of its scene has cut off.
    manager.on('show', () => new Promise(() => {}));
    manager.open(aWindow('a'));
    let isOver = false;
    manager.whenClosed().then(() => {
      isOver = true;
    });
    await after(1);
    manager.removeAllWindows();
    await stage.play(0.1);
    expect([manager.getWindowCount(), isOver]).toEqual([0, true]);
  });

  it('opens windows even if a step of the old scene never ends, and hears of none that waited behind it', async () => {
    const [a, late, next] = [aWindow('a'), aWindow('late'), aWindow('next')];
    let endStep = (): void => {};
    const isStuck = new Promise<void>((resolve) => {
      endStep = resolve;
    });
    a.events.once(WindowComponent.EVENT_SHOW, () => isStuck);
    manager.open(a);
    manager.close(a);
    manager.open(late);
    await after(1);
    manager.removeAllWindows();
    const newPlace = node({ components: [make(WindowController)] });
    stage.canvas.addChild(newPlace);
    manager.setController(newPlace.getComponent(WindowController)!);
    manager.open(next);
    expect(await after(1)).toEqual(['openWindows next', ...shown('next')]);
    endStep();
    expect(await after(2)).not.toContain('openWindows late');
  });

  it('is not told that a window appears which has gone with the old scene', async () => {
    const [loading, growing] = [aWindow('loading'), aWindow('growing')];
    const heard: string[] = [];
    for (const { key, events } of [loading, growing]) {
      events.on(WindowComponent.EVENT_SHOW, () => heard.push(`show ${key}`));
      events.on(WindowComponent.EVENT_SHOWN, () => heard.push(`shown ${key}`));
    }
    place.getComponent(WindowController)!.prepare = ({ node }) => node === loading.node && node.destroy();
    manager.open(loading);
    await stage.play(1);
    manager.open(growing);
    await stage.play(0.1);
    growing.node.destroy();
    await stage.play(1);
    expect(heard).toEqual(['show growing']);
  });

  it('does not show the queued windows of the old scene', async () => {
    const late = aWindow('late');
    manager.open(aWindow('a'));
    manager.open(late);
    manager.removeAllWindows();
    expect(await after(2)).not.toContain('show late');
    expect(late.isValid).toBe(false);
  });

  it('still waits for windows that were on screen, until the caller has closed them', async () => {
    const [a, b] = [aWindow('a'), aWindow('b')];
    manager.open(a);
    manager.open(b);
    await after(2);
    let isOver = false;
    manager.whenClosed().then(() => {
      isOver = true;
    });
    manager.removeAllWindows();
    await stage.play(1);
    expect(isOver).toBe(false);
    manager.close(b);
    manager.close(a);
    // The stack is empty at both calls.
    expect((await after(2)).filter((event) => event === 'closeWindows').length).toBe(2);
    expect(isOver).toBe(true);
  });
});

describe('making windows', () => {
  const prefab = definePrefab(() => node({ components: [make(WindowComponent)] }));

  it('lays options over the entry, its parent and the defaults, and fails for unknown or incomplete entries', () => {
    const table = {
      wood: { prefab, width: 800, buttonClose: true, layouts: { header: { title: 'wood', lines: [1, 2] } } },
      shop: { parent: 'wood', width: 900, layouts: { header: { lines: [3] } } },
      lost: { parent: 'nobody' },
      empty: { prefab: definePrefab(() => node()) },
    };
    const factory = new WindowFactory(table, null, { audio: {}, width: 1 });
    expect(factory.getWindowConfig('shop', { height: 5 })).toEqual({
      prefab,
      parent: 'wood',
      audio: {},
      audioEffectsPlayer: null,
      width: 900,
      height: 5,
      buttonClose: true,
      layouts: { header: { title: 'wood', lines: [3] } },
    });
    expect([factory.create('shop').key, factory.create('shop').node.width]).toEqual(['shop', 900]);
    expect(() => factory.create('toString')).toThrow('Not found window path by key: toString');
    expect(() => factory.create('lost')).toThrow('Not found parent window path by key: nobody');
    expect(() => factory.create('empty')).toThrow('Not found WindowComponent in prefab: ');
  });

  it('loads what the window needs, and emits "createWindows" and "preload"', async () => {
    const order: string[] = [];
    class Load extends LoadTask {
      override async load(): Promise<unknown> {
        order.push('loaded');
        return this._processComplete(null, null);
      }
    }
    const windowLoader = {
      getDataToLoad(key: string): LoadTask[] {
        order.push(key);
        return [new Load()];
      },
    };
    manager = new WindowManager({ windowFactory: new WindowFactory({ a: { prefab } }), windowLoader });
    manager.on('createWindows', () => order.push('createWindows'));
    manager.on('preload', () => order.push('preload'));
    const window = await manager.create('a');
    await stage.play(0.1);
    expect([window.key, manager.getWindowCount()]).toEqual(['a', 0]);
    expect(order.toSorted()).toEqual(['a', 'createWindows', 'loaded', 'preload']);
  });
});
