import type { EventKey } from '@quorvane/corebits';
import type { WindowComponent, WindowLayoutComponent } from '@quorvane/playrig';
import { bundles, errorHook, globalEvents, make, node, Sprite, SpriteFrame, Texture } from '@quorvane/stage';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import { CompletionLayoutComponent } from '../../../windows/events/CompletionLayoutComponent';
import { IntroLayoutComponent } from '../../../windows/events/IntroLayoutComponent';
import { MakeoverCompletedWindowLayoutComponent } from '../../../windows/events/MakeoverCompletedWindowLayoutComponent';
import {
  type MakeoverStatusContent,
  MakeoverStatusWindowLayoutComponent,
} from '../../../windows/events/MakeoverStatusWindowLayoutComponent';
import { GameBirthdayWindowLayoutComponent } from '../../../windows/game-birthday/GameBirthdayWindowLayoutComponent';
import { RewardWindowLayoutComponent } from '../../../windows/rewards/RewardWindowLayoutComponent';
import { fakeEvent } from '../../actions.fixture';
import { openWindows } from '../windows.fixture';
import { ArtGalleryCompletionWindowAction } from './ArtGalleryCompletionWindowAction';
import { BoostersReceiveWindowAction } from './BoostersReceiveWindowAction';
import { CompletionWindowAction, type CompletionWindowActionOptions } from './CompletionWindowAction';
import { IntroWindowAction } from './IntroWindowAction';
import { ShowGameBirthdayWindowAction } from './ShowGameBirthdayWindowAction';
import { ShowMakeoverStatusWindowAction } from './ShowMakeoverStatusWindowAction';

const { crystal } = resourcesEnum;
const { EVENT_REWARD_CLICK, EVENT_BACK_TO_LAST_ROOM } = CompletionLayoutComponent;
const reward = [{ type: crystal, amount: 5 }];
const rewardManager = { get: ({ reward }) => reward } as Pick<RewardManager, 'get'>;

class Status extends MakeoverStatusWindowLayoutComponent {
  shown: MakeoverStatusContent | null = null;
  override setContent(content: MakeoverStatusContent): void {
    this.shown = content;
  }
}

let screen: ReturnType<typeof openWindows>;
/** Whether touches were blocked (true) or allowed, change by change. */
let blocks: boolean[];
const open = (layout: () => WindowLayoutComponent) => {
  screen = openWindows({ layouts: { content: layout } });
  blocks = [];
  globalEvents.on(GameEvents.BLOCK_USER_INPUT, (on: boolean) => blocks.push(on), screen);
};
afterEach(() => {
  globalEvents.offOwner(screen);
  screen.close();
});

/** Emits all the events at once, and returns the error if one of them fails. */
async function tap(...events: readonly EventKey[]): Promise<unknown> {
  const { window } = screen;
  const fault = Promise.all(events.map((event) => window.events.emit(event))).catch((error) => error);
  await screen.stage.play(2);
  return fault;
}

describe('the completion window', () => {
  beforeEach(() => open(() => make(CompletionLayoutComponent)));

  async function openCompletion(options: Partial<CompletionWindowActionOptions> = {}) {
    const { CALLER_REWARD, CALLER_BACK_TO_LAST_ROOM } = CompletionWindowAction;
    await screen.show(
      new CompletionWindowAction({
        ...screen.options,
        reward,
        rewardManager,
        eventRoomId: 20,
        caller: screen.callerOf([CALLER_REWARD, 'pay'], [CALLER_BACK_TO_LAST_ROOM, 'leave']),
        // Notes how many windows are still open.
        cb: () => screen.ran.push(`cb, ${screen.windowManager.getWindowCount()} open`),
        ...options,
      }),
    );
  }

  test.each([
    ['and closes before it calls `cb`', {}, ['pay', 'cb, 0 open', 'leave']],
    ['and can call `cb` before it closes', { standartBehaviour: true }, ['pay', 'cb, 1 open', 'leave']],
    ['also with `noInputBlock`', { noInputBlock: true }, ['pay', 'cb, 0 open', 'leave']],
  ])('pays once, however often the player taps, %s', async (_, options, ran) => {
    await openCompletion(options);
    await tap(EVENT_REWARD_CLICK, EVENT_REWARD_CLICK, EVENT_REWARD_CLICK);
    expect(screen.ran).toEqual(ran);
    expect(screen.optionsOf['leave']).toEqual({ eventRoomId: 20 });
    expect(blocks.at(-1)).toBe(false);
  });

  test('can show a finished painting in its frame', async () => {
    const spriteFrame = new SpriteFrame(new Texture(3, 2));
    const loading = vi.spyOn(bundles, 'load').mockResolvedValue({ load: async () => spriteFrame } as never);
    const sprite = make(Sprite);
    const { CALLER_REWARD } = CompletionWindowAction;
    const caller = screen.callerOf([CALLER_REWARD, 'pay']);
    const options = { ...screen.options, paintingImage: 'ui/art-gallery/picnic', rewardManager, caller };
    // The window's prefab has the frame; here it is added just before the action fills the window.
    await screen.show(
      new (class extends ArtGalleryCompletionWindowAction {
        protected override _configureWindow(window: WindowComponent): void {
          const image = node({ name: 'image', components: [sprite] });
          window.getLayout('content')!.node.addChild(node({ name: 'painting', children: [image] }));
          super._configureWindow(window);
        }
      })(options),
    );
    expect(sprite.spriteFrame).toBe(spriteFrame);
    loading.mockRestore();
  });

  test('calls `cb` before it closes when the player leaves a lost event', async () => {
    await openCompletion();
    await tap(EVENT_BACK_TO_LAST_ROOM);
    expect(screen.ran).toEqual(['cb, 1 open', 'leave']);
  });

  test.each([
    ['the payment fails', ['pay'], 'No room'],
    ['no action pays it', [], 'No action pays these rewards'],
  ])('closes if %s, and doesn’t mark the reward as paid', async (_, ran, message) => {
    const caller = screen.callerOf(
      ...ran.map((name): [symbol, string] => [CompletionWindowAction.CALLER_REWARD, name]),
    );
    await openCompletion({ caller, onPaid: () => screen.ran.push('marked') });
    screen.plays['pay'] = () => Promise.reject(new Error('No room'));
    expect(await tap(EVENT_REWARD_CLICK)).toMatchObject({ message });
    expect([screen.ran, screen.windowManager.getWindowCount(), blocks.at(-1)]).toEqual([ran, 0, false]);
  });

  test('goes on as usual when the reward is paid and only its animation fails', async () => {
    const faults: unknown[] = [];
    const stop = errorHook.on((error) => faults.push(String(error)));
    await openCompletion({ onPaid: () => screen.ran.push('marked') });
    screen.plays['pay'] = async ({ onPaid }: { onPaid: () => Promise<void> }) => {
      await onPaid();
      throw new Error('The icon is gone');
    };
    await tap(EVENT_REWARD_CLICK);
    expect(screen.ran).toEqual(['pay', 'marked', 'cb, 0 open', 'leave']);
    expect(faults).toEqual(['Error: The icon is gone']);
    stop();
  });
});

