import { DI, ObjectFactory } from '@quorvane/corebits';
import { errorHook } from '@quorvane/stage';
import { beforeEach, expect, test, vi } from 'vitest';
import { ValueCondition } from '../condition';
import { Action, type ActionOptions } from './Action';
import { ActionCaller, type CallerEntry } from './ActionCaller';
import { ActionManager } from './ActionManager';
import { ConditionalAction, FunctionAction, ProxyAction, SequenceAction } from './actions';

let manager: ActionManager<string>;
let log: unknown[];
let table: Record<string, unknown>;

interface Speech extends ActionOptions {
  text: string;
  until?: unknown;
  fail?: unknown;
}

class Say extends Action<Speech> {
  override async run(): Promise<string> {
    const { text, until, fail } = this.options;
    log.push(text);
    await until;
    if (fail) throw new Error(`failed ${text}`);
    return 'done';
  }
}

const say = (text: string, more: object = {}) => DI.instance(Say, { text, ...more });
const callerOf = (actions: CallerEntry[]) => new ActionCaller({ actionManager: manager, actions });

beforeEach(() => {
  log = [];
  table = {};
  const di = new DI({
    sequence: DI.instance(SequenceAction, { actionManager: DI.closure(() => manager), di: DI.self() }),
  });
  manager = new ActionManager(new ObjectFactory(di, table));
  for (const event of ['beforeAction', 'afterAction', 'errorAction', 'beginActions', 'endActions']) {
    manager.events.on(event, (key?: string) => void log.push(key ? `${event} ${key}` : event));
  }
});

test('overlapping runs share one begin event and one end event', async () => {
  let finish = () => {};
  table['long'] = say('long', { until: DI.raw(new Promise<void>((resolve) => (finish = resolve))) });
  table['short'] = say('short');
  const long = manager.run('long');
  // `run` starts the action only after the caller's synchronous code.
  expect(manager.hasRunAction()).toBe(false);
  expect(await manager.run('short')).toBeUndefined();
  expect([manager.hasRunAction(), manager.getRunningActions()]).toEqual([true, ['long']]);
  finish();
  await long;
  expect(manager.hasRunAction()).toBe(false);
  expect(log.filter((entry) => entry === 'beginActions' || entry === 'endActions')).toHaveLength(2);
  expect([log[0], log.at(-1)]).toEqual(['beginActions', 'endActions']);
});

test('run options reach the action unchanged, and override those of the table', async () => {
  const options = { text: 'new', thing: new Map() };
  let received: ActionOptions & { thing?: unknown } = {};
  table['spy'] = DI.closure(
    (resolved: ActionOptions) => {
      received = resolved;
      return new Action(resolved);
    },
    { text: 'old', size: DI.value(3) },
  );
  await manager.run('spy', options);
  expect(received).toEqual({ ...options, size: 3 });
  expect(received.thing).toBe(options.thing);
});

test('a failing listener of a begin, error or end event does not make the action fail', async () => {
  const faults: string[] = [];
  const forget = errorHook.on((error) => faults.push((error as Error).message));
  for (const event of ['beginActions', 'errorAction', 'endActions']) {
    manager.events.on(event, () => {
      throw new Error(event);
    });
  }
  table['good'] = say('good');
  table['bad'] = say('bad', { fail: true });
  await manager.run('good');
  await expect(manager.run('bad')).rejects.toThrow('failed bad');
  // The error of the last listener is reported after the run has failed.
  await Promise.resolve();
  forget();
  expect(log).toContain('good');
  expect(faults).toEqual(['beginActions', 'endActions', 'beginActions', 'errorAction', 'endActions']);
});

test('an action that can’t be built fails at once and without events', () => {
  table['nothing'] = DI.closure(() => null);
  expect(() => manager.run('nothing')).toThrow('Not found action by key: nothing');
  expect(() => manager.run('gone')).toThrow('gone must be InstanceBuilderDI');
  expect(log).toEqual([]);
});

test('a failing action or “afterAction” listener fails the run and leaves nothing running', async () => {
  table['bad'] = say('bad', { fail: true });
  table['good'] = say('good');
  await expect(manager.run('bad')).rejects.toThrow('failed bad');
  expect(log).toEqual(['beginActions', 'beforeAction bad', 'bad', 'errorAction bad', 'endActions']);
  manager.events.on('afterAction', () => {
    throw new Error('listener');
  });
  await expect(manager.run('good')).rejects.toThrow('listener');
  expect([manager.hasRunAction(), manager.getRunningActions()]).toEqual([false, []]);
});

test('a replacement runs instead of an action, every time or only once', async () => {
  Object.assign(table, { a: say('a'), b: say('b'), c: say('c') });
  manager.replace('a', 'b', true);
  manager.replace('c', 'b');
  for (const key of ['a', 'a', 'c', 'c']) await manager.run(key);
  expect(log.filter((entry) => String(entry).length === 1)).toEqual(['b', 'a', 'b', 'b']);
  // Events name the action that was requested.
  expect(log).toContain('beforeAction c');
});

test('a slot runs its first action with defaults and the given options, an empty slot runs nothing', async () => {
  const slot = Symbol('reward');
  table['say'] = say('table');
  const caller = callerOf([[slot, 'say', { text: 'default' }], [slot, 'gone'], ['empty']]);
  await caller.run(slot);
  await caller.run(slot, { text: 'given' });
  await caller.run('empty');
  await caller.run('unknown');
  expect(log.filter((entry) => entry === 'default' || entry === 'given')).toEqual(['default', 'given']);
  expect([caller.has(slot), caller.has('unknown')]).toEqual([true, false]);
});

test('a sequence passes its run options on and stops at the first failure', async () => {
  const built = vi.fn(() => new Action());
  table['intro'] = DI.from('sequence', {
    builders: DI.raw([say('one'), say('two', { fail: true }), DI.closure(built)]),
  });
  await expect(manager.run('intro', { text: 'shared' })).rejects.toThrow('failed shared');
  expect(log.filter((entry) => entry === 'shared')).toHaveLength(2);
  expect(built).not.toHaveBeenCalled();
  expect(log).toContain('errorAction composite:1');
  expect(log).not.toContain('afterAction composite:1');
});

test('a condition chooses between an action and the slots of its caller', async () => {
  Object.assign(table, { yes: say('yes'), no: say('no') });
  const both = callerOf([
    ['true', 'yes'],
    ['false', 'no'],
  ]);
  const decide = (answer: boolean, caller: ActionCaller, action?: Action) =>
    new ConditionalAction({ condition: new ValueCondition(answer), caller, action }).run();
  await decide(true, both);
  await decide(false, both);
  await decide(false, callerOf([['true', 'yes']]));
  expect(await decide(true, both, new FunctionAction(() => 'direct'))).toBe('direct');
  expect(log.filter((entry) => entry === 'yes' || entry === 'no')).toEqual(['yes', 'no']);
});

test('a proxy runs another action with options that win over those of the run', async () => {
  table['say'] = say('table');
  table['proxy'] = DI.instance(ProxyAction, {
    actionManager: DI.raw(manager),
    action: 'say',
    actionOptions: { text: 'fixed' },
  });
  await manager.run('proxy', { text: 'run' });
  expect(log).toContain('fixed');
  expect(log).not.toContain('run');
});
