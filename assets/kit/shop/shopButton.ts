import { StrikethroughTextComponent } from '@quorvane/playrig';
import { type Color, color, type Label, LabelOutline, Layout, make, type Node, node } from '@quorvane/stage';
import { localisedLabelOn } from '#scripts/common/LocalisedLabel';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { ShopButtonControlComponent } from '#scripts/meta/windows/shop/components/ShopButtonControlComponent';
import { extendedButton } from '../buttons';
import { localText } from '../localText';
import { priceIcon } from '../panels/priceIcon';
import { picture, sheet } from '../pictures';

/** The outline of prices on green. */
const OUTLINE_COLOR = color('#28590d');

type Size = Parameters<typeof extendedButton>[0];

/** The price of an offer: words, an amount of some resource, two prices, or the time until it comes back. */
export function shopButton(
  size: Size,
  Control: typeof ShopButtonControlComponent = ShopButtonControlComponent,
): Node {
  const button = extendedButton(size, Control);
  const control = button.getComponent(Control)!;
  const { _button, _content, _label, _iconComponent } = control;
  // A quick second tap on a window's X, or on an offer that was just bought, must not buy this one.
  _button!.careful = true;
  // The payment takes the icon's place, and long words need the room.
  _iconComponent!.node.width = 0;
  const payment = priceIcon(size.icon);
  // Beside the time until the offer comes back.
  const clock = node({
    name: 'clock',
    width: size.icon,
    height: size.icon,
    active: false,
    components: [picture('icons/clock')],
  });
  const icons = node({
    name: 'payment',
    width: size.icon,
    height: size.icon,
    active: false,
    children: [payment, clock],
  });
  _content!.node.insertChild(icons, 0);
  const timer = make(CountdownTimerComponent, {
    _label: localisedLabelOn(_label!.node),
    // The timer writes into the button's own label, which must stay visible.
    _hideIfNoTargetDate: false,
  });
  _label!.node.attach(timer);
  const prices = twoPrices(size);
  button.addChild(prices.node);
  const badge = discountBadge(size);
  button.addChild(badge.node);
  // The offer's card decides whether the button can be tapped.
  for (const style of control._styles) style.interactable = true;
  Object.assign(control, {
    _iconsRoot: icons,
    _spinnerIcon: clock,
    _resourceIcon: payment.getComponent(ResourceIconComponent),
    _timer: timer,
    _timerLabelWidth: size.width - size.icon - 60,
    _discountNode: badge.node,
    _discountLabel: badge.label,
    _discountPriceContainer: prices.node,
    _oldPriceLabel: prices.old.label,
    _oldPriceContent: prices.old.content,
    _currentPriceLabel: prices.current.label,
    _currentPriceContent: prices.current.content,
  } satisfies Partial<ShopButtonControlComponent>);
  return button;
}

/** The price that the player pays now, on the button, and above it the old one, struck out. */
function twoPrices({ width, height, rise, fontSize }: Size) {
  const price = (name: string, share: number, y: number, outline?: Color) => {
    const { node: words, label } = localText(outline ? 'button' : 'body', {
      name,
      label: { fontSize: Math.round(fontSize * share), wrap: false },
    });
    if (outline) words.getComponent(LabelOutline)!.color = outline;
    const content = make(Layout, { type: 'row', resize: 'container', paddingLeft: 14, paddingRight: 14 });
    const row = node({ name: `${name}Row`, y, height: height / 2, components: [content], children: [words] });
    return { label, content, words, row };
  };
  const old = price('oldPrice', 0.8, height / 2 + 8);
  old.row.attach(sheet('panels/cream'));
  old.words.attach(
    make(StrikethroughTextComponent, {
      _targetLabel: old.words.getComponent<Label>('Label'),
      _strikethroughColor: color('#d62f3f'),
    }),
  );
  const current = price('currentPrice', 1, rise, OUTLINE_COLOR);
  const container = node({ name: 'prices', width, height, active: false, children: [old.row, current.row] });
  return { node: container, old, current };
}

function discountBadge({ width, height }: Size) {
  const { node: words, label } = localText('button', {
    name: 'discount',
    key: 'discountBadge',
    label: { fontSize: 26, wrap: false },
  });
  const badge = node({
    name: 'badge',
    x: width / 2 - 10,
    y: height / 2,
    width: 84,
    height: 84,
    active: false,
    components: [picture('badges/red')],
    children: [words],
  });
  return { node: badge, label };
}
