import { EventEmitter } from '@quorvane/corebits';
import { globalEvents, make, node } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { service } from '#scripts/common/services';
import { enterGame } from '../game/board.fixture';
import { MergeGameScene } from './MergeGameScene';

let stage: TestStage;
const failed = vi.fn();
beforeEach(() => {
  stage = createStage();
  globalEvents.on('game:error', failed);
});
afterEach(() => {
  stage.destroy();
  globalEvents.off('game:error', failed);
  failed.mockClear();
});

/**
 * Opens the scene up to the point where it waits for its interface. The test decides when that is ready. The
 * scene then fails to open, because it has no panels.
 */
async function openScene() {
  const { player, manager } = await enterGame();
  let finish = (): void => {};
  const init = () =>
    new Promise<void>((resolve) => {
      finish = resolve;
    });
  Object.assign(player.services, {
    EventGameManager: new EventEmitter(),
    MergeScenePresenterManager: { init },
  });
  const scene = make(MergeGameScene);
  stage.canvas.addChild(node({ components: [scene] }));
  await stage.play(0.1);
  return { scene, manager, finish: () => finish() };
}

test('leaving while the scene is still opening leaves no board behind', async () => {
  const { scene, manager, finish } = await openScene();
  const create = vi.spyOn(manager, 'createCurrentGame');
  scene.destroy();
  finish();
  await stage.play(0.1);
  expect([create.mock.calls, failed.mock.calls, globalEvents.hasListener('game:merge:update')]).toEqual([
    [],
    [],
    false,
  ]);
});

test('a scene that fails to open reports one error, and leaves no game behind', async () => {
  const { scene, manager, finish } = await openScene();
  finish();
  await stage.play(0.1);
  expect(failed).toHaveBeenCalledOnce();
  scene.destroy();
  expect(manager.getCurrentGame()).toBeNull();
});

test('the counters are shown once the interface is ready, not before', async () => {
  const shown = vi.fn();
  globalEvents.on('interface:show', shown);
  const { finish } = await openScene();
  // The counters are only for players who have begun the room's tutorial.
  vi.spyOn(service('userStorage'), 'getTutorial').mockReturnValue(1);
  expect(shown).not.toHaveBeenCalled();
  finish();
  await stage.play(0.1);
  expect(shown).toHaveBeenCalledWith({ withoutAnimation: true });
  globalEvents.off('interface:show', shown);
});
