import { beforeEach, expect, test } from 'vitest';
import { NodeEvent } from '../events';
import { make, type Node, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { ScrollEvent, ScrollView } from './ScrollView';
import { Widget } from './Widget';

let stage: TestStage;
let list: ScrollView;
let content: Node;
let item: Node;
let heard: string[];

/** A view of 200 × 100 in the middle of the screen, onto a content of 200 × 500. */
beforeEach(() => {
  stage = createStage();
  heard = [];
  item = node({ width: 50, height: 50 });
  content = node({ width: 200, height: 500, children: [item] });
  list = make(ScrollView, { content });
  const view = node({ width: 200, height: 100, components: [list], children: [content] });
  stage.canvas.addChild(view);
  for (const event of [NodeEvent.TOUCH_END, NodeEvent.TOUCH_CANCEL]) item.on(event, () => heard.push(event));
  for (const event of Object.values(ScrollEvent)) view.on(event, () => heard.push(event));
});

test('a list begins at its top', () => {
  expect(list.offset).toEqual({ x: 0, y: 0 });
  expect(content.y).toBe(-200);
});

test.each([
  ['reaches an offset within the content', { x: 0, y: 150 }, { x: 0, y: 150 }],
  ['stops at the end of the content', { x: 30, y: 900 }, { x: 0, y: 400 }],
  ['stops at the top of the content', { x: 0, y: -50 }, { x: 0, y: 0 }],
])('a scroll without a duration %s', (_case, to, offset) => {
  list.scrollToOffset(to);
  expect(list.offset).toEqual(offset);
  expect(content.y).toBe(-200 + offset.y);
});

test('horizontal offsets are set as positive numbers and read as negative ones', () => {
  content.setSize(500, 100);
  list.horizontal = true;
  list.vertical = false;
  list.scrollToOffset({ x: 120, y: 0 });
  expect(list.offset).toEqual({ x: -120, y: 0 });
});

test('a list at its end stays there when the view inside it grows with the screen', async () => {
  const content = node({ width: 100, height: 500, anchorY: 1 });
  const view = node({ anchorY: 1, components: [make(Widget, { top: 0, bottom: 0 })], children: [content] });
  const list = make(ScrollView, { content });
  const frame = node({ width: 100, height: 200, anchorY: 1, components: [list], children: [view] });
  stage.canvas.addChild(frame);
  await stage.play(0.1);
  list.scrollToBottom();
  frame.height = 400;
  await stage.play(0.1);
  expect(list.offset.y).toBe(100);
});

test('a row that scrolls while its view grows keeps its vertical position', () => {
  content.setSize(500, 100);
  list.horizontal = true;
  list.vertical = false;
  content.y = 0;
  list.scrollToOffset({ x: 120, y: 0 }, 1);
  stage.advance(0.5);
  list.node.height = 300;
  stage.advance(0.6);
  expect([list.offset.x, content.y]).toEqual([-120, 0]);
});

test('a scroll ends exactly at its target, in the given time, unless it is stopped', () => {
  list.scrollToBottom(0.5);
  stage.advance(0.25);
  expect(list.offset.y).toBeGreaterThan(200);
  stage.advance(0.3);
  expect(list.offset.y).toBe(400);
  expect(heard.at(-1)).toBe(ScrollEvent.ENDED);
  list.scrollToTop(1, false);
  stage.advance(0.5);
  expect(list.offset.y).toBeCloseTo(200);
  list.stopScroll();
  stage.advance(1);
  expect(list.offset.y).toBeCloseTo(200);
});

test('a scroll ends at the new end if the content shrinks on the way', () => {
  list.scrollToBottom(0.5);
  stage.advance(0.25);
  content.height = 300;
  stage.advance(0.1);
  expect(list.offset.y).toBeLessThanOrEqual(200);
  stage.advance(0.3);
  expect([list.offset.y, list.isScrolling]).toEqual([200, false]);
});

test('content that fits stays at the top', () => {
  content.setSize(200, 60);
  expect(list.maxOffset).toEqual({ x: 0, y: 0 });
  list.scrollToBottom();
  expect(content.y).toBe(20);
});

test('a list that grows or shrinks stays where it was scrolled to, or at its new end', () => {
  list.scrollToOffset({ x: 0, y: 100 });
  content.height = 900;
  expect(list.offset.y).toBe(100);
  content.height = 150;
  expect(list.offset.y).toBe(50);
});

test('a drag along the list takes the touch from the pressed item', () => {
  list.scrollToOffset({ x: 0, y: 200 });
  heard.length = 0;
  const { x, y } = item.toWorld({ x: 0, y: 0 });
  const finger = stage.touch(item).move({ x, y: y + 8 });
  expect(heard).toEqual([]);
  // Until then the content rests, and it doesn't jump after the finger.
  finger.move({ x, y: y + 12 }).move({ x: x + 3, y: y + 30 });
  expect(heard).toEqual([NodeEvent.TOUCH_CANCEL, ScrollEvent.BEGAN, ScrollEvent.SCROLLING]);
  expect(list.offset.y).toBe(218);
  finger.release();
  expect(heard).not.toContain(NodeEvent.TOUCH_END);
});

test('a timed scroll leaves the content to the finger that drags it', () => {
  const { x, y } = list.node.toWorld({ x: 0, y: 0 });
  const finger = stage.touch(list.node).move({ x, y: y + 50 });
  list.scrollToTop(0.5);
  stage.advance(0.3);
  expect(list.offset.y).toBe(25);
  finger.release();
});

test('a drag takes the content over from a timed scroll that began under the resting finger', () => {
  const { x, y } = list.node.toWorld({ x: 0, y: 0 });
  const finger = stage.touch(list.node);
  list.scrollToBottom(0.5);
  stage.advance(0.1);
  const before = list.offset.y;
  finger.move({ x, y: y + 45 });
  stage.advance(0.3);
  expect(list.offset.y).toBeCloseTo(before + 20);
  finger.release();
});

test.each([
  ['that moves fast only stops it', 0.5, []],
  ['that hardly moves any more presses what lies there', 4, [NodeEvent.TOUCH_END]],
])('a tap on a list %s', (_case, seconds, heardByItem) => {
  item.height = 500;
  list.scrollToBottom(seconds, false);
  stage.advance(0.1);
  heard.length = 0;
  stage.tap(list.node);
  expect([heard.filter((event) => event === NodeEvent.TOUCH_END), list.isScrolling]).toEqual([
    heardByItem,
    false,
  ]);
});

test('a drag across the list leaves the touch to the pressed item', () => {
  const { x, y } = item.toWorld({ x: 0, y: 0 });
  const finger = stage.touch(item).move({ x: x + 20, y: y + 5 });
  // Lifted outside the item, the finger would send it a cancel.
  finger.move({ x: x + 20, y: y + 60 }).release({ x, y });
  expect(heard).toEqual([NodeEvent.TOUCH_END]);
});

test('a flung list goes on, but not past its end; one pulled past its top comes back', () => {
  const { x, y } = list.node.toWorld({ x: 0, y: 0 });
  const finger = stage.touch(list.node);
  for (let distance = 10; distance <= 50; distance += 10) {
    finger.move({ x, y: y + distance });
    stage.advance(1 / 60);
  }
  finger.release();
  const offset = list.offset.y;
  stage.advance(0.2);
  expect(list.offset.y).toBeGreaterThan(offset + 20);
  stage.advance(5);
  expect(list.offset.y).toBeLessThanOrEqual(400);

  // Beyond its end, a list only follows 0.4 of the finger's movement.
  list.scrollToTop();
  stage
    .touch(list.node)
    .move({ x, y: y - 75 })
    .release();
  expect(list.offset.y).toBe(-20);
  stage.advance(0.3);
  expect(list.offset.y).toBe(0);
});

test('switching a list off ends the drag under the finger', () => {
  const { x, y } = item.toWorld({ x: 0, y: 0 });
  const finger = stage.touch(item).move({ x, y: y + 65 });
  list.enabled = false;
  finger.move({ x, y: y + 90 }).release();
  stage.advance(1);
  expect(list.offset.y).toBe(40);
});

test('a strip within a list takes the drags along it, and the list takes the others', () => {
  const strip = make(ScrollView, { horizontal: true, vertical: false });
  strip.content = node({ width: 900, height: 50 });
  const holder = node({ width: 200, height: 50, components: [strip], children: [strip.content] });
  content.addChild(holder);
  const { x, y } = holder.toWorld({ x: 0, y: 0 });
  stage
    .touch({ x, y })
    .move({ x: x - 65, y })
    .release();
  expect([strip.offset.x, list.offset.y]).toEqual([-40, 0]);
  stage
    .touch({ x, y })
    .move({ x, y: y + 65 })
    .release();
  expect([strip.offset.x, list.offset.y]).toEqual([-40, 40]);
});

test.each<[string, () => void]>([
  ['by itself', () => {}],
  ['with a tap', () => stage.tap(list.node)],
  ['with `stopScroll`', () => list.stopScroll()],
  ['with a jump elsewhere', () => list.scrollToBottom()],
  ['as the list is removed', () => list.node.removeFromParent()],
])('a fling that ends %s reports its end once', (_how, stop) => {
  const { x, y } = list.node.toWorld({ x: 0, y: 0 });
  const finger = stage.touch(list.node);
  for (let distance = 20; distance <= 100; distance += 20) {
    finger.move({ x, y: y + distance });
    stage.advance(1 / 60);
  }
  finger.release();
  stage.advance(0.1);
  stop();
  stage.advance(5);
  const beginAndEnd: string[] = [ScrollEvent.BEGAN, ScrollEvent.ENDED];
  expect(heard.filter((event) => beginAndEnd.includes(event))).toEqual(beginAndEnd);
  expect(list.isScrolling).toBe(false);
});

test('a fling goes on, even if all of it lies between two frames', () => {
  const { x, y } = list.node.toWorld({ x: 0, y: 0 });
  stage
    .touch(list.node)
    .move({ x, y: y + 20 })
    .move({ x, y: y + 100 })
    .release();
  stage.advance(1, 1 / 15);
  expect(list.offset.y).toBeGreaterThan(200);
});

test('a drag ends with its touch, even if the canvas keeps the end of the touch from the list', () => {
  const { x, y } = list.node.toWorld({ x: 0, y: 0 });
  const finger = stage.touch(list.node).move({ x, y: y - 60 });
  for (const event of [NodeEvent.TOUCH_END, NodeEvent.TOUCH_CANCEL]) {
    stage.canvas.on(event, (touch) => touch.stopPropagation(), undefined, true);
  }
  finger.release();
  stage.advance(1);
  expect([list.isScrolling, list.offset.y]).toEqual([false, 0]);
});
