import { Button, definePrefab, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { frameOf, picture, sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { FitGroupComponent } from '#assets/kit/shop/FitGroupComponent';
import { timerPill } from '#assets/kit/windows/timerPill';
import { EventPackLayoutComponent } from '#scripts/meta/windows/events/EventPackLayoutComponent';

/** As many slots as the largest pack needs. */
const SLOTS = 4;
const SLOT = { width: 256, height: 350 };
/** The area for all slots together; if there are few, they are larger. */
const ROW = { width: 1100, height: 430 };

/** A thing on cream paper, with its number and its name. Below it is room for what may come out of it. */
function slot(index: number): Node {
  const icon = node({ name: 'icon', y: 54, width: 170, height: 170, components: [make(Sprite)] });
  const amount = localText('amount', { name: 'amount', y: -50, label: { fontSize: 46, wrap: false } });
  const label = localText('body', {
    name: 'label',
    y: -108,
    width: SLOT.width - 60,
    height: 76,
    label: { fontSize: 36, overflow: 'shrink' },
  });
  return node({
    name: `reward-${index + 1}`,
    ...SLOT,
    components: [sheet('shop/card')],
    children: [icon, amount.node, label.node, node({ name: 'possibleDropsInfo', y: -SLOT.height / 2 - 84 })],
  });
}

/** One pack: its content, the time left, and its price. */
export default definePrefab(() => {
  const holders = Array.from({ length: SLOTS }, (_, index) => slot(index));
  const row = node({
    name: 'rewards',
    height: SLOT.height,
    components: [
      make(Layout, { type: 'row', resize: 'container', spacingX: 30 }),
      make(FitGroupComponent, { maxScale: 1.34 }),
    ],
    children: holders,
  });
  const shelf = node({ name: 'shelf', y: 14, ...ROW, children: [row] });
  const sheen = node({
    name: 'sheen',
    y: 40,
    scale: 2,
    opacity: 130,
    components: [picture('board/rays')],
  });
  const light = node({
    name: 'light',
    y: 40,
    width: 420,
    height: 420,
    components: [picture('board/glow')],
  });
  const left = timerPill('timer');
  left.node.y = 280;
  const price = localText('button', {
    name: 'price',
    y: 8,
    width: 376,
    height: 100,
    label: { fontSize: 78, overflow: 'shrink', wrap: false },
  });
  const button = make(Button, { transition: 'scale' });
  const buy = node({
    name: 'buy',
    y: -292,
    width: 430,
    height: 140,
    components: [sheet('buttons/green'), button],
    children: [price.node],
  });
  const layout = make(EventPackLayoutComponent, {
    _timer: left.label,
    _rewardHolders: holders,
    _sheen: sheen,
    _light: light,
    _crystalSprite: frameOf('resources/crystal'),
    _energySprite: frameOf('resources/energy'),
    _newPriceLabel: price.label,
    _buyButton: button,
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [sheen, light, shelf, left.node, buy],
  });
  callOnTap(buy, layout, 'onButtonClick');
  return content;
});
