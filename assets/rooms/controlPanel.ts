import {
  Button,
  ClickHandler,
  Layout,
  Mask,
  make,
  type Node,
  node,
  ScrollView,
  Sprite,
} from '@quorvane/stage';
import { itemControlMetaComponent } from '#scripts/legacy/components/meta/items/itemControlMetaComponent';
import { localText } from '../kit/localText';
import type { MethodOf } from '../kit/merge/callOnTap';
import { frameOf, picture, sheet } from '../kit/pictures';
import { at } from '../kit/place';
import { miniShopCard } from './miniShopCard';

interface RoundButton {
  paint: string;
  icon: string;
  handler: MethodOf<itemControlMetaComponent>;
  data?: string;
  size?: number;
  flip?: boolean;
}

/** Buttons call the panel that sits on the scene's "Canvas". */
function round(canvas: Node, { paint, icon, handler, data, size = 1, flip }: RoundButton): Button {
  const call = new ClickHandler({ target: canvas, component: 'itemControlMetaComponent', handler, data });
  const button = make(Button, { transition: 'scale', clickEvents: [call] });
  const sign = node({ components: [picture(`icons/${icon}`)] });
  node({
    name: handler,
    width: 112 * size,
    height: 112 * size,
    active: false,
    components: [sheet(`buttons/round-${paint}`), button],
    children: [
      node({
        name: 'icon',
        y: 5,
        children: [node({ scaleX: (flip ? -0.66 : 0.66) * size, scaleY: 0.66 * size, children: [sign] })],
      }),
    ],
  });
  return button;
}

/** Below the tick: what it takes. */
function priceTag() {
  const { node: amount, label } = localText('body', {
    name: 'amount',
    x: 20,
    y: 2,
    width: 84,
    height: 48,
    label: { fontSize: 38, overflow: 'shrink', wrap: false },
  });
  const coin = node({ name: 'coin', x: -42, scale: 0.4, components: [picture('resources/money')] });
  const tag = node({
    name: 'price',
    width: 150,
    height: 58,
    active: false,
    components: [sheet('counters/pill'), at({ right: -161, bottom: -8 })],
    children: [coin, amount],
  });
  return { node: tag, label };
}

/** Puts the item control panel on the scene's "Canvas"; its parts become the last children. */
export function addControlPanel(canvas: Node): itemControlMetaComponent {
  const small = 0.86;
  const scaleMinusButton = round(canvas, {
    paint: 'blue',
    icon: 'minus',
    handler: 'onScale',
    data: 'minus',
    size: small,
  });
  const scalePlusButton = round(canvas, {
    paint: 'blue',
    icon: 'plus',
    handler: 'onScale',
    data: 'plus',
    size: small,
  });
  const mirrorButton = round(canvas, {
    paint: 'blue',
    icon: 'refresh',
    handler: 'onMirror',
    size: small,
    flip: true,
  });
  const storageButton = round(canvas, {
    paint: 'yellow',
    icon: 'bag',
    handler: 'onPutInStorage',
    size: small,
  });
  const miniShopButton = round(canvas, {
    paint: 'yellow',
    icon: 'cart',
    handler: 'onOpenItemsShop',
    size: small,
  });
  const controlsCancelButton = round(canvas, { paint: 'red', icon: 'close', handler: 'onCancel' });
  const controlsApplyButton = round(canvas, { paint: 'green', icon: 'check', handler: 'onApply' });
  const row = [
    controlsCancelButton,
    mirrorButton,
    scaleMinusButton,
    scalePlusButton,
    storageButton,
    miniShopButton,
  ];
  const controls = node({
    name: 'controls',
    width: 640,
    height: 120,
    components: [make(Layout, { type: 'row', spacingX: 12, resize: 'container' })],
    children: [...row, controlsApplyButton].map((button) => button.node),
  });

  const miniShopItems = node({
    name: 'cards',
    height: 206,
    components: [make(Layout, { type: 'row', resize: 'container', paddingLeft: -10, paddingRight: -10 })],
  });
  const strip = node({
    name: 'strip',
    width: 780,
    height: 206,
    components: [make(Mask)],
    children: [miniShopItems],
  });
  const miniShopApplyButton = round(canvas, {
    paint: 'green',
    icon: 'check',
    handler: 'onApply',
    size: 1.15,
  });
  const miniShopUnlockButton = round(canvas, {
    paint: 'purple',
    icon: 'lock',
    handler: 'onUnlock',
    size: 1.15,
  });
  const moveButton = node({
    name: 'handle',
    width: 150,
    height: 44,
    components: [sheet('panels/cream'), at({ top: -30, horizontalCenter: 0 })],
    children: [-34, 0, 34].map((x) => node({ x, scale: 0.22, components: [picture('bars/track')] })),
  });
  const closeButton = round(canvas, { paint: 'red', icon: 'close', handler: 'onCancel', size: 0.72 });
  closeButton.node.active = true;
  closeButton.node.attach(at({ left: -36, top: -30 }));
  for (const button of [miniShopApplyButton, miniShopUnlockButton])
    button.node.attach(at({ right: -150, verticalCenter: 0 }));
  const price = priceTag();
  const scroll = make(ScrollView, { content: miniShopItems, horizontal: true, vertical: false });
  const frame = node({
    name: 'frame',
    width: 804,
    height: 236,
    components: [sheet('panels/wood'), scroll],
    children: [
      strip,
      moveButton,
      miniShopApplyButton.node,
      miniShopUnlockButton.node,
      price.node,
      closeButton.node,
    ],
  });
  const miniShop = node({ name: 'miniShop', width: 1120, height: 236, children: [frame] });

  const moveIcon = node({ name: 'moveIcon', y: 120, scale: 0.7, active: false, components: [make(Sprite)] });
  const panel = node({ name: 'panel', children: [controls, miniShop, moveIcon] });
  const dummyPanel = node({ name: 'dummyPanel' });
  const hand = frameOf('board/hand');
  const control = make(itemControlMetaComponent, {
    panel,
    dummyPanel,
    controls,
    miniShop,
    miniShopItems,
    miniShopItemCard: miniShopCard,
    miniShopApplyButton,
    miniShopUnlockButton,
    miniShopPrice: price.label,
    moveButton,
    moveIcon,
    moveIconAnimationFrames: hand ? [hand] : [],
    controlsApplyButton,
    controlsCancelButton,
    scalePlusButton,
    scaleMinusButton,
    mirrorButton,
    storageButton,
    miniShopButton,
  });
  canvas.addChild(panel).addChild(dummyPanel).attach(control);
  return control;
}
