import { EventEmitter, type EventKey } from '@quorvane/corebits';
import { WindowComponent, type WindowManager } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import type { TextKey } from '#assets/locales/TextKey';
import { askScene, untilTaken, untilWindow } from '#scripts/common/waits';
import { UniversalComponentResolver } from '#scripts/getters/sceneGetters';
import { createTestScene, label } from '../../components/helpers/kit.fixture';
import { StatusBarComponent } from '../../components/interface/StatusBarComponent';
import { watchActions } from '../actions.fixture';
import { UpdateStatusBarAction } from '../interface/statusBar';
import { CurrentWindowAction } from './CurrentWindowAction';
import {
  CheckNeedByCurrentPlatformAction,
  CompositeConditionalAction,
  MergeGameConditionalAction,
  RunActions,
  RunByCurrentAppPlatformAction,
} from './deciding';

let actions: ReturnType<typeof watchActions>;
let kit: ReturnType<typeof createTestScene>;
beforeEach(() => {
  actions = watchActions();
  kit = createTestScene();
});
afterEach(() => kit.close());

test('a list of actions stops at the first failure', async () => {
  const { actionManager, plays, ran, optionsOf } = actions;
  plays['openRoom'] = () => Promise.reject(new Error('No such room'));
  const list = [{ key: 'playSound' }, { key: 'openRoom', args: { n: 1 } }, { key: 'exitGame' }] as const;
  await expect(new RunActions({ actionManager, actions: list }).run()).rejects.toThrow('No such room');
  expect([ran, optionsOf['playSound'], optionsOf['openRoom']]).toEqual([
    ['playSound', 'openRoom'],
    {},
    { n: 1 },
  ]);
});

test('a conditional action passes its options to the condition, and runs only if it is met', async () => {
  const run = vi.fn(async () => {});
  const condition = { check: vi.fn(async ({ level }: { level?: number }) => level === 5) };
  const make = (level: number) => new CompositeConditionalAction({ condition, action: { run }, level });
  await make(4).run();
  expect(run).not.toHaveBeenCalled();
  await make(5).run();
  expect(run).toHaveBeenCalledOnce();
});

test('the board, the store and the platform decide which action follows', async () => {
  const { callerOf, ran, optionsOf } = actions;
  const userStorage = { getCurrentMergeGameKey: () => 'newYear' };
  const scrollToGroup = 'rubies';
  const boards = { userStorage, caller: callerOf('main', 'newYear') };
  const withMore = { ...boards, scrollToGroup };
  await new MergeGameConditionalAction(withMore).run();
  expect(optionsOf['newYear']).toEqual({ scrollToGroup });
  const lacking = { userStorage, caller: callerOf('main') };
  await expect(new MergeGameConditionalAction(lacking).run()).rejects.toThrow("No action for 'newYear'");
  await new MergeGameConditionalAction({ ...lacking, strict: false }).run();

  const store = (...slots: string[]) =>
    new RunByCurrentAppPlatformAction({
      currentAppPlatform: 'google-play',
      caller: callerOf(...slots),
    }).run();
  await store('google-play', 'other');
  await store('other');
  await store();

  const need = (...targetPlatforms: string[]) =>
    new CheckNeedByCurrentPlatformAction({
      currentPlatform: 'ios',
      targetPlatforms,
      caller: callerOf('need', 'notNeed'),
    }).run();
  await need('ios');
  await need();
  expect(ran).toEqual(['newYear', 'google-play', 'other', 'need', 'notNeed']);
});

test('an action on a window runs now, or once when the window next opens, if it may wait', async () => {
  const windows = new EventEmitter() as unknown as WindowManager;
  const done: string[] = [];
  const shop = { key: 'shop' } as WindowComponent;
  let current: WindowComponent | null = shop;
  class Scroll extends CurrentWindowAction {
    protected override readonly _windowKey = 'shop';
    protected override async _run(window: WindowComponent): Promise<void> {
      done.push(window.key!);
    }
  }
  const run = (waitForWindow?: boolean) =>
    new Scroll({
      windowManager: windows,
      windowsHelper: { getCurrentWindow: () => current },
      waitForWindow,
    }).run();
  await run();
  expect(done).toHaveLength(1);
  current = null;
  await run(false);
  // These two wait for the shop.
  await run();
  await run();
  for (const key of ['journal', 'shop', 'shop'])
    await (windows as unknown as EventEmitter).emit('show', { key });
  expect(done).toHaveLength(3);
});

