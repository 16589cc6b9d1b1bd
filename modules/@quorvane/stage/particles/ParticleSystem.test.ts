import { afterEach, beforeEach, expect, test } from 'vitest';
import { Change, make, type Node, node, takeChanges } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { ParticleSystem } from '.';

let stage: TestStage;
let torch: Node;
let sparks: ParticleSystem;

beforeEach(() => {
  stage = createStage();
  sparks = make(ParticleSystem, { emissionRate: 10, lifetime: 0.5, speed: 100 });
  torch = node({ components: [sparks] });
  stage.canvas.addChild(torch);
});
afterEach(() => stage.destroy());

test('particles appear at the emission rate, fly, fade, and disappear after their lifetime', () => {
  stage.advance(0.1, 0.1);
  expect(sparks.particles).toMatchObject([{ x: 0, y: 0, opacity: 255 }]);
  stage.advance(0.2, 0.1);
  const oldest = sparks.particles[0];
  expect([sparks.particles.length, oldest.y, oldest.opacity]).toEqual([3, 20, 0.6 * 255]);
  stage.advance(5, 0.1);
  expect(sparks.particles.length).toBe(5);
});

test('particles already in the air stay behind when the node or its parent moves, turns or grows', () => {
  stage.advance(0.1, 0.1);
  sparks.emissionRate = 0;
  const [spark] = sparks.particles;
  const before = torch.toWorld(spark);
  torch.x = 300;
  torch.angle = 90;
  torch.scale = 2;
  stage.canvas.y += 50;
  stage.advance(0.1, 0.1);
  const after = torch.toWorld(spark);
  expect(after.x).toBeCloseTo(before.x);
  expect(after.y).toBeCloseTo(before.y + 10);
  // At scale 0, the particles' places can't be computed. That must not spoil them for later.
  torch.scale = 0;
  stage.advance(0.1, 0.1);
  expect(spark.x).not.toBeNaN();
});

test('no particles appear after a stop or the end of the duration, and a restart begins anew', () => {
  sparks.duration = 0.2;
  stage.advance(0.4, 0.1);
  expect([sparks.particles.length, sparks.isEmitting]).toEqual([2, false]);
  sparks.restart();
  expect(sparks.particles.length).toBe(0);
  stage.advance(0.1, 0.1);
  sparks.stop();
  stage.advance(0.2, 0.1);
  expect(sparks.particles.length).toBe(1);
  // The end of the last particle still has to be drawn, but nothing after it.
  takeChanges();
  stage.advance(0.5, 0.1);
  expect(sparks.particles.length).toBe(0);
  expect(takeChanges().map((one) => one.changed)).toEqual([Change.CONTENT]);
  stage.advance(1);
  expect(takeChanges()).toEqual([]);
});

test('an emitter without particles does not cause the scene to be drawn again', () => {
  sparks.emissionRate = 0;
  takeChanges();
  stage.advance(1);
  expect([sparks.isEmitting, takeChanges()]).toEqual([true, []]);
});
