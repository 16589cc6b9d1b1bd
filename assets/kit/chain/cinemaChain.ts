import { Layout, Mask, make, type Node, node, ScrollView } from '@quorvane/stage';
import { AdsCinemaShopCardComponent } from '#scripts/meta/windows/events/AdsCinemaShopCardComponent';
import { AdsCinemaShopWindowLayoutComponent } from '#scripts/meta/windows/events/AdsCinemaShopWindowLayoutComponent';
import { ShopOfferGroupLayoutComponent } from '#scripts/meta/windows/shop/components/ShopOfferGroupLayoutComponent';
import { localText } from '../localText';
import { ZoomComponent } from '../pass/ZoomComponent';
import { picture, sheet } from '../pictures';
import { at, edge, filling } from '../place';

const CARD = { width: 300, height: 470 };
const BODY = { width: 264, height: 330 };

/**
 * The ads cinema, a series of offers that are mostly paid for by watching an ad: levels that scroll sideways,
 * and below them the button of the current one.
 */
export function cinemaPage(): Node {
  const groups = node({
    name: 'groups',
    anchorX: 0,
    y: 50,
    height: CARD.height,
    components: [make(Layout, { type: 'row', resize: 'container', paddingLeft: 24, paddingRight: 24 })],
  });
  const scroll = make(ScrollView, { content: groups, horizontal: true, vertical: false });
  const list = node({ name: 'list', components: [filling(edge()), scroll], children: [groups] });
  // The list begins beside the notch, but is cut off only here, at the edges of the screen.
  const wall = node({ name: 'wall', components: [filling(), make(Mask)], children: [list] });
  const button = node({
    name: 'buy',
    width: 340,
    height: 128,
    scale: 1.35,
    components: [at({ horizontalCenter: 0, bottom: 24 })],
  });
  const layout = make(AdsCinemaShopWindowLayoutComponent, {
    _groupsRoot: groups,
    _buyButtonRoot: button,
  });
  const zoom = make(ZoomComponent, { _height: 640 });
  const content = node({ name: 'zoom', components: [zoom], children: [wall, button] });
  return node({ name: 'chain', components: [filling(), layout], children: [content] });
}

/** All levels, side by side. */
export function cinemaRow(): Node {
  const row = node({
    name: 'offers',
    height: CARD.height,
    components: [make(Layout, { type: 'row', resize: 'container' })],
  });
  return row.attach(make(ShopOfferGroupLayoutComponent, { _offersRoot: row }));
}

/** A level with its number, its goods and the line to the next one. */
export function cinemaCard(): Node {
  const line = node({
    name: 'line',
    x: CARD.width / 2,
    width: 80,
    height: 36,
    components: [sheet('bars/track-small')],
  });
  const goods = node({ name: 'goods', width: BODY.width - 20, height: 220 });
  // Covers the green paper until the level has been bought.
  const top = node({ name: 'top', components: [filling(), sheet('shop/card')] });
  const current = node({
    name: 'current',
    opacity: 0,
    components: [filling(-34), sheet('buttons/accent')],
  });
  const done = node({
    name: 'done',
    y: -BODY.height / 2 + 20,
    scale: 1.2,
    opacity: 0,
    components: [picture('marks/ready')],
  });
  const paper = node({ name: 'paper', components: [filling(), sheet('panels/green')] });
  const number = localText('amount', { name: 'number', y: 2, label: { fontSize: 42, wrap: false } });
  const badge = node({
    name: 'badge',
    y: BODY.height / 2,
    components: [picture('passes/level-reached')],
    children: [number.node],
  });
  const body = node({ name: 'body', ...BODY, children: [current, paper, top, goods, done, badge] });
  const card = make(AdsCinemaShopCardComponent, {
    _number: number.label,
    _progressBar: line,
    _boughtElements: [done],
    _topLayout: top,
    _currentLayout: current,
    _cardsNode: body,
    _layoutRoot: goods,
    // The card creates its button here, and moves that of the current level below the list.
    _buyButtonRoot: node({ name: 'buy' }),
  });
  return node({ name: 'offer', ...CARD, components: [card], children: [line, body, card._buyButtonRoot!] });
}
