import { beforeEach, expect, test } from 'vitest';
import { NodeEvent } from '../events';
import { make, type Node, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { Label } from './Label';
import { Layout } from './Layout';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});

const box = (width: number, height = width, fields = {}): Node => node({ width, height, ...fields });

function layout(fields: Parameters<typeof make<Layout>>[1], children: Node[], nodeFields = {}): Layout {
  const part = make(Layout, fields);
  node({ width: 100, height: 100, ...nodeFields, components: [part], children });
  return part;
}

const places = (part: Layout): number[][] => part.node.children.map(({ x, y }) => [x, y]);

test('a row sets x alone and counts neither inactive children nor scale', () => {
  const row = layout({ type: 'row', resize: 'container', paddingLeft: 5, paddingRight: 10, spacingX: 3 }, [
    box(20, 20, { y: 7, scale: 0 }),
    box(500, 20, { active: false }),
    box(30, 20, { anchorX: 0 }),
  ]);
  row.refresh();
  expect(row.node.size).toEqual({ width: 68, height: 100 });
  expect(row.node.children[0].position).toEqual({ x: -19, y: 7 });
  expect(row.node.children[2].x).toBe(-6);
});

test('a column runs down from the top and sets y alone', () => {
  const column = layout(
    { type: 'column', resize: 'container', paddingTop: 10, spacingY: 5 },
    [box(20), box(30)],
    { anchorY: 1 },
  );
  column.refresh();
  expect(column.node.size).toEqual({ width: 100, height: 65 });
  expect(places(column)).toEqual([
    [0, -20],
    [0, -50],
  ]);
});

test('in a column that follows the scale, the others have moved up by the time a child has shrunk', () => {
  const children = [box(20), box(30)];
  const column = layout({ type: 'column', resize: 'container', spacingY: 5, followsScale: true }, children, {
    anchorY: 1,
  });
  stage.canvas.addChild(column.node);
  const heights = [1, 0.5, 0].map((scale) => {
    children[0]!.scale = scale;
    stage.advance(1 / 60);
    return [children[1]!.y, column.node.height];
  });
  expect(heights).toEqual([
    [-40, 55],
    [-27.5, 42.5],
    [-15, 30],
  ]);
});

test('a grid fills rows within its width and grows down', () => {
  const grid = layout(
    { type: 'grid', resize: 'container', spacingX: 10, spacingY: 10 },
    [box(45), box(45, 20), box(45, 30)],
    { anchorX: 0, anchorY: 1 },
  );
  grid.refresh();
  expect(grid.node.size).toEqual({ width: 100, height: 85 });
  expect(places(grid)).toEqual([
    [22.5, -22.5],
    [77.5, -10],
    [22.5, -70],
  ]);
});

test('a changed layout gets its new size once, at the layout step', () => {
  const text = make(Label, { string: 'tea', fontSize: 20 });
  const row = layout({ type: 'row', resize: 'container' }, [node({ components: [text] })]);
  stage.canvas.addChild(row.node);
  stage.advance(0);
  // Without a screen, every letter is half as wide as the font size.
  expect(row.node.width).toBe(30);

  text.string = 'teapot';
  const widths: number[] = [];
  row.node.on(NodeEvent.SIZE_CHANGED, () => widths.push(row.node.width));
  row.node.addChild(box(40));
  expect(widths).toEqual([]);
  stage.advance(0);
  expect(widths).toEqual([100]);
});

test('a layout follows its children while it is live, and not while it is switched off', () => {
  const row = layout({ type: 'row', resize: 'container' }, [box(10), box(20), box(30)]);
  stage.canvas.addChild(row.node);
  const widthAfter = (change: () => void): number => {
    change();
    stage.advance(0);
    return row.node.width;
  };
  const [first, second, third] = row.node.children;
  expect(widthAfter(() => (first.active = false))).toBe(50);
  expect(widthAfter(() => (second.width = 25))).toBe(55);
  expect(widthAfter(() => third.destroy())).toBe(25);
  row.enabled = false;
  expect(widthAfter(() => (first.active = true))).toBe(25);
  row.refresh();
  expect(row.node.width).toBe(25);
  expect(widthAfter(() => (row.enabled = true))).toBe(35);
});

test('an outer layout uses the new size of inner layouts in the same frame', () => {
  const inner = layout({ type: 'row', resize: 'container' }, [box(10)]);
  const outer = layout({ type: 'row', resize: 'container' }, [inner.node, box(10)]);
  outer.refresh();
  expect(outer.node.width).toBe(20);
  stage.canvas.addChild(outer.node);
  stage.advance(0);
  inner.node.addChild(box(70));
  stage.advance(0);
  expect(outer.node.width).toBe(90);
});

test('a layout counts a child that a listener resizes in the same frame', () => {
  const child = box(200);
  const row = layout({ type: 'row', resize: 'container' }, [child]);
  stage.canvas.addChild(row.node);
  row.node.once(NodeEvent.SIZE_CHANGED, () => {
    child.width = 150;
  });
  stage.advance(0);
  expect(row.node.width).toBe(150);
});
