import { Inject } from '@quorvane/corebits';
import {
  Button,
  color,
  definePrefab,
  errorHook,
  Label,
  LabelOutline,
  Layout,
  make,
  node,
  Sprite,
  SpriteFrame,
  setTextMeasurer,
  Texture,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { I18N } from '../../i18n';
import { KeySpriteFrame } from '../common';
import { IconComponent } from '../icons';
import { ButtonControlComponent } from './ButtonControlComponent';
import { ButtonStyle } from './ButtonStyle';
import { ButtonToggleStyle } from './ButtonToggleStyle';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
  setTextMeasurer({ measure: (text, _family, size) => ({ width: text.length * size }) });
  const i18n = new I18N({ fallbackLanguage: 'en' });
  i18n.registerLanguage('en', { play: 'Play!', long: 'A very long text' });
  Inject.setRegistry({ getInject: () => i18n });
});
afterEach(() => {
  setTextMeasurer(null);
  Inject.setRegistry(null);
  stage.destroy();
});

const green = new SpriteFrame(new Texture(8, 8));
const gray = new SpriteFrame(new Texture(8, 8));

/** Creates a button 200 wide, with an icon 20 wide and a label in a row. */
function aButton(fields: Partial<ButtonControlComponent> = {}): ButtonControlComponent {
  const label = make(Label, { fontSize: 20 });
  const iconSprite = make(Sprite);
  const icon = make(IconComponent, {
    _iconSprite: iconSprite,
    _icons: [new KeySpriteFrame('star', green)],
  });
  const content = make(Layout, { type: 'row', resize: 'container', paddingLeft: 10, spacingX: 5 });
  const button = make(ButtonControlComponent, {
    _label: label,
    _iconComponent: icon,
    _content: content,
    _button: make(Button),
    _styles: [
      new ButtonStyle({ style: 'green', spriteFrame: green, color: color('#123'), icon: 'star' }),
      new ButtonStyle({ style: 'off', spriteFrame: gray, disableButton: true }),
    ],
    ...fields,
  });
  stage.canvas.addChild(
    node({
      width: 200,
      height: 60,
      components: [make(Sprite), button._button!, button],
      children: [
        node({
          components: [content],
          children: [
            node({ width: 20, height: 20, components: [iconSprite, icon] }),
            node({ components: [label, make(LabelOutline)] }),
          ],
        }),
      ],
    }),
  );
  stage.advance(0);
  return button;
}

describe('click', () => {
  it('is ignored while the previous one is being handled, and only then', async () => {
    const button = aButton();
    let finish = (): void => {};
    let clicks = 0;
    button.events.on('click', () => {
      clicks++;
      // Only lasts until this click has been handled.
      button.setInteractable(false);
      return new Promise<void>((resolve) => {
        finish = resolve;
      });
    });
    stage.tap(button.node);
    // The listeners are called a moment later.
    expect(clicks).toBe(0);
    await stage.play(0.1);
    stage.tap(button.node);
    await stage.play(0.1);
    expect(clicks).toBe(1);
    finish();
    await stage.play(0.1);
    stage.tap(button.node);
    await stage.play(0.1);
    expect(clicks).toBe(2);
  });

  it('still works after a listener has failed', async () => {
    const button = aButton();
    const faults: unknown[] = [];
    const forget = errorHook.on((error) => faults.push(error));
    button.events.on('click', () => {
      throw new Error('no');
    });
    stage.tap(button.node);
    await stage.play(0.1);
    expect([button.interactable, faults.length]).toEqual([true, 1]);
    forget();
  });

  it('is ignored by a disabled button, whose parts are all gray', async () => {
    const button = aButton({ _grayscaleOnDisabled: true, _grayscaleMaterial: 'gray' });
    let clicks = 0;
    button.events.on('click', () => clicks++);
    // The icon was gray before, so it must stay gray.
    button._iconComponent!._iconSprite!.material = 'gray';
    // The second call must not take the gray material for the original one.
    button.setDisabled(true);
    button.setDisabled(true);
    expect(button._label!.material).toBe('gray');
    stage.tap(button.node);
    await stage.play(0.1);
    button.setDisabled(false);
    expect(button._label!.material).toBe('normal');
    expect(button._iconComponent!._iconSprite!.material).toBe('gray');
    expect(clicks).toBe(0);
  });
});

