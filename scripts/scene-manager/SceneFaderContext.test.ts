import { errorHook } from '@quorvane/stage';
import { expect, test } from 'vitest';
import { ConcurrentSceneChangeError, SceneFaderContext } from './SceneFaderContext';

test('the end of a scene change calls every listener once, even when one fails', () => {
  const faults: unknown[] = [];
  const unhook = errorHook.on((error) => faults.push(error));
  const context = new SceneFaderContext();
  const heard: string[] = [];
  const callback = () => heard.push(`changing: ${context.sceneIsChanging()}`);
  context.setChangingSceneName('merge');
  context.addChangingCallback(() => {
    throw 'broken';
  });
  context.addChangingCallback(callback);
  context.addChangingCallback(callback);
  context.finishSceneChange();
  context.finishSceneChange();
  unhook();
  expect([faults, heard, context.getChangingSceneName()]).toEqual([['broken'], ['changing: false'], null]);
});

test('the error about a refused scene change names both scenes', () => {
  expect(String(new ConcurrentSceneChangeError('main', 'merge'))).toBe(
    'ConcurrentSceneChangeError: Trying to change scene to "merge" while scene is changing to "main"',
  );
});
