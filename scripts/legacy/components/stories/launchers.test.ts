import { afterEach, expect, test, vi } from 'vitest';
import { launchers, taskScene } from './launchers';
import { openStory, type TestStory } from './story.fixture';

let game: TestStory;
afterEach(() => game.close());

test('the surfer comes when he is called, the captain goes, and then the task ends', async () => {
  game = await openStory('surferIsland');
  const shown = game.listen('roomCharacters:show');
  const onEnd = vi.fn(() => expect(game.hud.isShown).toBe(true));
  game.emit('interface:hide', {});
  void launchers.launchCallSurferMetaTaskDialog(onEnd);
  await game.play();
  expect(shown.mock.calls.map(([isShown]) => isShown)).toEqual([true, false]);
  expect([game.told, onEnd.mock.calls.length]).toEqual([['dialog_surfer_island_call_surfer'], 1]);
});

test('a task does not suffer from a scene that breaks', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  game = await openStory('surferIsland');
  const block = game.listen('blockUserInput');
  const onEnd = vi.fn();
  await taskScene(() => {
    throw new Error('no surfer');
  })(onEnd);
  expect([onEnd.mock.calls.length, block.mock.lastCall]).toEqual([1, [false]]);
});
