import {
  Button,
  color,
  type Label,
  LabelOutline,
  make,
  type Node,
  node,
  Skeleton,
  Sprite,
} from '@quorvane/stage';
import { CARD_STEP } from '#scripts/animations/endless-offer/endlessOfferAnimations';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { EndlessOfferShopCardComponent } from '#scripts/meta/windows/events/EndlessOfferShopCardComponent';
import { EndlessOfferShopWindowLayoutComponent } from '#scripts/meta/windows/events/EndlessOfferShopWindowLayoutComponent';
import { ShopOfferCardLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferCardLayoutComponent';
import { ShopOfferGroupLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupLayoutComponent';
import { localText } from '../localText';
import { ZoomComponent } from '../pass/ZoomComponent';
import { picture, sheet } from '../pictures';
import { filling } from '../place';
import { goodsIcon } from '../shop/goodsIcon';
import { RowsComponent } from '../shop/RowsComponent';
import { firework } from '../windows/firework';
import { pictureSkeleton } from './pictureSkeleton';

const CARD = { width: CARD_STEP, height: 560 };
const PAPER = { width: 344, height: 540 };
/** What a card holds, between its padlock and its button. */
const GOODS = { width: 316, height: 330 };
/** How many cards are seen at once. */
const SHOWN = 4;

/** Offers in a row, below a text that says that each one opens the next. */
export function endlessPage(): Node {
  const message = localText('button', {
    name: 'message',
    key: 'chainOffersText',
    y: 316,
    width: 1400,
    height: 80,
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  const groups = node({ name: 'groups', y: -40 });
  const confetti = [-500, 0, 500].map((x, index) => {
    const burst = firework(index);
    return node({ name: 'confetti', x, y: 60, active: false, components: [burst] });
  });
  const zoom = make(ZoomComponent, { _width: SHOWN * CARD.width, _height: 720, _maxScale: 1.5 });
  const layout = make(EndlessOfferShopWindowLayoutComponent, {
    _groupsRoot: groups,
    _messageNode: message.node,
    _confettiSpines: confetti.map((burst) => burst.getComponent(Skeleton)!),
  });
  const content = node({ name: 'zoom', components: [zoom], children: [message.node, groups, ...confetti] });
  return node({ name: 'chain', components: [filling(), layout], children: [content] });
}

/** The row for the cards. It has no `Layout`, because they place themselves. */
export function endlessRow(): Node {
  const row = node({ name: 'offers', width: SHOWN * CARD.width, height: CARD.height });
  return row.attach(make(ShopOfferGroupLayoutComponent, { _offersRoot: row }));
}

/** A link of the chain: its goods, its button, and the arrow to the next one. */
export function endlessCard(): Node {
  // The background of all cards but the first one, which has `gold` instead.
  const plain = node({ name: 'plain', ...PAPER, components: [sheet('shop/card')] });
  const gold = pictureSkeleton('passes/offer-card', {
    cardStart: {
      length: 0.4,
      scale: [
        [0, 0.96, 'sineOut'],
        [0.2, 1.03, 'sineInOut'],
        [0.4, 1],
      ],
    },
    cardIdle: {
      length: 2,
      scale: [
        [0, 1, 'sineInOut'],
        [1, 1.012, 'sineInOut'],
        [2, 1],
      ],
    },
  });
  const first = node({ name: 'first', active: false, components: [gold] });
  const goods = node({ name: 'goods', y: 40, ...GOODS });
  const button = node({ name: 'buy', y: 66 - PAPER.height / 2, scale: 1.2 });
  const lock = pictureSkeleton('icons/padlock', {
    lockClose: {
      length: 0.4,
      angle: [
        [0, 0],
        [0.1, 12],
        [0.2, -12],
        [0.3, 8],
        [0.4, 0],
      ],
    },
    lockOpen: {
      length: 0.45,
      scale: [
        [0, 1, 'sineOut'],
        [0.15, 1.3, 'sineIn'],
        [0.45, 0.4],
      ],
      opacity: [
        [0, 255],
        [0.2, 255],
        [0.45, 0],
      ],
    },
  });
  const check = pictureSkeleton('marks/ready', {
    animation: {
      length: 0.4,
      scale: [
        [0, 0, 'backOut'],
        [0.4, 2.4],
      ],
    },
  });
  // Light on the button: "glow" when the card becomes the first one, "button" when the offer is bought.
  const glow = pictureSkeleton('buttons/accent', {
    glow: {
      length: 0.6,
      opacity: [
        [0, 0],
        [0.2, 255],
        [0.6, 0],
      ],
    },
    button: {
      length: 0.3,
      scale: [
        [0, 1],
        [0.3, 1.3],
      ],
      opacity: [
        [0, 255],
        [0.3, 0],
      ],
    },
  });
  const received = localText('button', {
    name: 'received',
    key: 'chainOfferReceived',
    y: button.y,
    label: { fontSize: 46, wrap: false },
  });
  // Takes the taps on a card that can't be bought yet: the padlock then plays "lockClose".
  const locked = node({ name: 'locked', ...PAPER, components: [make(Button, { transition: 'none' })] });
  const arrow = node({
    name: 'arrow',
    x: CARD.width / 2,
    width: 76,
    height: 76,
    components: [picture('icons/forward')],
  });
  const parts = {
    particles: node({ name: 'particles', y: button.y, active: false, components: [glow] }),
    lock: node({ name: 'lock', y: PAPER.height / 2 - 20, components: [lock] }),
    check: node({ name: 'check', y: 40, active: false, components: [check] }),
  };
  const card = make(EndlessOfferShopCardComponent, {
    _cardSpine: gold,
    _cardSprite: plain.getComponent(Sprite),
    _particlesButton: glow,
    _lockSpine: lock,
    _lockClickNode: locked,
    _arrow: arrow,
    _greenCheckmark: check,
    _receivedLabel: received.node.getComponent<Label>('Label'),
    _layoutRoot: goods,
    _buyButtonRoot: button,
  });
  return node({
    name: 'offer',
    ...CARD,
    components: [card],
    children: [
      plain,
      first,
      goods,
      parts.particles,
      button,
      received.node,
      locked,
      parts.lock,
      parts.check,
      arrow,
    ],
  });
}

/** Places for up to four rewards. The card finds them by these names. */
export function endlessItems(): Node {
  const places = [1, 2, 3, 4].map((number) => node({ name: `item-${number}`, width: 140, height: 168 }));
  return node({
    name: 'layout',
    components: [
      make(ShopOfferCardLayoutComponent, { _holders: places }),
      make(RowsComponent, { fills: true, spacing: 16 }),
    ],
    children: places,
  });
}

export function endlessItem(): Node {
  const icon = goodsIcon(126, 42);
  // The card looks for "default/amount-label".
  icon.name = 'default';
  const amount = icon.getComponent(ResourceIconComponent)?._amountLabel?.node;
  if (amount) {
    amount.name = 'amount-label';
    // The letters are dark here, so their outline is light.
    Object.assign(amount.getComponent(LabelOutline) ?? {}, { color: color('#fff8e6') });
  }
  return icon;
}
