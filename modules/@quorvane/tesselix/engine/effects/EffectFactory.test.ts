import { expect, test } from 'vitest';
import type { World } from '../entities/World';
import { boardFrom } from '../testing';
import { Effect, EffectFactory } from './EffectFactory';

test('an effect is made by name, and the options of the call replace the configured ones', () => {
  class Separator extends Effect {
    constructor(private readonly _options: { state: string; parts: number }) {
      super();
    }

    override apply(world: World) {
      world.setState(this._options.state, this._options.parts);
      return super.apply(world);
    }
  }
  const { world } = boardFrom('cup');
  const factory = new EffectFactory({ separator: { class: Separator, options: { state: 'cut', parts: 2 } } });
  expect(factory.create('separator', { parts: 3 }).apply(world)).toBe(true);
  expect(world.getState('cut')?.data).toBe(3);
  expect(() => factory.create('glue')).toThrow('Not found class by type: glue');
});
