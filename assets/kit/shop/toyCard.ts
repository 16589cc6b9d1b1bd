import { Button, make, type Node, node } from '@quorvane/stage';
import { ToyShopItemComponent } from '#scripts/meta/windows/toy-shop/ToyShopItemComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';

interface Size {
  width: number;
  /** The scale of the toy's picture. */
  zoom: number;
}

export const TOY_HEIGHT = 470;

/**
 * A toy with the points that it brings. On the lower edge stands its price, how many the player has stored,
 * or that it is in use.
 */
export function toyCard({ width, zoom }: Size): Node {
  const item = node({ name: 'item', y: 54, scale: zoom });
  const points = localText('button', { name: 'points', x: 24, y: 2, label: { fontSize: 38, wrap: false } });
  const badge = node({
    name: 'badge',
    x: 72 - width / 2,
    y: TOY_HEIGHT / 2 - 44,
    width: 136,
    height: 72,
    components: [sheet('badges/blue')],
    children: [
      node({ name: 'star', x: -40, width: 52, height: 52, components: [picture('icons/star')] }),
      points.node,
    ],
  });
  const icon = (name: string): Node =>
    node({ name, x: -56, width: 72, height: 72, components: [picture(`resources/${name}`)] });
  // Only the icon of the currency in which the toy is sold is shown.
  const [crystal, snowflake] = [icon('crystal'), icon('snowflake')];
  const cost = localText('button', { name: 'cost', x: 30, y: 6, label: { fontSize: 50, wrap: false } });
  const edge = { y: 84 - TOY_HEIGHT / 2, width: 236, height: 128 };
  const price = node({
    name: 'price',
    ...edge,
    components: [sheet('buttons/green')],
    children: [crystal, snowflake, cost.node],
  });
  const count = localText('button', { name: 'count', x: 34, y: 6, label: { fontSize: 50, wrap: false } });
  const stored = node({
    name: 'stored',
    ...edge,
    active: false,
    components: [sheet('buttons/blue')],
    children: [
      node({ name: 'bag', x: -48, y: 6, scale: 0.8, components: [picture('icons/bag')] }),
      count.node,
    ],
  });
  const words = localText('body', {
    name: 'words',
    key: 'toyInUse',
    width: width - 60,
    height: 64,
    label: { fontSize: 40, overflow: 'shrink', wrap: false },
  });
  const used = node({ name: 'used', ...edge, active: false, children: [words.node] });
  const button = make(Button, { transition: 'scale' });
  const card = make(ToyShopItemComponent, {
    _itemHolder: item,
    _button: button,
    _price: price,
    _priceLabel: cost.label,
    _pointsLabel: points.label,
    _inStorage: stored,
    _inStorageLabel: count.label,
    _inUse: used,
    _crystalIcon: crystal,
    _snowflakeIcon: snowflake,
  });
  const root = node({
    name: 'toy',
    width,
    height: TOY_HEIGHT,
    components: [sheet('shop/card'), button, card],
    children: [item, badge, price, stored, used],
  });
  callOnTap(root, card, 'onClick');
  return root;
}
