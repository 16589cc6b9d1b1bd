import {
  Graphics,
  Label,
  make,
  node,
  ScrollView,
  Sprite,
  SpriteFrame,
  setTextMeasurer,
  Texture,
  vec2,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { KeySpriteFrame } from './common';
import { IconComponent } from './icons';
import { ScrollViewStickyItemComponent } from './scroll-view';
import { StrikethroughTextComponent } from './strikethrough-text';
import { TypableTextComponent } from './typable-text';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
  setTextMeasurer({ measure: (text, _family, size) => ({ width: text.length * size }) });
});
afterEach(() => {
  setTextMeasurer(null);
  stage.destroy();
});

describe('icon', () => {
  const coin = new SpriteFrame(new Texture(10, 10));

  function anIcon(): IconComponent {
    const sprite = make(Sprite);
    const icon = make(IconComponent, { _iconSprite: sprite, _icons: [new KeySpriteFrame('coin', coin)] });
    stage.canvas.addChild(node({ components: [sprite, icon] }));
    return icon;
  }

  it('shows the picture of its key, and nothing for a key it does not know', () => {
    const icon = anIcon();
    const heard: string[] = [];
    icon.node.on(IconComponent.EVENT_CHANGE_ICON, (key: string) => heard.push(key));
    // The icon already has a picture for this key, which it keeps.
    icon.initialize({ icons: [new KeySpriteFrame('coin', null)] });
    icon.icon = 'coin';
    expect([icon._iconSprite?.spriteFrame, icon.node.active]).toEqual([coin, true]);
    // `true`: the node stays visible and emits no event.
    icon.setIcon('gem', true);
    expect([icon._iconSprite?.spriteFrame, icon.node.active]).toEqual([null, true]);
    icon.setIcon('gem');
    expect(icon.node.active).toBe(false);
    expect(heard).toEqual(['coin', 'gem']);
  });

  it('gets its own look back when the shadow is switched off, even if it was switched on twice', () => {
    const icon = anIcon();
    const { node: iconNode } = icon;
    iconNode.color = { r: 1, g: 2, b: 3 };
    const shadow = { material: 'gray', color: { r: 9, g: 9, b: 9, a: 128 } } as const;
    icon.setShadow(true, shadow);
    icon.setShadow(true, shadow);
    expect([iconNode.opacity, iconNode.color.r, icon._iconSprite?.material]).toEqual([128, 9, 'gray']);
    expect(icon._iconSprite?.sourceBlend).toBe('sourceAlpha');
    icon.setShadow(false);
    expect([iconNode.opacity, iconNode.color.r, icon._iconSprite?.material]).toEqual([255, 1, 'normal']);
    expect(icon._iconSprite?.sourceBlend).toBe('one');
  });
});

