import { ButtonStyle, IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Button, color, Label, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { GrayscaleButtonComponent } from '#scripts/meta/components/GrayscaleButtonComponent';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';
import { localText } from './localText';
import { frameOf, picture, sheet } from './pictures';
import { spinnerOf } from './spinner';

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

/** The width of the spinner's picture without its transparent rim. */
const SPINNER_SIZE = 90;

/**
 * A button with a label, and an icon that is hidden until it gets a key. It shows a spinner until its click is
 * handled, and can call for attention and mark a lower price. `Control` is the component that does all this.
 */
export function extendedButton(
  { pictures, width, height, fontSize, icon, rise }: ButtonSize,
  Control = ExtendedButtonControlComponent,
): Node {
  const suffix = pictures ? `-${pictures}` : '';
  const iconSprite = make(Sprite);
  const _iconComponent = make(IconComponent, {
    _iconSprite: iconSprite,
    _icons: ICONS.map((key) => new KeySpriteFrame(key, frameOf(`icons/${key}`))),
  });
  const iconNode = node({
    name: 'icon',
    width: icon,
    height: icon,
    active: false,
    components: [iconSprite, _iconComponent],
  });
  const { node: caption } = localText('button', { name: 'label', label: { fontSize, wrap: false } });
  const _content = make(Layout, {
    type: 'row',
    resize: 'container',
    spacingX: fontSize / 4,
    paddingLeft: height / 4,
    paddingRight: height / 4,
  });
  const content = { name: 'content', y: rise, height, components: [_content], children: [iconNode, caption] };
  const _spinner = spinnerOf(icon / SPINNER_SIZE, { y: rise, active: false });
  const corner = { x: width / 2 - 18, y: height / 2 - 12, active: false };
  const _accent = node({ name: 'accent', ...corner, components: [picture('marks/alert')] });
  const sale = node({ name: 'sale', ...corner, x: 18 - width / 2, components: [picture('marks/sale')] });
  const _button = make(Button, { transition: 'scale' });
  const root = node({
    name: 'button',
    width,
    height,
    components: [sheet(`buttons/yellow${suffix}`), _button],
    children: [node(content), _spinner, _accent, sale],
  });
  const control = make(Control, {
    _button,
    _content,
    _label: caption.getComponent(Label),
    _iconComponent,
    _spinner,
    _accent,
    _discountIconNode: sale,
    _styles: Object.entries(PAINTS).map(
      ([style, [paint, edge]]) =>
        new ButtonStyle({
          style,
          spriteFrame: frameOf(`buttons/${paint}${suffix}`),
          color: color(edge),
          // Not `disableButton`, which ignores taps: the game's disabled buttons tell why they can't be used.
          interactable: style !== 'unavailable',
        }),
    ),
  });
  return root
    .attach(make(GrayscaleButtonComponent, { _grayscaleItems: [root, caption, iconNode] }))
    .attach(make(NodeAnalyticsComponent))
    .attach(control);
}
