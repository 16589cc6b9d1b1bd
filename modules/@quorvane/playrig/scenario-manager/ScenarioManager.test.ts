import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Action } from '../action-manager';
import { ScenarioBuilder } from './ScenarioBuilder';
import { ScenarioManager } from './ScenarioManager';
import { ScenarioProducer } from './ScenarioProducer';
import type { ScenarioDescription, ScenarioStep } from './ScenarioStep';

let log: string[];
let ends: Map<string, () => void>;

/** Logs when steps begin and end. A step with `waits` ends when the test calls its function in `ends`. */
class Teller extends ScenarioProducer {
  override produce({ name, waits, fails }: ScenarioStep): Action {
    return new ScenarioBuilder()
      .addAction(() => {
        log.push(`${name}`);
        if (fails) throw new Error(`${name}`);
        return waits && new Promise<void>((resolve) => ends.set(`${name}`, resolve));
      })
      .addAction(() => log.push(`${name} ends`))
      .build();
  }
  override undoAll(): void {
    log.push('undone');
  }
}

const step = (name: string, more: object = {}): ScenarioStep => ({ type: 'tell', name, ...more });
const create = (description: unknown, context?: unknown, options = {}) =>
  new ScenarioManager({ producers: { tell: new Teller() }, ...options }).createScenario(description, context);
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  log = [];
  ends = new Map();
});
afterEach(() => vi.restoreAllMocks());

test('groups play one after another, their steps at the same time', async () => {
  const played = create([[step('a', { waits: true }), step('b')], [], [step('c')]]).run();
  await settle();
  expect(log).toEqual(['a', 'b', 'b ends']);
  ends.get('a')!();
  await played;
  expect(log.slice(3)).toEqual(['a ends', 'c', 'c ends']);
  await create([]).run();
});

test('a step that fails ends the scenario, not the other steps of its group', async () => {
  const played = create([
    [step('a', { waits: true }), step('b', { fails: true }), step('c')],
    [step('d')],
  ]).run();
  await expect(played).rejects.toThrow('b');
  ends.get('a')!();
  await settle();
  expect(log).toEqual(['a', 'b', 'c', 'c ends', 'undone', 'a ends']);
});

test('an action that throws at once doesn’t keep its neighbours from starting', async () => {
  class Thrower extends Action {
    override run(): never {
      throw new Error('at once');
    }
  }
  const neighbour = new ScenarioBuilder().addAction(() => log.push('neighbour')).build();
  const group = new ScenarioBuilder().addGroup([new Thrower(), neighbour]).build();
  await expect(group.run()).rejects.toThrow('at once');
  await settle();
  expect(log).toEqual(['neighbour']);
});

test.each([
  [{}, 'Scenario config must be an array: object'],
  [null, 'Scenario config must be an array: object'],
  ['backdrop', 'Scenario config must be an array: string'],
  [[step('a')], 'Scenario group must be an array: object'],
  // Every object has a `constructor`, even the table of producers.
  [[[step('a')], [{ type: 'constructor' }]], 'Not found ScenarioProducer: constructor'],
])('%j is refused, and the changes of earlier tutorials are undone', async (description, message) => {
  expect(() => create(description)).toThrow(message);
  await settle();
  expect(log).toEqual(['undone']);
});

test('a preparer replaces the step, and sees the context; an unknown one changes nothing', async () => {
  const prepare = vi.fn((_step: ScenarioStep, context: unknown) => step(`prepared for ${context}`));
  const description = [[step('a', { prepare: { type: 'swap' } }), step('b', { prepare: { type: 'none' } })]];
  await create(description, 'Rosa', { preparers: { swap: { prepare } } }).run();
  expect(log).toEqual(['prepared for Rosa', 'b', 'prepared for Rosa ends', 'b ends']);
});

test('scenarios from the library are inserted by name', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const greet: ScenarioDescription = [[step('hello')], [step('tea?')]];
  const loop: ScenarioDescription = [[{ type: 'chat', scenario: 'loop' }]];
  const options = { scenarios: { chat: { greet, loop } } };
  const chat = (scenario?: string) => [[{ type: 'chat', scenario }], [step('bye')]];

  await create(chat('greet'), null, options).run();
  expect(log).toEqual(['hello', 'hello ends', 'tea?', 'tea? ends', 'bye', 'bye ends']);
  // Without a name, or with an unknown one, only the "bye" after it is played.
  await create(chat('sing'), null, options).run();
  await create(chat(), null, options).run();
  expect(log.length).toBe(10);
  expect(warn.mock.calls).toEqual([['Not found scenario: sing']]);
  expect(() => create(chat('loop'), null, options)).toThrow('Circular scenario: chat.loop > chat.loop');
});
