import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import {
  Button,
  instantiate,
  Layout,
  Mask,
  make,
  type Node,
  node,
  ScrollView,
  Sprite,
} from '@quorvane/stage';
import { animatedBust } from '#assets/kit/bust';
import { localText } from '#assets/kit/localText';
import { callOnTap, type MethodOf } from '#assets/kit/merge/callOnTap';
import { frameOf, picture, sheet } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { itemControlMetaComponent } from '#scripts/legacy/components/meta/items/itemControlMetaComponent';
import { MiniShopHost } from '#scripts/legacy/components/meta/items/MiniShopHost';
import type { RoomCamera } from '#scripts/legacy/components/meta/rooms/RoomCamera';
import { miniShopCard } from './miniShopCard';

/** The height of the wood behind the cards. */
const TRAY = 300;
/** Size of the buttons on the lower edge of the tray, which pay for an item or unlock it. */
const WIDE_BUTTON = { width: 526, height: 172 };
/** How far the button overlaps the tray. */
const OVERLAP = 24;
/** How far the middle of a button's face lies above that of the button, because of its rim. */
const FACE_OFFSET = 12;
/** Height of the host's picture. */
const HOST_SIZE = 640;

/** Width and height of a round button whose `size` is 1. */
const ROUND_BUTTON = 112;

interface RoundButton {
  paint: string;
  icon: string;
  handler: MethodOf<itemControlMetaComponent>;
  data?: string;
  size?: number;
  flip?: boolean;
}

