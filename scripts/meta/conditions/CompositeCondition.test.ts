import { ConditionalAction } from '@quorvane/playrig';
import { expect, test, vi } from 'vitest';
import {
  AdapterActionCondition,
  AnyCondition,
  CompositeCondition,
  MetaToActionConditionAdapter,
  MockMetaCondition,
  NotMetaCondition,
} from './CompositeCondition';
import { DebugMetaData } from './DebugMetaData';
import { MetaCondition } from './MetaCondition';

const [yes, no] = [new MockMetaCondition(true), new MockMetaCondition(false)];

/** Emits its debug records, and can fail to update. */
class Leaf extends MetaCondition {
  checks = 0;
  updates = 0;
  constructor(
    private readonly name: string,
    private readonly answer: boolean,
    private readonly failure?: Error,
  ) {
    super();
  }
  override check(): boolean {
    this.checks++;
    if (this.debug) this._emitDebugMetaData(new DebugMetaData({ name: this.name, result: this.answer }));
    return this.answer;
  }
  override async update(): Promise<void> {
    if (this.failure) throw this.failure;
    this.updates++;
  }
}

const tree = ({ name, result, childs }: DebugMetaData): unknown =>
  childs.length ? [name, result, ...childs.map(tree)] : `${name} ${result}`;

test.each([
  ['a group without members agrees', new CompositeCondition({ conditions: [] }), true],
  ['a group refuses if one member does', new CompositeCondition({ conditions: { a: yes, b: no } }), false],
  ['a choice without members refuses', new AnyCondition({ conditions: [] }), false],
  ['a choice agrees if one member does', new AnyCondition({ conditions: [no, yes] }), true],
  ['a negation refuses if its condition agrees', new NotMetaCondition({ condition: yes }), false],
])('%s', (_name, condition, expected) => {
  expect(condition.check()).toBe(expected);
});

test('a debug check asks every condition, and builds a new tree each time', () => {
  const [refuses, agrees, deep] = [
    new Leaf('first', false),
    new Leaf('second', true),
    new Leaf('deep', true),
  ];
  const inner = new CompositeCondition({ conditions: [deep] });
  const all = new CompositeCondition({ conditions: [refuses, agrees, inner] });
  // An ordinary check stops at the first refusal.
  all.check();
  expect(agrees.checks).toBe(0);

  const records: unknown[] = [];
  all.events.on(DebugMetaData.ON_EMIT_DEBUG_META_DATA, (record: DebugMetaData) => records.push(tree(record)));
  all.debug = true;
  all.check();
  all.check();
  const expected = [
    'CompositeCondition',
    false,
    'first false',
    'second true',
    ['CompositeCondition', true, 'deep true'],
  ];
  expect(records).toEqual([expected, expected]);
});

test('a condition that throws during a debug check leaves no data behind', () => {
  const broken = new Leaf('broken', true);
  const check = vi.spyOn(broken, 'check').mockImplementationOnce(() => {
    throw new Error('no such event');
  });
  const all = new CompositeCondition({ conditions: [broken] });
  all.debug = true;
  expect(() => all.check()).toThrow('no such event');
  check.mockRestore();
  const records: DebugMetaData[] = [];
  all.events.on(DebugMetaData.ON_EMIT_DEBUG_META_DATA, (record: DebugMetaData) => records.push(record));
  all.check();
  expect(records[0]?.childs).toHaveLength(1);
});

test('conditions are updated one after the other, until one fails', async () => {
  const members = [new Leaf('a', true), new Leaf('b', true, new Error('offline')), new Leaf('c', true)];
  for (const group of [
    new CompositeCondition({ conditions: members }),
    new AnyCondition({ conditions: members }),
  ]) {
    await expect(group.update()).rejects.toThrow('offline');
  }
  // The first has been updated by each of the two groups.
  expect(members.map(({ updates }) => updates)).toEqual([2, 0, 0]);
});

test('a debug record is written without its children, with the names of conditions, and never throws', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const circle: { self?: object } = {};
  circle.self = circle;
  const record = new DebugMetaData({ name: 'all', paramsReceived: [yes] });
  record.attachChild(new DebugMetaData({ name: 'child' }));
  expect(record.serialize()).not.toHaveProperty('childs');
  expect(JSON.parse(record.toJson())).toMatchObject({ name: 'all', paramsReceived: ['MockMetaCondition'] });
  expect(new DebugMetaData({ name: 'x', paramsReceived: circle }).toJson()).toBe("'error'");
  expect(error).toHaveBeenCalledOnce();
  error.mockRestore();
});

test('a meta condition can decide about an action, and is not updated for it', async () => {
  const leaf = new Leaf('leaf', true);
  const run = vi.fn(async () => {});
  for (const condition of [new MetaToActionConditionAdapter(leaf), new AdapterActionCondition(leaf)]) {
    await new ConditionalAction({ condition, action: { run } as never }).run();
  }
  expect([run.mock.calls.length, leaf.updates]).toEqual([2, 0]);
});
