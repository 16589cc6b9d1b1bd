import { Button, color, LabelOutline, Layout, make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import {
  BattlePassOfferResource,
  BattlePassOfferWindowLayoutComponent,
} from '#scripts/meta/windows/battle-pass/BattlePassOfferWindowLayoutComponent';
import {
  HMWindowLayoutComponent,
  HMWindowLayoutComponentHolder,
} from '#scripts/window-manager/HMWindowLayoutComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';
import { filling } from '../place';
import { countedIcon } from '../shop/goodsIcon';
import { ZoomComponent } from './ZoomComponent';

const CARD = { width: 760, height: 656 };

/** What a ticket brings, and its price. `text` says what the pass is good for. */
export function offerTicket(title: TextKey, goodsCount: number, text: TextKey = 'battlePassOfferText'): Node {
  const name = localText('amount', {
    name: 'title',
    key: title,
    y: CARD.height / 2 - 54,
    width: CARD.width - 60,
    height: 76,
    label: { fontSize: 56, overflow: 'shrink', wrap: false },
  });
  const rays = node({
    name: 'rays',
    y: 142,
    opacity: 190,
    components: [picture('board/rays')],
  });
  const ticket = node({ name: 'ticket', y: 142, scale: 1.02, components: [picture('passes/ticket')] });
  const promise = localText('body', {
    name: 'promise',
    key: text,
    y: -10,
    width: CARD.width - 80,
    height: 104,
    label: { fontSize: 40, overflow: 'shrink' },
  });
  const icons = Array.from({ length: goodsCount }, () => countedIcon(112, 36));
  const goods = node({
    name: 'goods',
    y: -132,
    height: 118,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 36 })],
    children: icons,
  });
  const price = localText('button', {
    name: 'price',
    y: 8,
    width: 290,
    height: 80,
    label: { fontSize: 54, overflow: 'shrink', wrap: false },
  });
  price.node.getComponent(LabelOutline)!.color = color('#28590d');
  const touched = make(Button, { transition: 'scale' });
  const buy = node({
    name: 'buy',
    y: 44 - CARD.height / 2,
    width: 340,
    height: 128,
    components: [sheet('buttons/green'), touched],
    children: [price.node],
  });
  const layout = make(BattlePassOfferWindowLayoutComponent, {
    _resources: icons.map((icon) => new BattlePassOfferResource(icon.getComponent(ResourceIconComponent))),
    _buyButton: touched,
    _price: price.label,
  });
  const card = node({
    name: 'offer',
    ...CARD,
    components: [sheet('passes/gold'), layout],
    children: [rays, ticket, name.node, promise.node, goods, buy],
  });
  callOnTap(buy, layout, 'handleBuyClick');
  return card;
}

/** The tickets of a pass side by side. */
export function offerPage(): Node {
  const places = ['ticket', 'extraTicket'].map((name) => node({ name, ...CARD }));
  const layout = make(HMWindowLayoutComponent, {
    _holders: places.map((place) => new HMWindowLayoutComponentHolder(place.name, place)),
  });
  const row = node({
    name: 'tickets',
    height: CARD.height,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 48 })],
    children: places,
  });
  const zoom = make(ZoomComponent, { _width: 2 * CARD.width + 48, _height: CARD.height + 40 });
  const content = node({ name: 'zoom', components: [zoom], children: [row] });
  return node({ name: 'content', components: [filling(), layout], children: [content] });
}

/** The picture on a card of the shop that sells a ticket. */
export const ticketPicture = (sign: string): Node =>
  node({
    name: 'background',
    children: [
      node({ name: 'rays', scale: 0.8, opacity: 190, components: [picture('board/rays')] }),
      node({ name: 'ticket', scale: 0.9, components: [picture(sign)] }),
    ],
  });