describe('looks', () => {
  it('come from the style that is set; an unknown one leaves them as they are', () => {
    const button = aButton();
    const { node: letters } = button._label!;
    button.style = 'green';
    expect(button.getComponent(Sprite)!.spriteFrame).toBe(green);
    expect(letters.getComponent(LabelOutline)!.color).toEqual(color('#123'));
    expect([button.icon, button.isIconActive, letters.color]).toEqual(['star', true, color('#fff')]);
    button.style = 'unknown';
    expect([button.style, button.getComponent(Sprite)!.spriteFrame]).toEqual(['unknown', green]);
    // Without an outline, the colour is only used if it is meant for the letters.
    letters.removeComponent(letters.getComponent(LabelOutline)!);
    button.style = 'green';
    expect(letters.color).toEqual(color('#fff'));
    button._changeLabelOutlineColor = false;
    button.style = 'green';
    expect(letters.color).toEqual(color('#123'));
  });

  it('of a toggle change with every tap, and the click event has the new state', async () => {
    const button = aButton({
      _toggleable: true,
      _keepDefaultIcon: true,
      _toggleEnabled: new ButtonToggleStyle('green', '', 'play'),
      _toggleDisabled: new ButtonToggleStyle('off', 'star', 'long'),
    });
    const reported: unknown[] = [];
    button.events.on('click', (isOn: boolean) => reported.push(isOn));
    button.toggled = true;
    stage.tap(button.node);
    await stage.play(0.1);
    expect([button.toggled, button.style, button.label]).toEqual([false, 'off', 'A very long text']);
    stage.tap(button.node);
    await stage.play(0.1);
    expect([button.toggled, button.label, button.icon]).toEqual([true, 'Play!', 'star']);
    // The style "off" is disabled, so only the click that leaves it is reported.
    expect(reported).toEqual([true]);
  });
});

describe('label', () => {
  it('shrinks to the room beside the icon, and grows back with a short text', () => {
    const button = aButton();
    button.label = 'long';
    stage.advance(0);
    const { _label: label, _content: content } = button;
    // The button's width less the icon, the padding and the gap: 200 - 20 - 10 - 5.
    expect([label!.overflow, label!.node.width, label!.node.height]).toEqual(['shrink', 165, 60]);
    expect(content!.node.width).toBe(200);
    button.label = 'play';
    stage.advance(0);
    expect([label!.overflow, label!.node.width]).toEqual(['none', 100]);
    button.node.width = 100;
    stage.advance(0);
    expect([label!.overflow, label!.node.width]).toEqual(['shrink', 65]);
  });

  it('comes from the options, and so do icon, style and size', () => {
    const withIcon = definePrefab(() => {
      const sprite = make(Sprite);
      const icons = [new KeySpriteFrame('heart', gray)];
      return node({ components: [sprite, make(IconComponent, { _iconSprite: sprite, _icons: icons })] });
    });
    const button = aButton();
    const oldIcon = button._iconComponent;
    // A prefab without an `IconComponent` is ignored.
    button.initialize({ icon: { prefab: definePrefab(() => node()), key: 'heart' } });
    expect([button._iconComponent, button._content!.node.children.length]).toEqual([oldIcon, 2]);
    button.initialize({
      width: 300,
      label: 'play',
      style: 'green',
      icon: { prefab: withIcon, key: 'heart' },
      active: false,
    });
    expect([button.node.width, button.label, button.style]).toEqual([300, 'Play!', 'green']);
    // The new icon is added to the prefab's own one.
    expect([button._content!.node.children.length, button.node.active]).toEqual([3, false]);
  });
});
