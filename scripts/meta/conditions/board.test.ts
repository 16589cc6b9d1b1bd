import { director, globals } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { openRecord } from '#scripts/legacy/components/saved-data/testRecord';
import {
  ActiveMergeTutorialCondition,
  CompleteMergeTutorialCondition,
  HasMergeItemCondition,
  MergeTasksAllCompletedCondition,
  MergeTasksGroupCompletedCondition,
  TutorialCondition,
} from './board';
import {
  RoomLegacyWindowIsOpen,
  SceneNameCondition,
  SessionSceneOpenedCondition,
  WindowInChainCondition,
} from './scenes';

test('conditions check tutorials of the current board and of others', async () => {
  const { record: userStorage } = await openRecord({ id: 'anna' });
  userStorage.setMergeTutorial({ key: 'storage', isComplete: false });
  userStorage.getMergeData('newYear').completedTutorials.push('sleigh');
  const tutorial = (options: object) =>
    new TutorialCondition({ userStorage, tutorialName: 'storage', ...options }).check();
  expect([
    tutorial({ checkCompleted: false }),
    tutorial({ checkActive: true }),
    tutorial({ checkCompleted: true, checkActive: true }),
  ]).toEqual([true, true, false]);
  expect(() => tutorial({})).toThrow('TutorialCondition: No checks specified for tutorial "storage".');

  const isActive = new ActiveMergeTutorialCondition(userStorage, 'storage');
  expect(isActive.check()).toBe(true);
  userStorage.setMergeTutorial({ key: 'storage', isComplete: true });
  expect(isActive.check()).toBe(false);
  const knows = (mergeGame?: string) =>
    new CompleteMergeTutorialCondition({ userStorage, mergeGame, tutorialId: 'sleigh' }).check();
  expect([knows('newYear'), knows()]).toEqual([true, false]);
});

test('conditions check orders and items of the current board', async () => {
  const { record: userStorage } = await openRecord({ id: 'anna' });
  const options = { userStorage, mergeGameTasksKey: 'main' };
  // True as long as no order of the current group is completed.
  const isGroupNew = new MergeTasksGroupCompletedCondition(options);
  // There are two groups, 0 and 1.
  const isOver = new MergeTasksAllCompletedCondition({ ...options, mergeTasksConfig: [[], []] });
  const answers = [
    undefined,
    { group: 1, completed: [] },
    { group: 1, completed: ['a'] },
    { group: 2, completed: [] },
  ].map((main) => {
    userStorage.setMergeTasks({ collections: main && { main } });
    return [isGroupNew.check(), isOver.check()];
  });
  expect(answers).toEqual([
    [false, false],
    [true, false],
    [false, false],
    [true, true],
  ]);
  const has = (mergeItemType: string) =>
    new HasMergeItemCondition({ userStorage, config, mergeItemType }).check();
  expect([has('chest-1'), has('no-such-item')]).toEqual([false, false]);
  userStorage.addMergeItem({ id: config.merge.items['chest-1'] as number });
  expect(has('chest-1')).toBe(true);
});

test('conditions check scenes and windows', () => {
  const stage = createStage();
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  director.scene!.name = 'merge';
  expect([new SceneNameCondition({ sceneName: 'merge' }).check(), error.mock.calls.length]).toEqual([
    true,
    0,
  ]);
  // A scene without a name of its own is reported.
  director.scene!.name = 'New Node';
  expect([new SceneNameCondition({ sceneName: 'merge' }).check(), error.mock.calls.length]).toEqual([
    false,
    1,
  ]);
  error.mockRestore();
  stage.destroy();

  // The player wasn't on the merge board yet, which doesn't even count as 0 times.
  const sessionStorage = { getParam: () => ({ main: 1 }) as never };
  const wasIn = (sceneName: string) =>
    new SessionSceneOpenedCondition({ sessionStorage, sceneName, countergte: 0 }).check();
  expect([wasIn('main'), wasIn('merge')]).toEqual([true, false]);

  const windows = ['shop', 'journal'];
  const windowsHelper = {
    isWindowInChain: (key: string) => windows.includes(key),
    isWindowInChainAt: (key: string, index: number) => windows[index] === key,
  };
  const isOpen = (key: string, index?: number) =>
    new WindowInChainCondition(windowsHelper, key, index).check();
  expect([isOpen('journal'), isOpen('journal', 0), isOpen('shop', 0)]).toEqual([true, false, true]);

  expect(new RoomLegacyWindowIsOpen().check()).toBe(false);
  globals['windowIsOpen'] = true;
  expect(new RoomLegacyWindowIsOpen().check()).toBe(true);
  delete globals['windowIsOpen'];
});