test('the status bar is shown with a text, even if it was hidden, and hidden without one', async () => {
  const bar = new StatusBarComponent();
  bar._translator = label();
  const componentResolver = new UniversalComponentResolver({ component: StatusBarComponent });
  const say = (value?: TextKey | null) => new UpdateStatusBarAction({ componentResolver, value }).run();
  await expect(say('statusBarSignIn')).rejects.toThrow("Not found component by name 'StatusBarComponent'");
  kit.add(bar);
  bar.node.active = false;
  await say('statusBarSignIn');
  expect([bar.isVisible, (bar._translator as ReturnType<typeof label>).key]).toEqual([
    true,
    'statusBarSignIn',
  ]);
  await say(null);
  expect(bar.isVisible).toBe(false);
});

describe('waiting for a window', () => {
  interface Options {
    callbacks: readonly { event: EventKey; callback: (window: WindowComponent) => void }[];
    cb: () => void;
  }
  let gift: WindowComponent;
  /** Tells the action that the player has taken the gift. */
  let cb: () => void;
  const taken = vi.fn();
  let isOver: boolean;
  const offer = (isRefused = false): Promise<void> => {
    taken.mockClear();
    isOver = false;
    gift = new WindowComponent();
    const show = async (options: object): Promise<void> => {
      const { callbacks, ...others } = options as Options;
      for (const { event, callback } of callbacks) gift.events.on(event, () => callback(gift));
      cb = others.cb;
      if (!isRefused) await gift.events.emit(WindowComponent.EVENT_SHOW);
    };
    untilTaken(show, taken).then(() => {
      isOver = true;
    });
    return kit.stage.play(0.1);
  };

  test('ends when the player takes the reward, and not when he only asks to close the window', async () => {
    await offer();
    await gift.events.emit(WindowComponent.EVENT_CLOSE);
    await kit.stage.play(0.1);
    expect(isOver).toBe(false);
    cb();
    cb();
    await kit.stage.play(0.1);
    expect([isOver, taken.mock.calls.length]).toEqual([true, 1]);
  });

  test('ends when the reward is taken after a photo, even if the window has gone by then', async () => {
    await offer();
    let photograph = (): void => {};
    gift.events.on('share', async () => {
      await gift.events.emit(WindowComponent.EVENT_DESTROY);
      await new Promise<void>((resolve) => {
        photograph = resolve;
      });
      cb();
    });
    void gift.events.emit('share');
    await kit.stage.play(0.1);
    expect(isOver).toBe(false);
    photograph();
    await kit.stage.play(0.1);
    expect([isOver, taken.mock.calls.length]).toEqual([true, 1]);
  });

  test.each<[string, boolean, () => unknown]>([
    ['was refused', true, () => {}],
    ['has gone', false, () => gift.events.emit(WindowComponent.EVENT_DESTROY)],
    ['has gone with its scene', false, () => kit.stage.scene.destroy()],
  ])('ends without the reward when the window %s', async (_name, isRefused, end) => {
    await offer(isRefused);
    end();
    await kit.stage.play(0.1);
    expect([isOver, taken.mock.calls.length]).toEqual([true, 0]);
  });

  test('fails when the action for it can’t be built', async () => {
    const broken = (): never => {
      throw new Error('Not found action');
    };
    await expect(untilWindow(WindowComponent.EVENT_HIDDEN, broken)).rejects.toThrow('Not found action');
  });
});

test('waiting for an answer ends when the scene is destroyed, or at once if nobody listens', async () => {
  let isOver = false;
  await askScene('nobody listens' as string, (done) => [done]);
  globalEvents.on('question' as string, () => {}, kit);
  askScene('question' as string, (done) => [done]).then(() => {
    isOver = true;
  });
  await kit.stage.play(0.1);
  expect(isOver).toBe(false);
  kit.stage.scene.destroy();
  await kit.stage.play(0.1);
  globalEvents.offOwner(kit);
  expect(isOver).toBe(true);
});
