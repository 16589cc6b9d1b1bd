import { expect, test } from 'vitest';
import { Atlas, SpriteFrame, Texture } from '../assets';
import { NodeEvent } from '../events';
import { Component, component, make, node } from '../nodes';
import { createStage } from '../testing';
import { RichText } from './RichText';
import { parseMarkup } from './text/markup';

const red = { r: 255, g: 0, b: 0 };
const atlas = new Atlas([['gem', new SpriteFrame(new Texture(80, 40))]]);

function richText(fields: Parameters<typeof make<RichText>>[1]): RichText {
  const text = make(RichText, { fontSize: 20, lineHeight: 25, atlas, ...fields });
  node({ components: [text] });
  return text;
}

test.each([
  ['a blank before an equals sign', 'a<color =#ff0000>b</color>c', ['a', 'b', 'c'], [null, red, null]],
  [
    'nested tags',
    '<outline color=#000000 width=2><color =#ff0000>a</color>b</outline>',
    ['a', 'b'],
    [red, null],
  ],
  ['unknown tags and single angle brackets as text', '1 < 2 > 0 <unknown>', ['1 < 2 > 0 <unknown>'], [null]],
  ['a tag that is never closed', '<color=#f00>all', ['all'], [red]],
  ['an invalid colour as none', '<color =#zz>x</color>', ['x'], [null]],
])('the markup parser reads %s', (_case, source, texts, colors) => {
  const runs = parseMarkup(source);
  expect(runs.map((run) => (run.kind === 'text' ? run.text : run.name))).toEqual(texts);
  expect(runs.map((run) => run.color)).toEqual(colors);
});

test('a detached rich text is as wide as `maxWidth` and as high as its lines', () => {
  const text = richText({ string: 'one <color =#ff0000>two</color> three', maxWidth: 75 });
  expect(text.pieces.map((piece) => piece.string)).toEqual(['one ', 'two', 'three']);
  expect(text.node.size).toEqual({ width: 75, height: 50 });
});

test('pictures are as high as the letters unless their tag has a size', () => {
  const text = richText({ string: "ab<img src='gem' click='handler' /><img src='gem' width=10 height=30/>" });
  expect(text.pieces.map(({ width, height }) => [width, height])).toEqual([
    [20, 20],
    [40, 20],
    [10, 30],
  ]);
  expect(text.node.width).toBe(70);
});

test('a changed piece of text stays changed, and the size of the node stays the same', () => {
  const text = richText({ string: 'tea' });
  let resized = 0;
  text.node.on(NodeEvent.SIZE_CHANGED, () => resized++);
  // Marks around the text that set its direction, from right to left.
  text.pieces[0].string = `\u2067${text.pieces[0].string}\u2069`;
  expect(text.pieces[0].string).toBe('\u2067tea\u2069');
  expect(resized).toBe(0);
});

@component('PictureTaps')
class PictureTaps extends Component {
  count = 0;
  onGem(): void {
    this.count++;
  }
}

test('a tap on a picture calls its method; a text without such pictures lets touches through', () => {
  const stage = createStage();
  const text = richText({ string: "ab<img src='gem' click='onGem'/>" });
  const taps = text.node.addComponent(PictureTaps);
  let below = 0;
  const button = node({ width: 500, height: 500 });
  button.on(NodeEvent.TOUCH_END, () => below++);
  stage.canvas.addChild(button).addChild(text.node);
  const middleOf = (piece: number) => {
    const { x, y, width, height } = text.pieces[piece].box;
    return text.node.toWorld({ x: x + width / 2, y: y + height / 2 });
  };
  stage.tap(middleOf(0));
  expect(taps.count).toBe(0);
  stage.tap(middleOf(1));
  expect(taps.count).toBe(1);
  text.string = 'plain';
  stage.tap(middleOf(0));
  expect(below).toBe(1);
});
