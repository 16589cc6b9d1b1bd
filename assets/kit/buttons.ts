import { ButtonControlComponent, ButtonStyle, IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Button, color, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { frameOf, sheet } from './pictures';
import { text } from './texts';

/** Keyed by style: the paint of the button, and the outline of its letters. */
const PAINTS = {
  default: ['yellow', '#85490a'],
  green: ['green', '#28590d'],
  blue: ['blue', '#0e466f'],
  facebook: ['blue', '#0e466f'],
  red: ['red', '#701a22'],
  resource: ['green', '#28590d'],
  ads: ['purple', '#43206f'],
  selected: ['green', '#28590d'],
  /** For a price that the player can't pay yet; a tap tells what is missing. */
  tooExpensive: ['disabled', '#b3202c'],
  unavailable: ['disabled', '#71604c'],
} as const;

const ICONS = 'ad gift star heart energy check close play friends share settings info globe'.split(' ');

interface ButtonSize {
  /** The size for which its pictures are drawn, if it isn't the usual one. */
  pictures?: 'small' | 'large';
  width: number;
  height: number;
  fontSize: number;
  icon: number;
  /** How far above the middle the face lies: half of the rim below it. */
  rise: number;
}

/** A button with a label and an icon. The icon is hidden until it gets a key. */
export function button({ pictures, width, height, fontSize, icon, rise }: ButtonSize): Node {
  const suffix = pictures ? `-${pictures}` : '';
  const iconSprite = make(Sprite);
  const iconComponent = make(IconComponent, {
    _iconSprite: iconSprite,
    _icons: ICONS.map((key) => new KeySpriteFrame(key, frameOf(`icons/${key}`))),
  });
  const iconNode = node({
    name: 'icon',
    width: icon,
    height: icon,
    active: false,
    components: [iconSprite, iconComponent],
  });
  const caption = text('button', { name: 'label', label: { fontSize, wrap: false } });
  const content = make(Layout, {
    type: 'row',
    resize: 'container',
    spacingX: fontSize / 4,
    paddingLeft: height / 4,
    paddingRight: height / 4,
  });
  const touched = make(Button, { transition: 'scale' });
  const control = make(ButtonControlComponent, {
    _button: touched,
    _content: content,
    _label: caption.getComponent('Label'),
    _iconComponent: iconComponent,
    _grayscaleMaterial: 'gray',
    _styles: Object.entries(PAINTS).map(
      ([style, [paint, edge]]) =>
        new ButtonStyle({
          style,
          spriteFrame: frameOf(`buttons/${paint}${suffix}`),
          color: color(edge),
          disableButton: style === 'unavailable',
        }),
    ),
  });
  return node({
    name: 'button',
    width,
    height,
    components: [sheet(`buttons/yellow${suffix}`), touched, control],
    children: [
      node({ name: 'content', y: rise, height, components: [content], children: [iconNode, caption] }),
    ],
  });
}
