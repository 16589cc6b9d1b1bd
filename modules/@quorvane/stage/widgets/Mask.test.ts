import { beforeEach, expect, test } from 'vitest';
import { NodeEvent } from '../events';
import { make, type Node, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { BlockInput } from './BlockInput';
import { Graphics } from './Graphics';
import { Mask } from './Mask';

let stage: TestStage;
let mask: Mask;
let picture: Node;
let hits: number;

/** A window of 100 × 100 in the middle of the screen, onto a much larger picture. */
beforeEach(() => {
  stage = createStage({ width: 1000, height: 1000 });
  hits = 0;
  picture = node({ width: 800, height: 800 });
  picture.on(NodeEvent.TOUCH_START, () => hits++);
  mask = make(Mask);
  stage.canvas.addChild(node({ width: 100, height: 100, components: [mask], children: [picture] }));
});

function isHit(x: number, y: number): boolean {
  const before = hits;
  stage.tap({ x: 500 + x, y: 500 + y });
  return hits > before;
}

test('the part of a node that a mask hides can’t be touched', () => {
  expect([isHit(45, 45), isHit(60, 0)]).toEqual([true, false]);
  mask.type = 'ellipse';
  expect([isHit(45, 45), isHit(45, 0)]).toEqual([false, true]);
  mask.inverted = true;
  expect([isHit(45, 45), isHit(45, 0)]).toEqual([true, false]);
  mask.enabled = false;
  expect([isHit(45, 0), isHit(300, 0)]).toEqual([true, true]);
});

test('the world box of a node ends at its mask', () => {
  expect(mask.node.worldBoundingBox()).toEqual({ x: 450, y: 450, width: 100, height: 100 });
  mask.enabled = false;
  expect(mask.node.worldBoundingBox().width).toBe(800);
});

test('a drawn mask collects circles until it is cleared', () => {
  mask.type = 'drawn';
  expect(isHit(0, 0)).toBe(false);
  mask.graphics.circle(-200, 0, 10).circle(200, 0, 10).fill();
  mask.graphics.circle(0, 0, 10).fill();
  expect([isHit(-200, 0), isHit(205, 5), isHit(0, 0), isHit(100, 0)]).toEqual([true, true, true, false]);
  const { generation } = mask.graphics;
  mask.graphics.clear();
  expect(isHit(0, 0)).toBe(false);
  expect(mask.graphics.generation).toBeGreaterThan(generation);
});

test('filled shapes cover what they enclose', () => {
  const graphics = new Graphics();
  graphics.roundRect(0, 0, 100, 100, 20).fill();
  graphics.moveTo(200, 0).lineTo(300, 0).lineTo(200, 100).fill();
  graphics.moveTo(500, 0).lineTo(600, 0).stroke();
  const covered = [
    // Just within the rectangle's edge, then outside and inside its round corner.
    [50, 99],
    [2, 2],
    [7, 7],
    // Inside and outside the triangle.
    [220, 20],
    [290, 90],
    // On the line, which is only stroked.
    [550, 0],
  ].map(([x, y]) => graphics.covers({ x, y }));
  expect(covered).toEqual([true, false, true, true, false, false]);
});

test('a blocker keeps touches from what lies below, not from its own node and its children', () => {
  const child = node({ width: 20, height: 20 });
  const blocker = make(BlockInput);
  const wall = node({ width: 300, height: 300, components: [blocker], children: [child] });
  const heard: string[] = [];
  wall.on(NodeEvent.TOUCH_START, () => heard.push('wall'));
  child.on(NodeEvent.TOUCH_START, () => heard.push('child'));
  stage.canvas.on(NodeEvent.TOUCH_START, () => heard.push('canvas capture'), null, true);
  stage.canvas.on(NodeEvent.TOUCH_START, () => heard.push('canvas'));
  stage.canvas.addChild(wall);
  expect(isHit(0, 0)).toBe(false);
  // On its way back up, the touch ends at the wall, so that the canvas only hears it on the way down.
  expect(heard).toEqual(['canvas capture', 'child', 'wall']);
  // The wall blocks touches even if nothing in it listens.
  wall.off(NodeEvent.TOUCH_START).removeAllChildren();
  expect(isHit(0, 0)).toBe(false);
  blocker.enabled = false;
  expect(isHit(0, 0)).toBe(true);
});
