import { expect, test } from 'vitest';
import { NodeEvent } from '../events';
import { createStage } from '../testing';
import { Change, node, takeChanges } from '.';

/** To three decimals. Adding 0 turns -0 into 0. */
const rounded = (shape: object) =>
  Object.fromEntries(Object.entries(shape).map(([key, value]) => [key, Math.round(value * 1000) / 1000 + 0]));

test('points are converted to world coordinates and back, also after an ancestor has moved', () => {
  const leaf = node({ x: 10, scaleX: -1, width: 40, height: 20 });
  const root = node({ x: 100, y: 50, angle: 90, scale: 2, children: [leaf] });
  expect(rounded(leaf.toWorld({ x: 5, y: 1 }))).toEqual({ x: 98, y: 60 });
  root.x = 0;
  root.angle = 0;
  expect(leaf.toWorld({ x: 5, y: 1 })).toEqual({ x: 10, y: 52 });
  expect(leaf.toLocal({ x: 10, y: 52 })).toEqual({ x: 5, y: 1 });
  node({ x: 1000 }).addChild(leaf);
  expect(leaf.toWorld({ x: 0, y: 0 })).toEqual({ x: 1010, y: 0 });
});

test('angles turn counter-clockwise; rotationX leans the y axis clockwise, rotationY the x axis', () => {
  const leaning = node({ rotationX: 90 });
  expect(rounded(leaning.toWorld({ x: 1, y: 1 }))).toEqual({ x: 2, y: 0 });
  leaning.rotationY = 90;
  expect(rounded(leaning.toWorld({ x: 1, y: 0 }))).toEqual({ x: 0, y: -1 });
  expect(rounded(node({ angle: 90 }).toWorld({ x: 1, y: 0 }))).toEqual({ x: 0, y: 1 });
});

test('a point is never converted to NaN, even if ancestors have a scale of 0', () => {
  const leaf = node({ x: 5 });
  node({ x: 100, scale: 0, children: [node({ scaleY: 0, children: [leaf] })] });
  expect(leaf.toLocal({ x: 110, y: 3 })).toEqual({ x: 5, y: 3 });
});

test('a node has its own box in the parent, and a world box that includes its visible children', () => {
  const child = node({ x: 50, width: 20, height: 20 });
  const hidden = node({ x: 900, width: 20, height: 20, active: false });
  const layer = node({ x: 10, y: 10, children: [child, hidden] });
  expect(layer.worldBoundingBox()).toEqual({ x: 50, y: 0, width: 20, height: 20 });
  layer.setSize(10, 10);
  layer.scaleX = -2;
  layer.setAnchor(0, 1);
  expect(layer.boundingBox()).toEqual({ x: -10, y: 0, width: 20, height: 10 });
  layer.clipsChildren = true;
  expect(layer.worldBoundingBox()).toEqual(layer.boundingBox());
});

test('each kind of change is reported once, and only if a value changed', () => {
  const heard: string[] = [];
  const box = node({ width: 5 });
  for (const key of [NodeEvent.SIZE_CHANGED, NodeEvent.SCALE_CHANGED, NodeEvent.ANCHOR_CHANGED]) {
    box.on(key, () => heard.push(key));
  }
  box.size = { width: 8, height: 9 };
  box.width = 8;
  box.scale = 2;
  box.setAnchor(0, 0);
  expect(heard).toEqual(['size-changed', 'scale-changed', 'anchor-changed']);
});

test('the renderer learns of each changed live node once, with all that changed', () => {
  const stage = createStage();
  const window = node({ children: [node()] });
  stage.canvas.addChild(window);
  takeChanges();
  window.x = 5;
  window.opacity = 10;
  window.children[0].group = 'topCamera';
  const changes = () => takeChanges().map((changed) => [changed, changed.changed]);
  expect(changes()).toEqual([
    [window, Change.TRANSFORM | Change.APPEARANCE],
    [window.children[0], Change.GROUP],
  ]);
  expect(changes()).toEqual([]);

  window.active = false;
  // Not reported: the renderer compares everything once the node is active again.
  window.x = 6;
  expect(changes()).toEqual([[window, Change.ACTIVE]]);
  window.active = true;
  expect(changes()).toEqual([[window, Change.CHILDREN | Change.ACTIVE]]);
  stage.destroy();
});
