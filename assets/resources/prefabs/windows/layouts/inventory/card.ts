import { Button, definePrefab, Layout, make, node, Sprite } from '@quorvane/stage';
import { InventoryCardComponent } from '#scripts/meta/windows/inventory/InventoryCardComponent';
import { localText } from '../../../../../kit/localText';
import { callOnTap } from '../../../../../kit/merge/callOnTap';
import { picture } from '../../../../../kit/pictures';

const SIZE = 206;
const PICTURE = 150;

/** A slot: with an item, empty, or for sale. */
export default definePrefab(() => {
  const sprite = make(Sprite);
  const item = node({ name: 'picture', width: PICTURE, height: PICTURE, components: [sprite] });
  const info = node({
    name: 'info',
    x: SIZE / 2 - 30,
    y: SIZE / 2 - 30,
    scale: 0.85,
    components: [picture('marks/info'), make(Button, { transition: 'scale' })],
  });
  const itemView = node({ name: 'item', active: false, children: [item, info] });

  const cost = localText('amount', { name: 'cost', label: { fontSize: 42, wrap: false } });
  const crystal = node({
    name: 'crystal',
    width: 54,
    height: 54,
    components: [picture('resources/crystal')],
  });
  const price = node({
    name: 'price',
    y: -58,
    height: 60,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 8 })],
    children: [crystal, cost.node],
  });
  const plus = node({ name: 'plus', y: 20, scale: 1.15, components: [picture('counters/plus')] });
  const buyView = node({ name: 'buy', active: false, children: [plus, price] });

  const slot = node({
    name: 'slot',
    width: SIZE,
    height: SIZE,
    components: [picture('board/inventory-slot')],
  });
  const button = make(Button, { transition: 'scale', interactable: false });
  const card = make(InventoryCardComponent, {
    _button: button,
    _itemView: itemView,
    _sprite: sprite,
    _buyView: buyView,
    _costLabel: cost.label,
  });
  const root = node({
    name: 'card',
    width: SIZE,
    height: SIZE,
    components: [button, card],
    children: [slot, itemView, buyView],
  });
  callOnTap(root, card, 'handleClick');
  callOnTap(info, card, 'handleInfoClick');
  return root;
});
