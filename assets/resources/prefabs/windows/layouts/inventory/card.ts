import { BlockInput, Button, definePrefab, Layout, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { MostWidthComponent } from '#assets/kit/MostWidthComponent';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { frameOf, picture, sheet } from '#assets/kit/pictures';
import { RubyPriceComponent } from '#scripts/meta/components/RubyPriceComponent';
import { InventoryCardComponent } from '#scripts/meta/windows/inventory/InventoryCardComponent';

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
    // A tap on the rest of the card takes the item out.
    components: [picture('marks/info'), make(Button, { transition: 'scale' }), make(BlockInput)],
  });
  const itemView = node({ name: 'item', active: false, children: [item, info] });

  const cost = localText('button', { name: 'cost', label: { fontSize: 64, wrap: false } });
  const crystal = node({
    name: 'crystal',
    width: 70,
    height: 70,
    components: [picture('resources/crystal')],
  });
  const price = node({
    name: 'price',
    y: -34,
    height: 74,
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: 6 }),
      make(MostWidthComponent, { width: SIZE - 36 }),
    ],
    children: [crystal, cost.node],
  });
  const plus = node({ name: 'plus', y: 50, components: [picture('counters/plus')] });
  const slotPrice = make(RubyPriceComponent, {
    _paleFrame: frameOf('buttons/disabled-large'),
    _number: cost.label,
  });
  const buyView = node({
    name: 'buy',
    width: SIZE,
    height: SIZE,
    active: false,
    components: [sheet('buttons/green-large'), slotPrice],
    children: [plus, price],
  });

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
    _price: slotPrice,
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
