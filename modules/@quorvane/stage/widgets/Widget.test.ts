import { beforeEach, expect, test } from 'vitest';
import { make, type Node, node } from '../nodes';
import { director } from '../scenes';
import { createStage, type TestStage } from '../testing';
import { Widget } from './Widget';

let stage: TestStage;
beforeEach(() => {
  stage = createStage({ width: 1000, height: 500 });
});

function aligned(fields: Parameters<typeof make<Widget>>[1], nodeFields = {}): Widget {
  const widget = make(Widget, fields);
  node({ width: 100, height: 50, ...nodeFields, components: [widget] });
  return widget;
}

const shape = ({ x, y, width, height }: Node): number[] => [x, y, width, height];

test.each([
  ['left and top', { left: 10, top: 20 }, {}, [-440, 205, 100, 50]],
  ['right by its scaled size', { right: 0, bottom: 0 }, { scale: 2 }, [400, -200, 100, 50]],
  ['an anchor of its own', { right: 0 }, { anchorX: 0 }, [400, 0, 100, 50]],
  ['a share of the parent', { left: 0.1, leftInPercent: true }, {}, [-350, 0, 100, 50]],
  ['stretched between sides', { left: 100, right: 200, top: 0, bottom: 0 }, {}, [-50, 0, 700, 500]],
  ['centres', { horizontalCenter: 5, verticalCenter: -7 }, { anchorX: 0 }, [-45, -7, 100, 50]],
  ['no side set, so the node stays in its place', {}, { x: 3, y: 4 }, [3, 4, 100, 50]],
])('aligns to the parent: %s', (_case, fields, nodeFields, result) => {
  const widget = aligned(fields, nodeFields);
  // `refresh` also works while the node isn't live.
  stage.canvas.active = false;
  stage.canvas.addChild(widget.node);
  widget.refresh();
  expect(shape(widget.node)).toEqual(result);
});

test('a node that was moved is aligned again when its parent is resized or an offset changes', () => {
  const widget = aligned({ left: 0 });
  stage.canvas.addChild(widget.node);
  stage.advance(0);
  expect(widget.node.x).toBe(-450);
  widget.node.x = -1;
  stage.advance(0);
  expect(widget.node.x).toBe(-1);
  director.resize(900, 500);
  stage.advance(0);
  expect(widget.node.x).toBe(-400);
  widget.left = 10;
  stage.advance(0);
  expect(widget.node.x).toBe(-390);
});

test('a stretched parent is aligned before the nodes within it', () => {
  const inner = aligned({ right: 0 });
  const outer = aligned({ left: 0, right: 0 });
  outer.node.addChild(inner.node);
  stage.canvas.addChild(outer.node);
  stage.advance(0);
  expect(inner.node.x).toBe(450);
});
