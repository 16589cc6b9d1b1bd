import { definePrefab, errorHook, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { PresenterManager, WindowPresenter } from '../../../presenter';
import { WindowComponent, WindowController, WindowFactory, WindowManager } from '../../../ui';
import type { ActionCaller } from '../../ActionCaller';
import { WaitCloseWindowsAction } from './WaitCloseWindowsAction';
import { WindowAction, type WindowActionOptions, WindowCloseType } from './WindowAction';

let stage: TestStage;
let windowManager: WindowManager;
let log: string[];

beforeEach(() => {
  stage = createStage();
  const prefab = definePrefab(() => node({ components: [make(WindowComponent)] }));
  windowManager = new WindowManager({
    windowFactory: new WindowFactory({ shop: { prefab }, gift: { prefab } }),
  });
  stage.canvas.addChild(node({ components: [make(WindowController)] }));
  windowManager.setController(stage.canvas.getComponentInChildren(WindowController)!);
  log = [];
  windowManager.on('close', (window: WindowComponent) => log.push(`close ${window.key}`));
});
afterEach(() => stage.destroy());

/** Each slot takes a moment to run; "broken" fails. */
const caller = {
  async run(slot: string): Promise<void> {
    log.push(slot);
    await new Promise((resolve) => setTimeout(resolve, 5));
    if (slot === 'broken') throw new Error('broken');
    log.push(`${slot} done`);
  },
} as unknown as ActionCaller;

async function show(options: Partial<WindowActionOptions>): Promise<WindowComponent> {
  const running = new WindowAction({ windowManager, window: 'shop', caller, ...options }).run();
  await stage.play(1);
  await running;
  return windowManager.getCurrentWindow()!;
}

/** Lets a slot end, then a closing animation, then a slot that waited for it. */
async function settle(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve, 10));
  await stage.play(1);
  await new Promise((resolve) => setTimeout(resolve, 10));
}

describe('a window action', () => {
  it.each([
    ['after', WindowCloseType.AfterCaller, ['buy', 'buy done', 'close shop']],
    ['before', WindowCloseType.BeforeCaller, ['close shop', 'buy', 'buy done']],
    // The closing animation only runs once the stage plays on. By then the slot has ended.
    ['together with', WindowCloseType.WithCaller, ['buy', 'buy done', 'close shop']],
  ])('closes the window %s the action that an event runs', async (_name, closeType, expected) => {
    const window = await show({
      actions: [{ event: 'bought', caller: 'buy', once: true, closeWindow: true, closeType }],
    });
    window.events.emit('bought');
    window.events.emit('bought');
    await settle();
    expect(log).toEqual(expected);
  });

  it('leaves the window open when an action before the close fails, not when one alongside it fails', async () => {
    const actions = [
      { event: 'a', caller: 'broken', closeWindow: true },
      { event: 'b', caller: 'broken', closeWindow: true, closeType: WindowCloseType.WithCaller },
    ];
    const window = await show({ actions });
    await expect(window.events.emit('a')).rejects.toThrow('broken');
    expect(window.isShowed).toBe(true);
    const second = expect(window.events.emit('b')).rejects.toThrow('broken');
    await settle();
    await second;
    expect(window.isValid).toBe(false);
  });

  it('closes on request unless told otherwise, and always runs the actions of the close event', async () => {
    const open = await show({
      handleEventClose: false,
      actions: [{ event: WindowComponent.EVENT_CLOSE, caller: 'x' }],
    });
    await open.emitEventClose();
    await open.emitEventClose();
    expect([open.isShowed, log]).toEqual([true, ['x', 'x done', 'x', 'x done']]);
    const gift = await show({ window: { key: 'gift' }, caller: null });
    await gift.emitEventClose();
    await settle();
    expect([gift.isValid, windowManager.getCurrentWindow()]).toEqual([false, open]);
  });

  it('ends at once when its window is queued, and the window is shown later', async () => {
    const shop = await show({});
    expect(await show({ window: 'gift', queue: true })).toBe(shop);
    windowManager.closeCurrentWindow();
    await stage.play(1);
    expect(windowManager.getCurrentWindow()).toMatchObject({ key: 'gift', isShowed: true });
  });

  it('runs its presenter, and closes even if the presenter fails', async () => {
    class Presenter extends WindowPresenter {
      override async run(): Promise<void> {
        log.push(`run ${this._window?.isShowed}`);
      }
      override release(): void {
        super.release();
        throw new Error('torn');
      }
    }
    const faults: unknown[] = [];
    const forget = errorHook.on((error) => faults.push(error));
    const window = await show({ windowPresenter: new Presenter() });
    await window.emitEventClose();
    await settle();
    expect([log, faults, window.isValid]).toEqual([['run true', 'close shop'], [new Error('torn')], false]);
    forget();
  });

  it('leaves nothing behind when the window can’t be filled', async () => {
    let made: WindowComponent | null = null;
    class Unlucky extends WindowAction {
      protected override _configureWindow(window: WindowComponent): never {
        made = window;
        throw new Error('no content');
      }
    }
    await expect(new Unlucky({ windowManager, window: 'shop' }).run()).rejects.toThrow('no content');
    expect(made).toMatchObject({ isValid: false });
    expect(windowManager.getWindowCount()).toBe(0);
    await expect(new WindowAction({ windowManager, window: 'nope' }).run()).rejects.toThrow(
      'Not found window path',
    );
  });
});

it('the wait for open windows ends with the last window, or with the scene', async () => {
  const wait = (): Promise<void> => new WaitCloseWindowsAction({ windowManager }).run();
  await wait();
  await show({});
  await show({ window: 'gift' });
  wait().then(() => log.push('over'));
  windowManager.closeCurrentWindow();
  await stage.play(1);
  expect(log).toEqual(['close gift']);
  windowManager.closeCurrentWindow();
  await stage.play(1);
  expect(log).toContain('over');

  await show({});
  const waiting = wait();
  stage.canvas.destroyAllChildren();
  windowManager.removeAllWindows();
  await waiting;
});

it('presenters are called one after the other, each with its own arguments', async () => {
  const presenter = (name: string) => ({
    async init(args: unknown): Promise<void> {
      await Promise.resolve();
      log.push(`${name} ${args}`);
    },
    run: () => log.push(`${name} runs`),
  });
  const presenters = {
    tasks: presenter('tasks'),
    energy: { init: (args: unknown) => log.push(`energy ${args}`) },
  };
  const manager = new PresenterManager({ presenters });
  await manager.init({ tasks: 3 });
  await manager.run();
  manager.release();
  expect(log).toEqual(['tasks 3', 'energy undefined', 'tasks runs']);
  expect([manager.getPresenter('tasks'), manager.getPresenter('toString')]).toEqual([presenters.tasks, null]);
});