test('the intro of an event pays its gift only the first time', async () => {
  open(() => make(IntroLayoutComponent));
  const { event, params } = fakeEvent({ introReward: reward });
  const show = () =>
    screen.show(
      new IntroWindowAction({
        ...screen.options,
        eventName: 'party',
        eventGameManager: { getEventByName: () => event as never },
        caller: screen.callerOf([IntroWindowAction.GIVE_REWARD, 'pay']),
      }),
    );
  screen.plays['pay'] = ({ onPaid }: { onPaid: () => Promise<void> }) => onPaid();
  const amounts: unknown[] = [];
  for (let visit = 0; visit < 2; visit++) {
    await show();
    await tap(IntroLayoutComponent.EVENT_START);
    amounts.push((screen.optionsOf['pay']!['reward'] as unknown[]).length);
  }
  expect([amounts, params]).toEqual([[1, 0], { isIntroRewardReceived: true }]);
  expect(blocks.at(-1)).toBe(false);
});

test.each([
  ['and `callback` is called', () => {}],
  ['even if `callback` fails', () => Promise.reject(new Error('The room has gone'))],
])('the birthday present is paid and its window closes, %s', async (_, callback) => {
  class Letter extends GameBirthdayWindowLayoutComponent {
    override setContent(): void {}
    override processLogic(): void {}
    override getRewardNodes = () => [];
  }
  open(() => make(Letter));
  await screen.show(
    new ShowGameBirthdayWindowAction({
      ...screen.options,
      rewards: reward,
      callback: () => {
        screen.ran.push('callback');
        return callback();
      },
      caller: screen.callerOf([ShowGameBirthdayWindowAction.CALLER_RECEIVE, 'pay']),
    }),
  );
  await tap(GameBirthdayWindowLayoutComponent.EVENT_RECEIVE_CLICK);
  expect([screen.ran, screen.isOpen, blocks.at(-1)]).toEqual([['pay', 'callback'], false, false]);
});

test('boosters are paid once, and then `cb` is called', async () => {
  open(() => make(RewardWindowLayoutComponent, { _rewardsSetNode: node() }));
  await screen.show(
    new BoostersReceiveWindowAction({
      ...screen.options,
      reward,
      cb: () => screen.ran.push('cb'),
      caller: screen.callerOf([BoostersReceiveWindowAction.CALLER_REWARD, 'pay']),
    }),
  );
  const { EVENT_RECEIVE_CLICK } = RewardWindowLayoutComponent;
  await tap(EVENT_RECEIVE_CLICK, EVENT_RECEIVE_CLICK);
  expect(screen.ran).toEqual(['pay', 'cb']);
  // The defaults for options that were left out.
  expect(screen.optionsOf['pay']).toMatchObject({ scaleFactor: 2.6, speedFactor: 0.8, save: false });
});

test.each([
  [[{ completed: true }, { ended: true }, {}], ['completed', 'failed', 'inProgress'], 20, ['pay', 'cb']],
  [[{ ended: true }, {}, {}], ['failed', 'inProgress', 'inProgress'], 0, ['cb']],
])('a makeover pays for the episodes that were completed: %j', async (records, status, amount, ran) => {
  let layout: Status | null = null;
  open(() => {
    layout = make(Status);
    return layout;
  });
  await screen.show(
    new ShowMakeoverStatusWindowAction({
      ...screen.options,
      eventsNames: ['0', '1', '2'],
      rewards: [0, 20, 50, 100],
      cb: () => screen.ran.push('cb'),
      eventStorageAdapter: { load: (name) => records[Number(name)] ?? {} },
      caller: screen.callerOf([ShowMakeoverStatusWindowAction.CALLER_REWARD, 'pay']),
    }),
  );
  expect((layout as Status | null)?.shown).toMatchObject({ status, reward: amount });
  const { EVENT_REWARD_CLICK: TAKE } = MakeoverCompletedWindowLayoutComponent;
  await tap(TAKE, TAKE);
  expect(screen.ran).toEqual(ran);
});
