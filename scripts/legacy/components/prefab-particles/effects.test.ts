import { type Component, globalEvents, globals, make, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { config } from '#scripts/configs/config';
import { rooms } from '#scripts/configs/meta/rooms';
import { baseItemMetaComponent } from '../meta/items/baseItemMetaComponent';
import { RoomEvents } from '../meta/RoomEvents';
import { broomCleaning } from './broomCleaning';
import { charactersHighFive } from './charactersHighFive';
import { furnitureSpawn } from './furnitureSpawn';
import { House_Artist_Garden_Fountain_Controller } from './House_Artist_Garden_Fountain_Controller';
import { House_Artist_Garden_Fountain_Part } from './House_Artist_Garden_Fountain_Part';
import { House_Desert_Fountain_Controller } from './House_Desert_Fountain_Controller';
import type { PooledEffect } from './PooledEffect';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  stage.destroy();
  delete globals.currentRoom;
});

const skeleton = (...names: string[]) =>
  make(Skeleton, {
    skeletonData: new SkeletonData({ animations: Object.fromEntries(names.map((n) => [n, { length: 1 }])) }),
  });

function lend(effect: PooledEffect, ...parts: Component[]) {
  const pool = { put: vi.fn() };
  effect._pool = pool;
  stage.canvas.addChild(node({ components: [...parts, effect] }));
  return { effect, pool };
}

test.each<[string, PooledEffect, object, number]>([
  ['after one pass, even if it loops', make(furnitureSpawn), { loop: true }, 1],
  ['after all requested repeats', make(broomCleaning), { repeat: 2 }, 3],
  ['at once if its animation is missing', make(furnitureSpawn), { type: 'unknown' }, 0],
])('an effect ends and returns to its pool %s', (_, lent, options, seconds) => {
  const { effect, pool } = lend(lent, skeleton('play'));
  const done = vi.fn();
  effect.node.emit('play', { type: 'play', scale: 2, scaleX: -1, ...options, onEnd: done });
  if (seconds > 0) {
    stage.advance(seconds - 0.1);
    expect(done).not.toHaveBeenCalled();
  }
  stage.advance(0.3);
  expect([done.mock.calls.length, pool.put.mock.calls.length]).toEqual([1, 1]);
  // `scale` only counts for the axis without a scale of its own.
  expect([effect.node.scaleX, effect.node.scaleY]).toEqual([-1, 2]);
});

test('a high five ends when the animations of both characters have ended', () => {
  const [doravi, robin] = [skeleton('highFive'), skeleton('highFive')];
  const { effect } = lend(make(charactersHighFive, { doravi, robin }));
  effect.node.addChild(node({ components: [doravi] })).addChild(node({ components: [robin] }));
  robin.timeScale = 0.5;
  const done = vi.fn();
  effect.node.emit('play', { onEnd: done });
  stage.advance(1.5);
  expect(done).not.toHaveBeenCalled();
  stage.advance(0.7);
  expect(done).toHaveBeenCalledOnce();
});

test('the fountain task turns the water on and ends, and the water stays on', async () => {
  const { artistGarden } = rooms;
  const tasks = Object.entries(config.meta.roomsConfig[artistGarden].tasks);
  const [id] = tasks.find(([, { name }]) => name === 'activateFountainMetaTask') ?? [];
  globals.currentRoom = { uid: 'garden', configId: artistGarden, tasks: {} };
  const water = node({ components: [skeleton('appear', 'idle')] });
  const part = make(House_Artist_Garden_Fountain_Part, { partType: '1A', water: [water] });
  stage.canvas.addChild(node({ components: [part], children: [water] }));
  stage.canvas.addChild(node({ components: [make(House_Artist_Garden_Fountain_Controller)] }));
  globalEvents.emit('itemsManager:itemsUpdated', {} as never);
  expect(water.active).toBe(false);
  const done = vi.fn();
  globalEvents.emit('actionTasks:activateFountain', { onEnd: done });
  await stage.play(0.5);
  expect([water.active, done.mock.calls.length]).toEqual([true, 1]);
  await stage.play(1.1);
  expect(water.getComponent(Skeleton)?.animation).toBe('idle');
  globals.currentRoom.tasks = { [Number(id)]: { completed: true } };
  globalEvents.emit('itemsManager:itemsUpdated', {} as never);
  expect(water.active).toBe(true);
});

test.each<[room: string, controller: () => Component, partType: string]>([
  ['the garden', () => make(House_Artist_Garden_Fountain_Controller), '1'],
  ['the desert house', () => make(House_Desert_Fountain_Controller), '2'],
])('in %s the puff of the fountain task appears where the fountain stands', async (_, create, partType) => {
  const part = node({ components: [make(House_Artist_Garden_Fountain_Part, { partType })] });
  const view = node({ children: [part] });
  const place = { x: -300, y: 120 };
  stage.canvas.addChild(node({ ...place, components: [make(baseItemMetaComponent)], children: [view] }));
  stage.canvas.addChild(node({ components: [create()] }));
  const playParticle = vi.fn();
  globalEvents.on(RoomEvents.PLAY_PARTICLE, playParticle, part);
  globalEvents.emit('actionTasks:activateFountain', {});
  await stage.play(0.5);
  globalEvents.offOwner(part);
  expect(playParticle.mock.lastCall?.[0].pos).toEqual(place);
});
