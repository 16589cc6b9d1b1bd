import { CallbackDevConsoleCommand, type DevConsoleComponent } from '@quorvane/playrig/devconsole';
import { storage } from '@quorvane/stage';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { openPlayer } from '#scripts/merge-game/player.fixture';
import { MockMetaCondition } from '#scripts/meta/conditions/CompositeCondition';
import { EventGame } from '#scripts/meta/modules/events/EventGame';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { EventGameStorageAdapter } from '#scripts/meta/modules/events/EventState';
import { readDice } from './commands/board-game/BoardGameMoveDevConsoleAction';
import { CollectionGameDevConsoleUtils } from './commands/collection/parseCardIds';
import { EndEventDevConsoleCommand, ResetEventDevConsoleCommand } from './commands/events';
import { EventGameGetterDevConsoleCommand, InputDevConsoleCommand } from './commands/InputDevConsoleCommand';
import { InputAddMergeItemDevConsoleCommand } from './commands/mergeItems';
import {
  InputAddUserStorageParamDevConsoleCommand,
  InputGiveResourceDevConsoleCommand,
  InputSetLevelDevConsoleCommand,
} from './commands/resources';
import { LoadProgressDevConsoleCommand } from './commands/saves';
import { sizeText } from './diagnosticMenus';
import { saveMenu } from './playerMenus';

let player: Awaited<ReturnType<typeof openPlayer>>;
beforeEach(async () => {
  player = await openPlayer({
    id: 'anna',
    _updateCount: 4,
    auth: [{ type: 'device', status: 1, id: 'phone' }],
  });
});
afterEach(() => {
  vi.restoreAllMocks();
});

/** Runs a command as if the tester had typed the text into the panel. */
function type(command: InputDevConsoleCommand, text: string): Promise<void> {
  const panel: Pick<DevConsoleComponent, 'showEditbox'> = { showEditbox: async () => text };
  command.setDevConsoleComponent(panel as DevConsoleComponent);
  return command.execute();
}

test.each([
  ['12 pieces', 12],
  ['0x10', 16],
  ['-5', 0],
  ['5000000', 1_000_000],
])('the input "%s", limited to 0 to a million, gives the player %i crystals', async (text, amount) => {
  const { userStorage } = player;
  await type(new InputGiveResourceDevConsoleCommand({ userStorage, resource: 'crystal' }), text);
  expect(userStorage.getResource(resourcesEnum.crystal)).toBe(amount);
});

test('a new command can read numbers, and run others around it', async () => {
  const log: unknown[] = [];
  class Dig extends InputDevConsoleCommand {
    protected override _onInput(text: string): void {
      log.push(this._parseInt(text, 1, 5));
    }
    protected override _parseInt(text: string, min: number, max: number): number {
      return 10 * super._parseInt(text, min, max);
    }
  }
  const note = (word: string) => new CallbackDevConsoleCommand({ callback: () => log.push(word) });
  await type(new Dig({ before: note('before'), after: note('after') }), '9 holes');
  expect(log).toEqual(['before', 50, 'after']);
});

test('an input that is not a number is refused and changes nothing', async () => {
  const { userStorage } = player;
  const give = new InputGiveResourceDevConsoleCommand({ userStorage, resource: 'crystal' });
  // "No number recognised".
  await expect(type(give, 'many')).rejects.toThrow('Не удалось распознать число');
  expect(userStorage.getResources()).toEqual({});
});

test('a level can’t be set above the last one, and the rewards of all levels up to it count as paid', async () => {
  const { userStorage } = player;
  const last = Math.max(...Object.keys(config.general.experienceLevels).map(Number));
  const set = new InputSetLevelDevConsoleCommand({ config, userStorage, resource: 'experienceLevel' });
  await type(set, '999999');
  expect(userStorage.getResource(resourcesEnum.experienceLevel)).toBe(last);
  const paid = userStorage.getParam<object>('levelUpRewardReceived')!;
  expect(Object.keys(paid).map(Number)).toEqual(Array.from({ length: last }, (_, index) => index + 1));
});

test('a number is added within a parameter, which must exist', async () => {
  const { userStorage } = player;
  const add = new InputAddUserStorageParamDevConsoleCommand({ userStorage, param: 'p', paramPath: 'a.b' });
  await expect(type(add, '2')).rejects.toThrow('No param: p');
  userStorage.setParam('p', { a: { c: 1 } });
  await type(add, '2');
  await type(add, '3');
  expect(userStorage.getParam('p')).toEqual({ a: { b: 5, c: 1 } });
});

test('every item whose whole name matches the pattern is added the given number of times', async () => {
  const { userStorage } = player;
  const add = new InputAddMergeItemDevConsoleCommand({ userStorage });
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  await type(add, 'design-(tool|food)-[12] * 2');
  const names = userStorage.getStorageMergeItems().map(({ id }) => config.merge.items[id]);
  expect(names).toHaveLength(8);
  expect(new Set(names)).toEqual(
    new Set(['design-tool-1', 'design-tool-2', 'design-food-1', 'design-food-2']),
  );
  // No item is called just "design", which is logged three times.
  await type(add, 'design * 3');
  await type(add, 'design-tool-1 * 0');
  expect([userStorage.getStorageMergeItems().length, warn.mock.calls.length]).toEqual([8, 3]);
});