describe('typed text', () => {
  function aText(fields: Partial<TypableTextComponent> = {}): { text: TypableTextComponent; label: Label } {
    const label = make(Label, { overflow: 'clamp', fontSize: 20 });
    const text = make(TypableTextComponent, fields);
    stage.canvas.addChild(node({ width: 200, height: 40, components: [label, text] }));
    return { text, label };
  }

  it('comes letter by letter, and faster after a skip', async () => {
    const { text, label } = aText();
    let done = false;
    const typing = text.type('0123456789').then(() => {
      done = true;
    });
    await stage.play(0.15, 0.05);
    expect(label.string).toBe('012');
    // The current delay still has to pass; after it, each frame types two letters.
    text.skip();
    await stage.play(0.025, 0.025);
    expect(label.string).toBe('012');
    await stage.play(0.025, 0.025);
    expect(label.string).toBe('01234');
    await stage.play(0.02, 0.01);
    expect([label.string, text.isTyping(), done]).toEqual(['012345678', true, false]);
    await stage.play(0.01, 0.01);
    await typing;
    expect([label.string, text.isTyping()]).toEqual(['0123456789', false]);
  });

  it.each([
    ['at once without a delay', { _typeDelay: 0 }, 0],
    ['in the next step after a skip with the multiplier 0', { _skipTypeStepMultiplier: 0 }, 0.05],
  ])('shows the whole text %s', async (_name, fields, seconds) => {
    const { text, label } = aText(fields);
    text.type('hello');
    text.skip();
    if (seconds) await stage.play(seconds, seconds);
    expect([label.string, text.isTyping()]).toEqual(['hello', false]);
  });

  it('pauses while hidden, and ends the wait for it when it is destroyed', async () => {
    const { text, label } = aText();
    const typing = text.type('hello');
    text.node.active = false;
    await stage.play(1);
    expect(label.string).toBe('');
    text.node.destroy();
    await typing;
  });

  it('has its final size from the first letter on, and grows back for a shorter text', async () => {
    const measurer = make(Label, { overflow: 'shrink', wrap: false });
    stage.canvas.addChild(node({ width: 200, height: 40, opacity: 0, components: [measurer] }));
    const { text, label } = aText({ _measurer: measurer });
    text.type('twenty letters in it');
    await stage.play(0.05, 0.05);
    expect([label.string, label.fontSize]).toEqual(['t', 10]);
    text.type('short');
    expect(label.fontSize).toBe(20);
  });

  it('types no word that then jumps into the next line', async () => {
    const measurer = make(Label, { overflow: 'shrink', fontSize: 20 });
    stage.canvas.addChild(node({ width: 100, height: 80, opacity: 0, components: [measurer] }));
    const { text, label } = aText({ _measurer: measurer });
    text.type('one two threefour');
    await stage.play(0.05 * 10, 0.05);
    expect(label.string).toBe('one two\nth');
  });
});

describe('sticky item', () => {
  it('has a copy at the edge behind which it was scrolled', () => {
    const item = node({ name: 'me', y: 0, width: 100, height: 40 });
    const content = node({ width: 100, height: 1000, children: [item] });
    const area = node({ width: 100, height: 200, children: [content] });
    const scrollView = make(ScrollView, { content });
    const sticky = make(ScrollViewStickyItemComponent, { _scrollView: scrollView, _visibleArea: area });
    stage.canvas.addChild(node({ components: [scrollView, sticky], children: [area] }));
    // The item is in the middle of the content, 480 to 520 below the top.
    const scroll = (y: number): void => scrollView.scrollToOffset(vec2(0, y));
    const seen = (): unknown[] => [sticky.getStickyCopy()?.active, sticky.getStickyCopy()?.y, item.opacity];

    scroll(0);
    sticky.setItemToStick(item);
    expect(seen()).toEqual([true, -80, 0]);
    // The item is invisible now, but a new copy of it must not be.
    const old = sticky.getStickyCopy();
    sticky.setItemToStick(item);
    expect([old?.isValid, sticky.getStickyCopy()?.opacity]).toEqual([false, 255]);
    scroll(400);
    expect([sticky.getStickyCopy()?.active, item.opacity]).toEqual([false, 255]);
    scroll(510);
    expect(seen()).toEqual([true, 80, 0]);
    sticky.setItemToStick(null);
    expect([item.opacity, area.children.length]).toEqual([255, 1]);
  });
});

describe('strikethrough', () => {
  it('reaches a little beyond the label, follows its size, and is hidden with it', () => {
    const line = make(StrikethroughTextComponent);
    const label = make(Label, { string: '12345', fontSize: 40 });
    stage.canvas.addChild(node({ components: [label, line] }));
    stage.advance(0);
    const drawings = (): unknown[] => line._graphicsNode!.getComponent(Graphics)!.drawings;
    const lineOf = (half: number, width = 3.2, y = 0): object => ({
      width,
      shapes: [{ points: [vec2(-half, y), vec2(half, y)] }],
    });
    expect(drawings()).toMatchObject([lineOf(110)]);
    label.string = '1234567';
    expect(drawings()).toMatchObject([lineOf(150)]);
    // Both values are out of range, and are limited.
    line.strikethroughThickness = 0.5;
    line.verticalOffset = -1;
    expect([line.strikethroughThickness, line.verticalOffset]).toEqual([0.3, -0.5]);
    expect(drawings()).toMatchObject([lineOf(150, 12, -20)]);
    line.node.active = false;
    line.updateStrikethrough();
    expect(drawings()).toEqual([]);
  });
});
