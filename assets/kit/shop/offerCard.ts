import { make, type Node, node } from '@quorvane/stage';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';
import { ShopOfferCardComponent } from '#scripts/meta/windows/shop/components/ShopOfferCardComponent';
import { localText } from '../localText';
import { picture, sheet } from '../pictures';

export interface CardLook {
  width: number;
  height: number;
  /** For the words above the goods. */
  fontSize: number;
  /** The picture of the card itself. Empty where something else is its background. */
  paper: string;
  /** The picture behind the goods. */
  light?: string;
  /** How far the card's glow reaches beyond it. */
  halo?: number;
  /** How far the goods stand above the middle. */
  rise: number;
  /** The size of the area for the goods. By default it fills the card between the words and the button. */
  goodsWidth?: number;
  goodsHeight?: number;
  /** From the lower edge up to the middle of the button. */
  foot?: number;
}

/** What is sold, with its name above and its button below. */
export function offerCard(
  look: CardLook,
  Card: typeof ShopOfferCardComponent = ShopOfferCardComponent,
  extra: { fields?: object; children?: readonly Node[] } = {},
): Node {
  const { width, height, fontSize, paper, light = 'board/glow', halo = 0, rise, foot = 62 } = look;
  const { goodsWidth = width - 56, goodsHeight = height - 200 } = look;
  const title = localText('amount', {
    name: 'title',
    y: height / 2 - fontSize - 4,
    width: width - 76,
    height: fontSize * 1.4,
    label: { fontSize, overflow: 'shrink', wrap: false },
  });
  const glow = node({
    name: 'glow',
    y: rise,
    width: width - 20,
    height: Math.min(width, height) - 20,
    opacity: 190,
    components: [picture(light)],
  });
  const around = { width: width + 2 * halo, height: height + 2 * halo };
  const shine = halo ? [node({ name: 'halo', ...around, components: [picture('board/glow')] })] : [];
  const goods = node({ name: 'goods', y: rise, width: goodsWidth, height: goodsHeight });
  const soldOut = node({
    name: 'soldOut',
    y: foot + 2 - height / 2,
    active: false,
    components: [picture('marks/ready')],
  });
  const button = node({ name: 'buy', y: foot - height / 2 });
  // The places of two buttons, of which a card has at most one.
  const corner = { x: width / 2 - 30, y: height / 2 - 26 };
  const info = node({ name: 'info', ...corner });
  const drops = node({ name: 'drops', ...corner });
  const target = make(TargetComponent);
  const field = paper ? [node({ name: 'paper', width, height, components: [sheet(paper)] })] : [];
  return node({
    name: 'offer',
    width,
    height,
    components: [
      target,
      make(Card, {
        _titleLabel: title.label,
        _layoutRoot: goods,
        _outOfStockIcon: soldOut,
        _infoButtonRoot: info,
        _dropsButtonRoot: drops,
        _buyButtonRoot: button,
        _targetComponent: target,
        ...extra.fields,
      }),
    ],
    children: [
      ...shine,
      ...field,
      glow,
      goods,
      title.node,
      ...(extra.children ?? []),
      soldOut,
      button,
      info,
      drops,
    ],
  });
}