function openEvent(mayBegin = false) {
  const { userStorage, services } = player;
  const endCondition = new MockMetaCondition(false);
  const event = new EventGame({
    eventName: 'fair',
    enabled: true,
    endCondition,
    startCondition: new MockMetaCondition(mayBegin),
    storageAdapter: new EventGameStorageAdapter({ userStorage }),
    actionManager: { run: async () => {} },
  });
  const eventGameManager = new EventGameManager({ events: [event] });
  // No console is open, so the commands have none to close.
  services['DevConsoleState'] = { component: null };
  return { event, eventGameManager, endCondition };
}

test('an event ends once, however often the command runs, and keeps its own end condition', async () => {
  const { userStorage } = player;
  userStorage.setEventGameData('fair', { active: true });
  const { event, eventGameManager, endCondition } = openEvent();
  await eventGameManager.init();
  // The player leaves the event's last window open.
  vi.spyOn(event, 'onEnded').mockReturnValue(new Promise(() => {}));
  const end = new EndEventDevConsoleCommand({ eventGameManager, eventName: 'fair' });
  await end.execute();
  await end.execute();
  await vi.waitFor(() => expect(event.isActive).toBe(false));
  await vi.waitFor(() => expect(event.endCondition).toBe(endCondition));
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  await end.execute();
  expect(warn).toHaveBeenCalledWith('fair is not active');
});

test('an event that begins again as soon as a tester has ended it goes on', async () => {
  player.userStorage.setEventGameData('fair', { active: true, eventStartCount: 1 });
  const { event, eventGameManager, endCondition } = openEvent(true);
  await eventGameManager.init();
  await new EndEventDevConsoleCommand({ eventGameManager, eventName: 'fair' }).execute();
  await vi.waitFor(() => expect([event.isActive, event.eventStartCount]).toEqual([true, 2]));
  expect(event.endCondition).toBe(endCondition);
});

test('resetting an event clears all but the number of its runs, and the scene is checked again', async () => {
  const { userStorage, actions } = player;
  const startedAt = new Date().toISOString();
  userStorage.setEventGameData('fair', { active: true, startedAt, eventStartCount: 2, params: { score: 3 } });
  const { event, eventGameManager } = openEvent();
  await eventGameManager.init();
  await new ResetEventDevConsoleCommand({ eventGameGetter: { get: () => [event] } }).execute();
  expect(userStorage.getEventGameData('fair')).toEqual({
    active: false,
    completed: false,
    ended: false,
    eventStartCount: 2,
    params: {},
  });
  expect(actions.run).toHaveBeenCalledWith('updateSceneManager', undefined);
});

test('a command for an event uses the event that exists when the command is made', () => {
  const { event } = openEvent();
  class Name extends EventGameGetterDevConsoleCommand {
    name = this._eventGame.eventName;
  }
  expect(new Name({ eventGameGetter: { get: () => [event] } }).name).toBe('fair');
  expect(() => new Name({ eventGameGetter: { get: () => [] } })).toThrow('No event game');
});

test('the menu stores the clock offset that was typed', async () => {
  const { clock } = saveMenu() as Record<string, { command: InputDevConsoleCommand }>;
  await type(clock!.command, ' -300 ');
  expect(storage.get('__date_offset')).toBe('-300');
  await expect(type(clock!.command, 'soon')).rejects.toThrow();
  expect(storage.get('__date_offset')).toBe('-300');
});

test('a loaded game is saved under the current player, and invalid data is refused', async () => {
  const { userStorage } = player;
  const load = new LoadProgressDevConsoleCommand({ userStorage });
  for (const wrong of [[], { params: {} }, { params: {}, resources: [], rooms: {} }, null])
    await expect(load._loadProgress(wrong)).rejects.toThrow('not a saved game');
  const stored = { id: 'ben', auth: [], _updateCount: 90, params: { a: 1 }, resources: { 1: 7 }, rooms: {} };
  userStorage.setParam('b', 2);
  await load._loadProgress(stored);
  expect(player.saved.at(-1)).toMatchObject({
    ...stored,
    id: 'anna',
    auth: [{ id: 'phone' }],
    _updateCount: 5,
  });
  expect(userStorage.hasParam('b')).toBe(false);
});

test.each([
  ['8', { center: 6, left: 2 }],
  ['15', { center: 6, left: 9 }],
  ['4', { center: 4 }],
  ['left:2, right:3', { left: 2, right: 3 }],
])('the text "%s" is read as dice: of a single number, the left die shows what is above 6', (text, shown) => {
  expect(Object.fromEntries(readDice(text).map(({ type, value }) => [type, value]))).toEqual(shown);
});

test.each(['-1', '2.5', 'left', 'nose:3', 'Infinity'])('the text "%s" is refused as dice', (text) => {
  expect(() => readDice(text)).toThrow('Expected a die');
});

test.each([
  ['12 * 2 | 7', ['12', '12', '7']],
  ['3*2.5|4*0|5*x', ['3', '3', '3']],
  // An id that no card has, so that the command fails.
  ['', ['']],
])('"%s" is read as cards: copies are rounded up, and invalid ones left out', (text, ids) => {
  expect(CollectionGameDevConsoleUtils.parseCardIds(text)).toEqual(ids);
});

test.each([
  [0, '0 B'],
  [1536, '1.5 kB'],
  [51_200, '50 kB'],
  [2_097_152, '2 MB'],
])('a length of %i letters is shown as %s', (letters, text) => {
  expect(sizeText(letters)).toBe(text);
});
