import { beforeEach, expect, test } from 'vitest';
import { NodeEvent } from '../events';
import { cloneNode, make, Node, node } from '../nodes';
import { createStage, type TestStage } from '../testing';
import { Label } from './Label';

// Without a screen, every letter is half as wide as the font size.

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});

function label(fields: Parameters<typeof make<Label>>[1], width = 0, height = 0): Label {
  const text = make(Label, { fontSize: 20, lineHeight: 25, ...fields });
  node({ width, height, components: [text] });
  return text;
}

test('a detached label has its size at once, also after changes', () => {
  const text = label({ string: 'tea' });
  expect(text.node.size).toEqual({ width: 30, height: 25 });
  text.string = 'tea\ncups';
  expect(text.node.size).toEqual({ width: 40, height: 50 });
  text.fontSize = 40;
  expect(text.node.width).toBe(80);
});

test('resizeHeight wraps at the given width and follows its changes', () => {
  const text = label({ string: 'one two three', overflow: 'resizeHeight' }, 75);
  expect(text.lines.map((line) => line.text)).toEqual(['one two', 'three']);
  expect(text.node.height).toBe(50);
  text.node.width = 50;
  expect(text.node.size).toEqual({ width: 50, height: 75 });
});

test('even lines leave no single word on the last line', () => {
  const text = label({ string: 'one two three four', overflow: 'shrink' }, 160, 100);
  expect(text.lines.map((line) => line.text)).toEqual(['one two three', 'four']);
  text.even = true;
  expect(text.lines.map((line) => line.text)).toEqual(['one two', 'three four']);
});

test.each([
  ['a line that fits', 'cup', true, 100, 30, 20],
  ['a word that is too long, without splitting it', 'teapots', true, 35, 100, 10],
  ['lines that have to fit the height', 'one two three four', true, 60, 30, 12],
  ['a line that may not wrap', 'one two', false, 35, 100, 10],
  ['a box without a height limit', 'one two', true, 40, 0, 20],
])('shrink finds the largest font size for %s', (_case, string, wrap, width, height, size) => {
  const text = label({ string, wrap, overflow: 'shrink' }, width, height);
  expect(text.actualFontSize).toBe(size);
  expect(text.node.size).toEqual({ width, height });
});

test('a shrunk text grows again with its box, up to the font size that is set', () => {
  const text = label({ string: 'teapot', overflow: 'shrink' }, 30, 50);
  expect(text.actualFontSize).toBe(10);
  text.node.width = 500;
  expect(text.actualFontSize).toBe(20);
});

test.each([
  [200, 'One two. Three four five.', ['One two.', 'Three four five.']],
  // Even if that makes the text wider.
  [200, 'No room! Merge something', ['No room!', 'Merge something']],
  // Each sentence gets even lines by itself: as wide as the first one, the second would end with one word.
  [
    200,
    'One two three four. Five six seven nine ten.',
    ['One two three four.', 'Five six seven', 'nine ten.'],
  ],
  [200, 'One two three four five.\n\nSix.', ['One two three', 'four five.', '', 'Six.']],
  // A break after "Oh!" would be too uneven.
  [200, 'Oh! One two three four.', ['Oh! One two', 'three four.']],
  // The same in Japanese: too uneven after the first sentence here, even enough in the next row.
  [120, '上へ。同じものが新しいものに！', ['上へ。同じものが', '新しいものに！']],
  [120, '置いていった。同じものをふたつ！', ['置いていった。', '同じものをふたつ！']],
  // って belongs to the quotation before it.
  [160, '「あけること！」って。どうしよう？', ['「あけること！」って。', 'どうしよう？']],
  // Even lines would part the words for "fir tree".
  [50, 'モミの木を飾る', ['モミの木を', '飾る']],
])('at width %i, even lines end with a sentence unless that is too uneven: %s', (width, string, lines) => {
  const text = make(Label, { string, fontSize: 20, wrap: true, overflow: 'resizeHeight', even: true });
  node({ width, components: [text] });
  expect(text.lines.map((line) => line.text)).toEqual(lines);
});

test('clamp shows only what there is room for', () => {
  const text = label({ string: 'one two three', overflow: 'clamp' }, 40, 50);
  expect(text.lines.map((line) => line.text)).toEqual(['one', 'two']);
  text.wrap = false;
  expect(text.lines.map((line) => line.text)).toEqual(['one ']);
});

test('lines stand in the box as aligned, around the anchor', () => {
  const text = label({ string: 'ab', align: 'right', verticalAlign: 'top', overflow: 'clamp' }, 100, 100);
  expect(text.lines).toEqual([{ text: 'ab', width: 20, x: 30, y: 37.5 }]);
  text.node.setAnchor(0, 0);
  expect(text.lines[0]).toMatchObject({ x: 80, y: 87.5 });
});

test('a disabled label does not resize its node, since another text may be there', () => {
  const text = label({ string: 'tea' });
  text.enabled = false;
  text.node.setSize(7, 7);
  text.string = 'much longer';
  expect(text.node.width).toBe(7);
  text.enabled = true;
  expect(text.node.width).toBe(110);
});

test('a copy keeps text and size', () => {
  const text = label({ string: 'tea' });
  text.node.width = 100;
  const copy = cloneNode(text.node);
  expect(copy.size).toEqual(text.node.size);
  expect(copy.getComponent(Label)?.string).toBe('tea');
});

test('setting a text reports the new size within the call', () => {
  const holder = new Node();
  stage.canvas.addChild(holder);
  const text = holder.addComponent(Label);
  const widths: number[] = [];
  holder.on(NodeEvent.SIZE_CHANGED, () => widths.push(holder.width));
  text.fontSize = 20;
  text.string = 'tea';
  expect(widths).toContain(30);
});

test.each([
  [
    'keeps words whole, with their endings',
    'わたしたちの荷物を庭に置いた',
    ['わたしたちの', '荷物を庭に置いた'],
  ],
  [
    'begins no line with a full stop, nor ends one with a bracket',
    'ここがあの「森」だ。',
    ['ここがあの', '「森」だ。'],
  ],
  [
    'begins no line with a comma after a Latin letter',
    'フィリップス・A、支配人',
    ['フィリップス・', 'A、支配人'],
  ],
  [
    'breaks between phrases rather than between words',
    '木を植えましょう、お客さまと。',
    ['木を', '植えましょう、', 'お客さまと。'],
  ],
  [
    'breaks a phrase that is longer than a line after a particle',
    'みんなのごほうびのいちご',
    ['みんなの', 'ごほうびのいちご'],
  ],
  [
    'breaks a word that is longer than a line',
    'デザインスタジオコンテスト',
    ['デザインスタジオ', 'コンテスト'],
  ],
])('Japanese text %s', (_, string, lines) => {
  const label = make(Label, { string, fontSize: 20, wrap: true, overflow: 'resizeHeight' });
  node({ width: 80, components: [label] });
  expect(label.lines.map(({ text }) => text)).toEqual(lines);
});
