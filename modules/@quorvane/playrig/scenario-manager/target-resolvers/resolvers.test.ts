import { node } from '@quorvane/stage';
import { afterEach, beforeEach, expect, it } from 'vitest';
import { createRoom } from '../room.fixture';
import { FilteringTargetResolver } from './FilteringTargetResolver';

let room: ReturnType<typeof createRoom>;
beforeEach(() => {
  room = createRoom();
});
afterEach(() => room.stage.destroy());

const resolve = (target: unknown) =>
  room.options.targetResolver.resolveTarget(target).map((found) => found.name);

it('a string is tried as a holder key, then as a path; a node resolves to itself, anything else to nothing', () => {
  room.stage.scene.addChild(node({ name: 'kettle', children: [node({ name: 'lid' })] }));
  room.things.kettle.name = 'the real kettle';
  expect(['kettle', 'kettle/lid', room.things.top, 'sofa', { type: 'grid' }, null].map(resolve)).toEqual([
    ['the real kettle'],
    ['lid'],
    ['top'],
    [],
    [],
    [],
  ]);
  const { kettle } = room.things;
  expect(room.options.targetResolver.resolveTargets([kettle, 'sofa', kettle])).toEqual([kettle, kettle]);
});

it('the filter "notOverlaps" accepts places that cover no visible highlighted node, or else all', () => {
  const { backdrop, things } = room;
  const free = (more = {}) =>
    resolve({ type: 'filtering', filter: { type: 'notOverlaps', ...more }, targets: ['left', 'top'] });
  backdrop.enable();
  expect(free()).toEqual(['left', 'top']);
  // The kettle stands where "left" is.
  backdrop.highlight(things.kettle);
  expect(free()).toEqual(['top']);
  things.teapot.position = things.top.position;
  backdrop.highlight(things.teapot);
  expect(free()).toEqual(['left', 'top']);
  expect(free({ preventEmptyResult: false })).toEqual([]);
  things.teapot.active = false;
  things.kettle.destroy();
  expect(free({ preventEmptyResult: false })).toEqual(['left', 'top']);
});

it('filtering fails without a target resolver or with an unknown filter', () => {
  // Every object has a `toString`, even the empty table of filters.
  const target = { type: 'filtering', filter: 'toString', targets: [] };
  const resolver = new FilteringTargetResolver();
  expect(() => resolver.resolveTarget(target)).toThrow("Target resolver wasn't set");
  resolver.setTargetResolver(resolver);
  expect(() => resolver.resolveTarget(target)).toThrow('Unknown filter "toString"');
});
