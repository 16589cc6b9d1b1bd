import { expect, test, vi } from 'vitest';
import { Component } from '../components/Component';
import { System } from '../systems/pipeline-system/PipelineSystem';
import { TimerComponent } from '../systems/timer-system/TimerSystem';
import { ManualClock } from '../testing';
import { Engine } from './Engine';
import { ComponentFactory, EntityFactory } from './EntityFactory';

class Noted extends Component {
  constructor(readonly options: object) {
    super();
  }
}

const build = (entities = {}, templates = {}, nextId: (() => string) | null = null) =>
  new EntityFactory(
    new ComponentFactory({ box: Noted, charge: Noted, lock: Noted }),
    {},
    entities,
    templates,
    nextId,
  );

const optionsOf = (entity: { getComponent(key: string): Component | null }, key: string) =>
  (entity.getComponent(key) as Noted | null)?.options;

test('a saved record is laid over the configuration, which stays as it was', () => {
  const config = { layer: 3, components: { charge: { maxPartCount: 3, list: [1, 2] } } };
  const entity = build({ chest: config }).create('chest', {
    id: 'saved',
    components: { charge: { restored: 1, list: [5] } },
  });
  expect([entity.id, entity.layer]).toEqual(['saved', 3]);
  expect(optionsOf(entity, 'charge')).toEqual({ maxPartCount: 3, list: [5], restored: 1 });
  expect(config.components.charge).toEqual({ maxPartCount: 3, list: [1, 2] });
});

test('a template key adds the components of its template, with options from its value', () => {
  const templates = {
    boxed: { box: { size: 1 }, lock: { type: 'box' } },
    priced: (price: number) => ({ lock: { price } }),
  };
  // No template is called `unknown`, so that value is ignored.
  const factory = build({ gift: { boxed: true, unknown: 4 }, shop: { priced: 9 } }, templates);
  expect(optionsOf(factory.create('gift'), 'box')).toEqual({ size: 1 });
  expect(optionsOf(factory.create('shop'), 'lock')).toEqual({ price: 9 });
  const gift = factory.create('gift', { boxed: { box: { content: 'cup' } } });
  expect(optionsOf(gift, 'box')).toEqual({ size: 1, content: 'cup' });
  expect(Object.keys(gift.components)).toEqual(['box', 'lock']);
});

test('an id is given, generated or left out', () => {
  const withIds = build({ cup: {} }, {}, () => 'next');
  expect(withIds.create('cup', { id: 'mine' }).id).toBe('mine');
  expect(withIds.create('cup', { id: '' }).id).toBe('next');
  expect(build({ cup: {} }).create('cup').id).toBeUndefined();
});

test('an error names what the configuration lacks', () => {
  // A name that every object inherits is no type.
  expect(() => build().create('constructor')).toThrow("Can't create Entity by type: constructor");
  const factory = build({ cup: { components: { wings: {} } } });
  expect(() => factory.create('cup')).toThrow("Not found component by type 'wings'");
});

test('a creator wins over a class, and both get the clock of the board', () => {
  const clock = new ManualClock();
  const create = vi.fn(() => new Component());
  const factory = new ComponentFactory({ timer: TimerComponent, lock: Noted }, { lock: { create } }, clock);
  const timer = factory.create('timer', { duration: 100 }) as TimerComponent;
  clock.advance(40);
  expect(timer.timeLeft).toBe(60);
  factory.create('lock', { type: 'web' });
  expect(create).toHaveBeenCalledWith({ type: 'web' }, clock);
});

test('an engine takes only systems, and keeps the last one of each key', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const engine = new Engine();
  const [first, second] = [new System(), new System()];
  engine.addSystem('merge', first);
  engine.addSystem('merge', second);
  engine.addSystem('tap', {} as System);
  expect(engine.getSystem('merge')).toBe(second);
  expect(engine.getSystem('tap')).toBeNull();
  expect(warn).toHaveBeenCalledWith("Can't add system: tap");
  warn.mockRestore();
});
