import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import {
  Button,
  ClickHandler,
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
import type { MethodOf } from '#assets/kit/merge/callOnTap';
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

/** A round button that calls the panel on the scene's "Canvas". */
function round(canvas: Node, { paint, icon, handler, data, size = 1, flip }: RoundButton): Button {
  const call = new ClickHandler({ target: canvas, component: 'itemControlMetaComponent', handler, data });
  const button = make(Button, { transition: 'scale', clickEvents: [call] });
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
  return button;
}

/** The button that shows the price and pays it. If there is nothing to pay, it shows a tick. */
function payButton(canvas: Node) {
  const pay = wide(canvas, 'onApply', 'green');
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
  return { pay, tick, label };
}

/** A button on the lower edge of the tray. */
function wide(canvas: Node, handler: MethodOf<itemControlMetaComponent>, paint: string): Button {
  const call = new ClickHandler({ target: canvas, component: 'itemControlMetaComponent', handler });
  const button = make(Button, { transition: 'scale', clickEvents: [call] });
  node({
    name: handler,
    ...WIDE_BUTTON,
    y: -TRAY / 2 - WIDE_BUTTON.height / 2 + OVERLAP,
    active: false,
    components: [sheet(`buttons/${paint}-large`), button],
  });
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
  const { pay: miniShopApplyButton, tick: miniShopTick, label: miniShopPrice } = payButton(canvas);
  const miniShopUnlockButton = wide(canvas, 'onUnlock', 'purple');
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
  const scroll = make(ScrollView, { content: miniShopItems, horizontal: true, vertical: false });
  const height = TRAY + WIDE_BUTTON.height - OVERLAP;
  const frame = node({
    name: 'frame',
    y: (height - TRAY) / 2,
    width: 1144,
    height: TRAY,
    components: [sheet('panels/showcase'), scroll],
    children: [moveButton, strip, miniShopApplyButton.node, miniShopUnlockButton.node],
  });
  const miniShop = node({ name: 'miniShop', width: 1144, height, children: [frame] });

  const miniShopCloseButton = round(canvas, {
    paint: 'red',
    icon: 'close',
    handler: 'onCancel',
    size: 128 / ROUND_BUTTON,
  });
  miniShopCloseButton.node.attach(at({ right: 24, top: 24 }));
  const miniShopHost = host();
  const edges = node({
    name: 'edges',
    components: [filling(edge())],
    children: [miniShopHost.node, miniShopCloseButton.node],
  });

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
    // Made here, so that its pictures are loaded with the scene.
    miniShopItemCard: instantiate(miniShopCard),
    miniShopApplyButton,
    miniShopUnlockButton,
    miniShopPrice,
    miniShopTick,
    miniShopCloseButton,
    miniShopHost,
    roomCamera,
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
  canvas.addChild(edges).addChild(panel).addChild(dummyPanel).attach(control);
  return control;
}
