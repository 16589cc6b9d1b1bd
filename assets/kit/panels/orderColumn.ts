import { getAsset, Layout, Mask, make, type Node, node, Prefab, ScrollView } from '@quorvane/stage';
import { EventBarComponent } from '#scripts/merge-game/panels/event-bar/EventBarComponent';
import { LayoutSortComponent } from '#scripts/merge-game/panels/layout/LayoutSortComponent';
import { LayoutSortElementComponent } from '#scripts/merge-game/panels/layout/LayoutSortElementComponent';
import { TaskCollectionViewComponent } from '#scripts/merge-game/panels/orders/TaskCollectionViewComponent';
import { championshipCard } from '../hud/championshipCard';
import { guestPortraits, noOrders, portraits } from './customers';
import { eventBar } from './eventBar';
import { longOrderBars } from './longOrderBar';
import { storage } from './slots';

export interface OrderColumn {
  node: Node;
  /** The visible part of the column. */
  view: Node;
  orders: TaskCollectionViewComponent;
  sorter: LayoutSortComponent;
  eventBar: EventBarComponent;
  storage: Node;
  /** Empty until `MergeSceneDIConfig` puts the card of the weekly cash dash here. */
  dash: Node;
}

const CARD_WIDTH = 396;
/**
 * How far the row of events reaches beyond the column: on the left to the screen's edge, on the right behind the
 * board's frame.
 */
const SIDE_OVERHANG = 160;

const stack = (name: string, width: number, spacingY: number, children: Node[] = []): Node =>
  node({
    name,
    width,
    components: [make(Layout, { type: 'column', resize: 'container', spacingY })],
    children,
  });

/** The column beside the board: things that wait, events, and the customers, one below the other. */
export function orderColumn(width: number, height: number): OrderColumn {
  const scroll = make(ScrollView, { vertical: true });
  const [presents, events] = [storage(scroll), eventBar(width, scroll)];
  const [cards, noTasks] = [stack('orders', width, 16), noOrders(CARD_WIDTH)];
  cards.getComponent(Layout)!.followsScale = true;
  const dash = stack('cashDashEventTask', width, 0);
  const top = node({
    name: 'top',
    width,
    components: [make(Layout, { type: 'grid', resize: 'container', spacingX: 10, spacingY: 10 })],
    children: [presents, ...longOrderBars()],
  });
  // The championship comes after the orders, so that two whole orders are always in sight.
  const parts = [top, events, cards, noTasks, championshipCard(), dash];
  parts.forEach((part, startIndex) => {
    part.attach(make(LayoutSortElementComponent, { startIndex }));
  });
  const content = stack('content', width, 10, parts);
  content.anchorY = 1;
  const sorter = make(LayoutSortComponent, { _layout: content });
  content.attach(sorter);
  scroll.content = content;
  const mask = make(Mask);
  const orders = make(TaskCollectionViewComponent, {
    _taskPrefab: getAsset(Prefab, 'resources/merge/orders/card'),
    _taskHolder: cards,
    _scrollView: scroll,
    noTasks,
    _eventIcons: guestPortraits(),
    _characterIcons: portraits(),
    _mask: mask,
    _layoutSortComponent: sorter,
  });
  // The view hangs from the top, and the scene extends it down to the edge of the screen.
  const view = node({
    name: 'view',
    y: height / 2,
    width: width + 2 * SIDE_OVERHANG,
    height,
    anchorY: 1,
    components: [mask],
    children: [content],
  });
  return {
    node: node({ name: 'column', width, height, components: [scroll, orders], children: [view] }),
    view,
    orders,
    sorter,
    storage: presents,
    dash,
    eventBar: events.getComponent(EventBarComponent)!,
  };
}
