import { WindowComponent } from '@quorvane/playrig';
import { bundles, definePrefab, director, globals, make, node, type Prefab, Widget } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { ResourceIconComponent } from '../../components/ResourceIconComponent';
import type { ArtGalleryEventGame } from '../../modules/events/event-games/ArtGalleryEventGame';
import { fakeEvent, watchActions } from '../actions.fixture';
import type { GivenReward } from '../rewards/AddRewardToStorageAction';
import { CheckArtGalleryEventGameRewardAction as Check } from './CheckArtGalleryEventGameRewardAction';
import type { PlayButtonFlyAnimation } from './PlayButtonFlyAnimation';

let stage: TestStage;
let actions: ReturnType<typeof watchActions>;
let stages: boolean[];
let progress: number;
let isLastPicture: boolean;
let eventGame: ArtGalleryEventGame;

beforeEach(() => {
  stage = createStage();
  actions = watchActions();
  [stages, progress, isLastPicture] = [[false, false, false], 10, false];
  eventGame = fakeEvent<ArtGalleryEventGame>(
    {},
    {
      getComputedValues: () => ({ progress }),
      getRewardsState: () => stages,
      getRewardIndexToConsume: (reached: number) => {
        const next = stages.indexOf(false);
        return next >= 0 && reached >= 10 * (next + 1) ? next : null;
      },
      getReward: () => [1, 2, 3].map((amount) => ({ type: 1, amount })),
      consumeReward: (index: number) => {
        stages[index] = true;
      },
      isLastPainting: () => isLastPicture,
      getCurrentPaintingConfig: () => ({ image: 'rose' }),
    },
  ).event;
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  stage.destroy();
});

const check = (actionManager: object | null = actions.actionManager) => {
  const caller = actions.callerOf(
    [Check.CALLER_GIVE_STAGE_REWARD, 'stage'],
    [Check.CALLER_SHOW_PAINTING_COMPLETE_WINDOW, 'complete'],
    [Check.CALLER_SHOW_FINAL_REWARD_WINDOW, 'final'],
  );
  return new Check({ eventGame, actionManager: actionManager as never, caller }).run();
};

/** The player takes the reward after a while, or the window is refused. */
function playWindow(name: string, isRefused = false): void {
  actions.plays[name] = (options: {
    onPaid(): void;
    cb(): void;
    callbacks: { event: number; callback(): void }[];
  }) => {
    if (isRefused) return;
    options.callbacks.find(({ event }) => event === WindowComponent.EVENT_SHOW)!.callback();
    options.onPaid();
    setTimeout(options.cb, 5);
  };
}

const until = async (isDone: () => boolean): Promise<void> => vi.waitFor(() => expect(isDone()).toBe(true));
const mockIconPrefab = (result: Promise<Prefab>): void =>
  void vi.spyOn(bundles, 'load').mockResolvedValue({ load: () => result } as never);

test('a stage before the last is paid once, and its icons fly to the play button', async () => {
  mockIconPrefab(
    Promise.resolve(definePrefab(() => node({ components: [make(ResourceIconComponent, {})] }))),
  );
  const button = node({ name: 'playButton', active: false, components: [make(Widget, { right: 0 })] });
  stage.canvas.addChild(node({ name: 'InterfaceComponent', width: 200, children: [button] }));
  let wasShown = false;
  actions.plays['stage'] = (options: {
    onPaid(): void;
    customFlyAnimation: typeof PlayButtonFlyAnimation;
  }) => {
    options.onPaid();
    expect(new options.customFlyAnimation({}).getFlyTo()).toBe(button);
    wasShown = button.active && button.x === 100;
  };
  await check();
  await check();
  await until(() => wasShown && !button.active);
  const { reward } = actions.optionsOf['stage'] as unknown as { reward: GivenReward[] };
  expect(reward.map(({ animatedNode }) => [animatedNode?.x, animatedNode?.scale])).toEqual([
    [-150, 2],
    [0, 2],
    [150, 2],
  ]);
  expect([actions.ran, stages]).toEqual([['stage'], [true, false, false]]);
});

test('a stage is paid even if its icons can’t be loaded', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  mockIconPrefab(Promise.reject(new Error('offline')));
  await check();
  // The slot's action has ended without calling `onPaid`.
  await until(() => stages[0]!);
  expect(actions.optionsOf['stage']?.['reward']).toHaveLength(3);
  expect(error).toHaveBeenCalledOnce();
});

test('a picture that the player completes while an earlier stage is being paid is checked again', async () => {
  mockIconPrefab(
    Promise.resolve(definePrefab(() => node({ components: [make(ResourceIconComponent, {})] }))),
  );
  [stages, progress] = [[true, false, false], 20];
  actions.plays['stage'] = async ({ onPaid }: { onPaid(): void }) => {
    onPaid();
    progress = 30;
    // The rewards still fly.
    await check();
  };
  playWindow('complete');
  actions.plays['updateSceneManager'] = () => check();
  await check();
  await until(() => stages[2]);
  expect(actions.ran).toEqual(['stage', 'updateSceneManager', 'complete']);
});

test('the reward for a complete picture stays due until the player takes it', async () => {
  [stages, progress] = [[true, true, false], 30];
  playWindow('complete', true);
  await check();
  expect(stages[2]).toBe(false);
  playWindow('complete');
  // The second check comes while the first waits for the player.
  await Promise.all([check(), check()]);
  expect([stages[2], actions.ran]).toEqual([true, ['complete', 'complete']]);
  expect(actions.optionsOf['complete']).toMatchObject({ paintingImage: 'rose', rewardSource: 'party' });
});

test('after the last picture the player returns to the room for a goodbye and the final reward', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  [stages, progress, isLastPicture] = [[true, true, false], 30, true];
  director.scene!.name = 'art-gallery';
  playWindow('final');
  // The room shows two offers, with a moment between them.
  const greet = busy.switch(GameFlags.UPDATING_ROOM_STATE);
  greet(true);
  globals[GameFlags.WINDOW_IS_OPEN] = true;
  const finished = check();
  await vi.advanceTimersByTimeAsync(1000);
  expect(actions.ran).toEqual([]);
  await vi.advanceTimersByTimeAsync(5000);
  globals[GameFlags.WINDOW_IS_OPEN] = false;
  await vi.advanceTimersByTimeAsync(5000);
  expect(actions.ran).toEqual(['backToLastRoom']);
  // It mustn't begin to show further ones during the goodbye.
  actions.plays['executeDialog'] = () => expect(globals[GameFlags.UPDATING_ROOM_STATE]).toBe(true);
  greet(false);
  await vi.advanceTimersByTimeAsync(5000);
  await finished;
  vi.useRealTimers();
  expect([actions.ran, stages[2]]).toEqual([['backToLastRoom', 'executeDialog', 'final'], true]);
  // Without an action manager there is no return and no goodbye.
  stages = [true, true, false];
  await check(null);
  expect(actions.ran.slice(3)).toEqual(['final']);
});

test('a stage is paid once when its window only says that the reward was taken', async () => {
  [stages, progress] = [[true, true, false], 30];
  actions.plays['complete'] = ({ cb }: { cb(): void }) => cb();
  await check();
  await check();
  expect([stages[2], actions.ran]).toEqual([true, ['complete']]);
});
