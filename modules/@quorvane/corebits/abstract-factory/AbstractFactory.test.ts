import { expect, test } from 'vitest';
import { AbstractFactory } from './AbstractFactory';

test('given options override the defaults, and each object has its own copy of them', () => {
  class Effect {
    constructor(readonly options: { area: { size: number; shape: string } }) {}
  }
  const factory = new AbstractFactory<Effect>({
    boom: { class: Effect, options: { area: { size: 1, shape: 'round' } } },
  });
  const effect = factory.create('boom', { area: { size: 2 } });
  expect(effect.options).toEqual({ area: { size: 2, shape: 'round' } });
  effect.options.area.shape = 'square';
  expect(factory.create('boom').options.area).toEqual({ size: 1, shape: 'round' });
  // Every table inherits this property, but it isn't an entry.
  expect(() => factory.create('constructor')).toThrow('Not found class by type: constructor');
});
