import { globalEvents } from '@quorvane/stage';
import { EmitSystem, MergeSystem, SystemKeys, type World } from '@quorvane/tesselix/engine';
import { boardFrom } from '@quorvane/tesselix/engine/testing';
import { expect, test, vi } from 'vitest';
import { GameEvents } from '#scripts/common/GameEvents';
import { SeparateSystem } from '../boosters/SeparateSystem';
import { openPlayer } from '../player.fixture';
import { UnlockByResourcesSystem } from '../unlock/UnlockByResourcesSystem';
import { ProgressTrackingSystem } from './ProgressTrackingSystem';
import {
  CompleteTasksProgressTrackingHandler,
  CreateProgressTrackingHandler,
  EmitProgressTrackingHandler,
  MergeProgressTrackingHandler,
} from './progressHandlers';

/** Returns what was counted in one pass of the board's rules. Of new items, only cups are counted. */
const count = async (happen: (world: World, cup: object) => void) => {
  const { userStorage } = await openPlayer();
  ProgressTrackingSystem.setProgress({ key: 'createCount', subKey: 'cup', progress: 0 });
  const board = boardFrom('cup', {
    rules: ({ world }) => [
      new ProgressTrackingSystem(world, [
        new EmitProgressTrackingHandler(['emitOnTap', 'emitAuto']),
        new MergeProgressTrackingHandler(),
        new CompleteTasksProgressTrackingHandler(),
        new CreateProgressTrackingHandler(['bubble']),
      ]),
    ],
  });
  const checked = vi.fn();
  globalEvents.once(GameEvents.CHECK_DAILY_TASKS, checked);
  happen(board.world, board.at(0, 0));
  board.run();
  globalEvents.off(GameEvents.CHECK_DAILY_TASKS, checked);
  const { createCount, ...counts } = userStorage.getParam<Record<string, object>>('progressTracking')!;
  return { ...counts, ...createCount, areTasksChecked: checked.mock.calls.length > 0 };
};

test.each<[string, (world: World, cup: object) => void, object]>([
  [
    'what generators give, but not extra items from merges',
    (world) => {
      const triggers = ['emitOnTap', 'emitOnMerge', 'emitAuto'];
      world.pushState(EmitSystem.STATE_EMIT, triggers.map((trigger) => ({ trigger })) as never);
    },
    { emitCount: 2, cup: 0, areTasksChecked: true },
  ],
  [
    'merges and what they make',
    (world, entity) => world.setState(MergeSystem.STATE_MERGE, { entity } as never),
    { mergeCount: 1, cup: 1, areTasksChecked: true },
  ],
  [
    'orders',
    (world) => world.setState(SystemKeys.TaskSystem.STATE_COMPLETE_TASK, {}),
    { tasksCompleteCount: 1, cup: 0, areTasksChecked: true },
  ],
  [
    'both items when one is split in two',
    (world, entity) => world.setState(SeparateSystem.STATE, [{ entity, source: 'SeparateEffect' }] as never),
    { cup: 2, areTasksChecked: true },
  ],
  [
    'one new item when one is duplicated',
    (world, entity) => world.setState(SeparateSystem.STATE, [{ entity, source: 'DuplicateEffect' }] as never),
    { cup: 1, areTasksChecked: true },
  ],
  [
    'an item bought out of its bubble, but not one bought out of its web',
    (world, entity) =>
      world.pushState(UnlockByResourcesSystem.STATE_UNLOCK_BY_RESOURCE, [
        { entity, lockType: 'bubble' },
        { entity, lockType: 'web' },
      ] as never),
    { cup: 1, areTasksChecked: true },
  ],
  [
    'only items that a task asks for',
    (world) => world.setState(SeparateSystem.STATE, [{ entity: { type: 'pot' } }] as never),
    { cup: 0, areTasksChecked: false },
  ],
])('the player’s record counts %s', async (_name, happen, expected) => {
  expect(await count(happen)).toEqual(expected);
});

test('a counter at 0 counts as progress, a missing one does not', async () => {
  await openPlayer();
  const address = { key: 'createCount', subKey: 7 };
  const { getProgress, haveProgress, setProgress } = ProgressTrackingSystem;
  expect([getProgress(address), haveProgress(address)]).toEqual([0, false]);
  setProgress({ ...address, progress: 0 });
  expect([getProgress(address), haveProgress(address)]).toEqual([0, true]);
  expect(haveProgress({ key: 'createCount', subKey: 8 })).toBe(false);
});
