import { afterEach, expect, test, vi } from 'vitest';
import { launchers } from './launchers';
import { openStory, type TestStory } from './story.fixture';
import { taskScene } from './taskScene';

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

test('the talk till morning ends with the morning', async () => {
  game = await openStory('surferIsland');
  const light = game.listen('room:checkTime');
  void launchers.launchTalkTillMorningMetaTaskDialog(() => expect(light).toHaveBeenCalled());
  await game.play(5);
  expect(light).toHaveBeenLastCalledWith({ animate: true, forceDayTime: true });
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

const scenes = Object.keys(launchers) as (keyof typeof launchers)[];
const casts = scenes.flatMap((name) => [[name, true] as const, [name, false] as const]);

test.each(casts)('%s ends once, with everybody in the room: %s', async (name, isEverybodyHere) => {
  game = await openStory('artistGarret');
  if (isEverybodyHere) game.invite();
  const block = game.listen('blockUserInput');
  const onEnd = vi.fn();
  if (name === 'launchFinishWorkDialog') void launchers[name]({ onEnd, itemNeutralUpdate: () => {} });
  else void launchers[name](onEnd);
  await game.play(60);
  expect([onEnd.mock.calls.length, game.hud.isShown, block.mock.lastCall]).toEqual([1, true, [false]]);
  expect(game.told.length).toBe(new Set(game.told).size);
});
