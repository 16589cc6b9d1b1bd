import { expect, type Mock, test, vi } from 'vitest';
import { Component } from '../../components/Component';
import { RenderComponent } from '../../components/entityComponents';
import { ComponentKeys, SystemKeys } from '../../keys';
import type { Options } from '../../models/records';
import { boardFrom } from '../../testing';
import { DestroySystem, EntityCreateHandler, EntitySystem } from './EntitySystem';

const announcements = [
  EntitySystem.STATE_CREATE_ENTITY,
  EntitySystem.STATE_PERMANENT_CREATE_ENTITY,
  EntitySystem.STATE_CREATE_RANDOM_ENTITY,
];

test('a silent creation sets only `STATE_PERMANENT_CREATE_ENTITY`, a random one all three states', () => {
  const { world, entitySystem } = boardFrom('a b');
  const counts = () => announcements.map((state) => world.getRecords(state).length);
  entitySystem.createEntity('a', {}, true);
  expect(counts()).toEqual([0, 1, 0]);
  entitySystem.createEntity('b');
  expect(counts()).toEqual([1, 2, 0]);
  const pool = { a: { amount: 0, probability: 5 }, b: { amount: 1, probability: 1 } };
  expect(entitySystem.createRandomEntity(pool)?.type).toBe('b');
  expect(counts()).toEqual([2, 3, 1]);
  // The only "b" has been used up.
  expect(entitySystem.createRandomEntity(pool)).toBeNull();
  expect([pool.b.amount, ...counts()]).toEqual([0, 2, 3, 1]);
});

test('a create handler can change the options before the entity is created', () => {
  class Rename extends EntityCreateHandler {
    override handle(type: string, options: Options) {
      options.id = `${type}-renamed`;
    }
  }
  const { world, random } = boardFrom('a');
  const factory = { create: vi.fn() };
  const entityCreateHandlers = [new Rename()];
  new EntitySystem({ world, random, factory: factory as never, entityCreateHandlers }).createEntity('a');
  expect(factory.create).toHaveBeenCalledWith('a', { id: 'a-renamed' });
});

test('the view of a destroyed entity is removed after its last animation, even if that failed', async () => {
  const board = boardFrom('calm busy broken', { rules: ({ world }) => [new DestroySystem(world)] });
  let settle = () => {};
  const settled = new Promise<void>((resolve) => {
    settle = resolve;
  });
  const nodes = [null, settled, Promise.reject(new Error('clip'))].map((animation, col) => {
    const entity = board.at(0, col);
    const render = new RenderComponent();
    const node: { isValid: boolean; destroy: Mock } = {
      isValid: true,
      destroy: vi.fn(() => Object.assign(node, { isValid: false })),
    };
    render.node = node;
    entity.addComponent(RenderComponent.KEY, render);
    if (animation) {
      entity.addComponent(ComponentKeys.animation, Object.assign(new Component(), { settled: animation }));
    }
    // Even if both states list an entity, its view is removed only once.
    board.world.pushState(DestroySystem.STATE_DESTROY, { entity });
    board.world.pushState(SystemKeys.RemoveSystem.STATE, { entity });
    return node;
  });
  const gone = () => nodes.map(({ destroy }) => destroy.mock.calls.length);
  board.run();
  expect(gone()).toEqual([0, 0, 0]);
  await new Promise(setImmediate);
  expect(gone()).toEqual([1, 0, 1]);
  settle();
  await new Promise(setImmediate);
  expect(gone()).toEqual([1, 1, 1]);
});
