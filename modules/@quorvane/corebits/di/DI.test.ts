import { expect, test, vi } from 'vitest';
import { DI, type RegistrationTable } from './DI';
import { InstanceBuilderDI } from './InstanceBuilderDI';
import { ObjectFactory } from './ObjectFactory';

/** These tests use keys that aren't in `Registrations`. */
const cfg = DI.cfg as (key: string) => InstanceBuilderDI;

class Cup {
  constructor(
    readonly options: Record<string | symbol, unknown> = {},
    readonly second?: unknown,
  ) {}
}
class Plate extends Cup {}

const make = (recipe: unknown, table: RegistrationTable = {}) =>
  new DI({ ...table, it: recipe as InstanceBuilderDI }).create<Cup>('it');

test('nested recipes and records reach the constructor resolved, values in `DI.raw` unchanged', () => {
  const token = Symbol('token');
  const service = new Cup();
  const list = [1];
  const cup = make(
    DI.instance(Cup, {
      five: DI.instance(Number, 5),
      list: DI.value(list),
      record: DI.instance(Object, { inner: cfg('inner') }),
      date: DI.instance(Date, 0),
      service: DI.raw(service),
      copy: service,
      lazy: DI.instance(Cup).lazy(),
      class: Plate,
      [token]: cfg('inner'),
    }),
    { inner: DI.value('tea') },
  );
  expect(cup.options).toMatchObject({ five: 5, record: { inner: 'tea' }, class: Plate, [token]: 'tea' });
  expect(cup.options['list']).toBe(list);
  expect(cup.options['date']).toBeInstanceOf(Date);
  expect(cup.options['service']).toBe(service);
  expect(cup.options['copy']).not.toBeInstanceOf(Cup);
  expect(cup.options['lazy']).toBeInstanceOf(InstanceBuilderDI);
});

test('a singleton is made once, an object derived from its recipe each time', () => {
  const di = new DI({
    cup: DI.singleton(Cup, { size: 1, colour: 'red' }, 'saucer'),
    cups: DI.closure((...cups: Cup[]) => cups, cfg('cup'), cfg('cup'), DI.from('cup', { size: 2 })),
  });
  const [first, second, derived] = di.create<Cup[]>('cups');
  expect(first).toBe(second);
  expect(di.create('cup')).toBe(first);
  expect(derived).toEqual(new Cup({ size: 2, colour: 'red' }, 'saucer'));
  expect(di.create<Cup[]>('cups')[2]).not.toBe(derived);
});

test('what is derived from a singleton of the enclosing recipe is made anew each time', () => {
  const di = new DI({
    cup: DI.instance(Cup, DI.fromBuilder('plate'), DI.fromCtx('plate'))
      .builders({ plate: DI.singleton(Plate) })
      .ctx({ plate: DI.singleton(Plate) }),
  });
  const [first, next] = [di.create<Cup>('cup'), di.create<Cup>('cup')];
  expect(next.options).not.toBe(first.options);
  expect(next.second).not.toBe(first.second);
});

test('a falsy result is never kept as a singleton', () => {
  const answer = vi.fn(() => 0);
  const di = new DI({ zero: DI.closure(answer).singleton() });
  di.create('zero');
  di.create('zero');
  expect(answer).toHaveBeenCalledTimes(2);
});

test('context entries can use earlier ones, the template’s win, and the caller’s record receives all', () => {
  const di = new DI({
    base: DI.instance(Cup, { who: DI.ctx('who'), guest: DI.ctx('guest') }).ctx({ who: 'template' }),
    cup: DI.from('base').ctx({ who: 'deriving', host: DI.instance(Cup), twin: DI.ctx('host') }),
  });
  const ctx: Record<string, unknown> = { guest: 'Anna' };
  expect(di.create<Cup>('cup', ctx).options).toEqual({ who: 'template', guest: 'Anna' });
  expect(ctx['host']).toBeInstanceOf(Cup);
  expect(ctx['twin']).toBe(ctx['host']);
});

test('templates also come from the enclosing recipe: its builders and unresolved context', () => {
  const cup = make(
    DI.instance(Cup, { a: DI.fromBuilder('plate').mergeArgs({ size: 2 }), b: DI.fromCtx('cup') })
      .builders({ plate: DI.instance(Plate, { size: 1, flat: true }) })
      .ctx({ cup: DI.instance(Cup, { hot: true }) }),
  );
  expect(cup.options).toEqual({ a: new Plate({ size: 2, flat: true }), b: new Cup({ hot: true }) });
});

test('arguments merge by position: a recipe stays, records merge, other values replace, gaps keep the old', () => {
  const base = DI.instance(Cup, DI.instance(Plate), 'saucer');
  expect(make(DI.from('base', { lost: 1 }), { base })).toEqual(new Cup(new Plate() as never, 'saucer'));
  expect(make(DI.from('base', undefined, 'spoon'), { base }).second).toBe('spoon');
  expect(make(DI.from('raw', { b: 2 }), { raw: DI.instance(Cup, DI.raw({ a: 1 })) }).options).toEqual({
    a: 1,
    b: 2,
  });
});

test('an error names the key at fault and the path to it', () => {
  const failures: [unknown, string | RegExp][] = [
    // "There is no DI configuration"
    [cfg('gone'), 'Отсутствует DI конфигурация: gone'],
    [DI.from('gone'), 'Отсутствует DI конфигурация: gone'],
    [DI.instance(Cup, { shop: DI.instance(Cup, cfg('gone')) }), /: gone \(in it > arg:0 > shop > arg:0\)/],
    [{ no: 'recipe' }, /^it must be InstanceBuilderDI$/],
    [DI.instance(Cup, cfg('it')), /^Circular dependency: (it > arg:0 > it|arg:0 > it > arg:0)$/],
    [cfg('it'), /^Circular dependency: it > it$/],
    [DI.fromBuilder('nobody'), 'nobody must be'],
  ];
  for (const [recipe, message] of failures) expect(() => make(recipe)).toThrow(message);
  expect(() => new DI().create('toString')).toThrow(/^toString must be InstanceBuilderDI$/);
  expect(() => cfg('')).toThrow('Key must be a string');
  // "… can't be used together"
  expect(() => cfg('a').from('b')).toThrow('Нельзя одновременно использовать');
  expect(() => DI.from('a').ref(DI.self().getRef()!)).toThrow('Нельзя одновременно использовать');
});

test('inline singletons at one position are the same object, or refused if their classes differ', () => {
  const di = new DI({
    cup: DI.instance(Cup, DI.singleton(Cup)),
    same: DI.instance(Cup, DI.singleton(Cup)),
    plate: DI.instance(Cup, DI.singleton(Plate)),
  });
  expect(di.create<Cup>('same').options).toBe(di.create<Cup>('cup').options);
  expect(() => di.create('plate')).toThrow('Another inline singleton already holds the position arg:0');
});

test('a factory merges the given options over the recipe’s and changes neither', () => {
  const node = new Plate();
  const factory = new ObjectFactory(new DI({ size: DI.value(3) }), {
    show: DI.instance(Cup, { size: cfg('size'), title: 'old' }),
    broken: 5,
  });
  const token = Symbol('token');
  const options = { title: 'new', node, [token]: 1 };
  const cup = factory.create<Cup>('show', [options], { merge: true, rawWrap: true });
  expect(cup.options).toEqual({ size: 3, title: 'new', node, [token]: 1 });
  expect(cup.options['node']).toBe(node);
  expect(factory.create<Cup>('show').options['title']).toBe('old');
  expect(() => factory.create('broken')).toThrow('broken must be InstanceBuilderDI');
});
