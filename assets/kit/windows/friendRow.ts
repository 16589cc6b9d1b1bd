import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { type Component, getAsset, make, type Node, node, Sprite, SpriteFrame } from '@quorvane/stage';
import type { ExtendedButtonOptions } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { localText } from '../localText';
import { frameOf } from '../pictures';
import { filling } from '../place';
import { readyButton } from './readyButton';

export const FRIEND_ROW = { width: 1130, height: 168 };
const LEFT = -FRIEND_ROW.width / 2;
const FACE = 132;
const BUTTON = 264;

/** A face, `x` from the row's left end, a name and a second line. `fields` are for the row's component. */
export function friendRow(x: number, wordsWidth: number) {
  // Shown until the friend's own picture is loaded.
  const avatarFrame = getAsset(SpriteFrame, 'resources/characters/Tom/icons/Tom-2');
  const avatar = make(Sprite, { spriteFrame: avatarFrame });
  const face = node({
    name: 'avatar',
    x: LEFT + x + FACE / 2,
    width: FACE,
    height: FACE,
    components: [avatar],
  });
  const words = (name: string, y: number, fontSize: number) =>
    localText('body', {
      name,
      x: LEFT + x + FACE + 24,
      y,
      anchorX: 0,
      width: wordsWidth,
      height: fontSize * 1.5,
      label: { fontSize, overflow: 'shrink', wrap: false, align: 'left' },
    });
  const [name, second] = [words('name', 26, 44), words('second', -32, 34)];
  const sprite = make(Sprite, { spriteFrame: frameOf('panels/parchment'), type: 'sliced' });
  const looks = Object.entries({ default: 'panels/parchment', selected: 'panels/green' });
  const background = make(IconComponent, {
    _iconSprite: sprite,
    _icons: looks.map(([key, picture]) => new KeySpriteFrame(key, frameOf(picture))),
  });
  const paper = node({ name: 'paper', components: [sprite, background, filling()] });
  return {
    fields: { _mainLabel: name.label, _subLabel: second.label, _avatar: avatar },
    background,
    second,
    parts: [paper, face, name.node, second.node],
  };
}

/** A button at the end of a row; `index` counts from the right. */
export function rowButton(index: number, options: ExtendedButtonOptions) {
  const x = -LEFT - 24 - BUTTON / 2 - index * (BUTTON + 16);
  return readyButton({ ...options, width: BUTTON }, { x }, 'button-price');
}

export const row = (component: Component, parts: readonly Node[]): Node =>
  node({ name: 'row', ...FRIEND_ROW, components: [component], children: [...parts] });