/** A round button that calls the panel. */
function round(
  control: itemControlMetaComponent,
  { paint, icon, handler, data, size = 1, flip }: RoundButton,
): Button {
  const button = make(Button, { transition: 'scale' });
  const sign = node({ components: [picture(`icons/${icon}`)] });
  // From here on, this node is `button.node`.
  node({
    name: handler,
    width: ROUND_BUTTON * size,
    height: ROUND_BUTTON * size,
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
  callOnTap(button.node, control, handler, data);
  return button;
}

/** A button on the lower edge of the tray. */
function wide(
  control: itemControlMetaComponent,
  handler: MethodOf<itemControlMetaComponent>,
  paint: string,
): Button {
  const button = make(Button, { transition: 'scale' });
  node({
    name: handler,
    ...WIDE_BUTTON,
    y: -TRAY / 2 - WIDE_BUTTON.height / 2 + OVERLAP,
    active: false,
    components: [sheet(`buttons/${paint}-large`), button],
  });
  callOnTap(button.node, control, handler);
  return button;
}

/** The buttons below a thing that is being placed, from left to right. */
function thingButtons(control: itemControlMetaComponent) {
  const size = 0.86;
  const buttons = {
    controlsCancelButton: round(control, { paint: 'red', icon: 'close', handler: 'onCancel' }),
    mirrorButton: round(control, { paint: 'blue', icon: 'refresh', handler: 'onMirror', size, flip: true }),
    scaleMinusButton: round(control, {
      paint: 'blue',
      icon: 'minus',
      handler: 'onScale',
      data: 'minus',
      size,
    }),
    scalePlusButton: round(control, { paint: 'blue', icon: 'plus', handler: 'onScale', data: 'plus', size }),
    storageButton: round(control, { paint: 'yellow', icon: 'bag', handler: 'onPutInStorage', size }),
    miniShopButton: round(control, { paint: 'yellow', icon: 'cart', handler: 'onOpenItemsShop', size }),
    controlsApplyButton: round(control, { paint: 'green', icon: 'check', handler: 'onApply' }),
  };
  const controls = node({
    name: 'controls',
    width: 640,
    height: 120,
    components: [make(Layout, { type: 'row', spacingX: 12, resize: 'container' })],
    children: Object.values(buttons).map((button) => button.node),
  });
  return { controls, ...buttons };
}

/** The button that shows the price and pays it. If there is nothing to pay, it shows a tick. */
function payButton(control: itemControlMetaComponent) {
  const pay = wide(control, 'onApply', 'green');
  const coin = node({ name: 'coin', x: -110, scale: 0.9, components: [picture('resources/money')] });
  const { node: amount, label } = localText('button', {
    name: 'amount',
    x: 62,
    width: 250,
    height: 110,
    label: { fontSize: 96, overflow: 'shrink', wrap: false },
  });
  const price = node({ name: 'price', y: FACE_OFFSET, children: [coin, amount] });
  const tick = node({ name: 'tick', y: FACE_OFFSET, scale: 1.2, components: [picture('icons/check')] });
  const paints = { payable: 'green', tooExpensive: 'disabled' };
  const looks = make(IconComponent, {
    _iconSprite: pay.node.getComponent(Sprite),
    _icons: Object.entries(paints).map(
      ([key, paint]) => new KeySpriteFrame(key, frameOf(`buttons/${paint}-large`)),
    ),
  });
  pay.node.attach(looks).addChild(price).addChild(tick);
  return { miniShopApplyButton: pay, miniShopTick: tick, miniShopPrice: label };
}

/** The looks from which the player chooses, as cards on a tray, and the button that pays or unlocks one. */
function shopParts(control: itemControlMetaComponent) {
  const miniShopItems = node({
    name: 'cards',
    height: TRAY,
    // Each card includes a gap of 10 on both sides. The outer two are cut off.
    components: [make(Layout, { type: 'row', resize: 'container', paddingLeft: -10, paddingRight: -10 })],
  });
  const strip = node({
    name: 'strip',
    width: 1120,
    // A chosen card sticks out of the tray.
    height: TRAY + 40,
    components: [make(Mask)],
    children: [miniShopItems],
  });
  const payment = payButton(control);
  const miniShopUnlockButton = wide(control, 'onUnlock', 'purple');
  miniShopUnlockButton.node.addChild(
    node({ name: 'icon', y: FACE_OFFSET, scale: 1.2, components: [picture('icons/lock')] }),
  );
  const moveButton = node({
    name: 'handle',
    width: 150,
    height: 44,
    components: [sheet('panels/cream'), at({ top: -26, horizontalCenter: 0 })],
    children: [-34, 0, 34].map((x) => node({ x, scale: 0.22, components: [picture('bars/track')] })),
  });
  const height = TRAY + WIDE_BUTTON.height - OVERLAP;
  const frame = node({
    name: 'frame',
    y: (height - TRAY) / 2,
    width: 1144,
    height: TRAY,
    components: [
      sheet('panels/showcase'),
      make(ScrollView, { content: miniShopItems, horizontal: true, vertical: false }),
    ],
    children: [moveButton, strip, payment.miniShopApplyButton.node, miniShopUnlockButton.node],
  });
  return {
    ...payment,
    miniShop: node({ name: 'miniShop', width: 1144, height, children: [frame] }),
    miniShopItems,
    // Made here, so that its pictures are loaded with the scene.
    miniShopItemCard: instantiate(miniShopCard),
    miniShopUnlockButton,
    moveButton,
  };
}

/** The button that closes the shop, in a corner of the screen. */
function closeButton(control: itemControlMetaComponent): Button {
  const size = 128 / ROUND_BUTTON;
  const button = round(control, { paint: 'red', icon: 'close', handler: 'onCancel', size });
  button.node.attach(at({ right: 24, top: 24 }));
  return button;
}

/** The owner of the room, who watches what the player chooses. */
function host(): MiniShopHost {
  const { view, motion, layers } = animatedBust(HOST_SIZE);
  const watching = make(MiniShopHost, { _view: view, _motion: motion, width: HOST_SIZE * 0.75 });
  node({ name: 'host', active: false, components: [view, motion, watching], children: layers });
  return watching;
}

/** Puts the item control panel on the scene's "Canvas"; its parts become the last children. */
export function addControlPanel(canvas: Node, roomCamera: RoomCamera): itemControlMetaComponent {
  const control = make(itemControlMetaComponent);
  const [buttons, shop] = [thingButtons(control), shopParts(control)];
  const [miniShopHost, miniShopCloseButton] = [host(), closeButton(control)];
  const edges = node({
    name: 'edges',
    components: [filling(edge())],
    children: [miniShopHost.node, miniShopCloseButton.node],
  });
  const moveIcon = node({ name: 'moveIcon', y: 120, scale: 0.7, active: false, components: [make(Sprite)] });
  const panel = node({ name: 'panel', children: [buttons.controls, shop.miniShop, moveIcon] });
  const dummyPanel = node({ name: 'dummyPanel' });
  const hand = frameOf('board/hand');
  Object.assign(control, {
    ...buttons,
    ...shop,
    panel,
    dummyPanel,
    miniShopCloseButton,
    miniShopHost,
    roomCamera,
    moveIcon,
    moveIconAnimationFrames: hand ? [hand] : [],
  } satisfies Partial<itemControlMetaComponent>);
  canvas.addChild(edges).addChild(panel).addChild(dummyPanel).attach(control);
  return control;
}
