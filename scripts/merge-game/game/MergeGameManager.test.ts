import { expect, test } from 'vitest';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { createEvent } from '#scripts/meta/modules/events/events.fixture';
import { enterGame } from './board.fixture';

const event = (mergeGameKey: string, mergeGameTasksKey: string, isActive = true): EventGame =>
  Object.assign(createEvent('championship', { mergeGameKey, mergeGameTasksKey }), { isActive });

test.each<[string, string, EventGame[], string]>([
  ['the default ones without an event', 'main', [], 'officeFrontYard'],
  [
    'those of the first event that has some for this board',
    'main',
    [event('main', ''), event('main', 'championship')],
    'championship',
  ],
  ['not those of an event on another board', 'newYear', [event('main', 'championship')], 'officeFrontYard'],
  ['not those of an event that is over', 'main', [event('main', 'championship', false)], 'officeFrontYard'],
])('the orders on the board are %s', async (_name, boardKey, active, tasksKey) => {
  const { manager, events } = await enterGame();
  events.push(...active);
  manager.setCurrentGameKey(boardKey);
  expect(manager.getCurrentGameTasksKey()).toBe(tasksKey);
});

test('each board has its own configuration, and without a board there is none', async () => {
  const { manager } = await enterGame();
  const sizeOf = (key: string) => {
    manager.setCurrentGameKey(key);
    const { rows, cols } = manager.getCurrentGameConfig().state.tiles;
    return [rows, cols, manager.getCurrentFieldCellCount()];
  };
  expect([sizeOf('main'), sizeOf('newYear')]).toEqual([
    [7, 10, 70],
    [6, 9, 54],
  ]);
  const game = manager.createCurrentGame();
  expect(manager.getCurrentGame()).toBeNull();
  manager.setCurrentGame(game);
  expect(manager.getCurrentGame()).toBe(game);
  manager.setCurrentGameKey('');
  expect(() => manager.getCurrentGameConfig()).toThrow('No current game');
  expect(() => manager.getCurrentGameParams()).toThrow('No current game');
  manager.setCurrentGameTasksKey('');
  expect(() => manager.getCurrentGameTasksKey()).toThrow('No current game tasks key');
});
