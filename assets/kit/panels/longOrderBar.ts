import { Button, make, type Node, node } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { longOrderEventInfoInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/longOrderEventInfoInterfaceMetaComponent';
import { LayoutSortElementComponent } from '#scripts/merge-game/panels/layout/LayoutSortElementComponent';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { roundTool } from '../hud/roundButton';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';

/** Titles have up to three lines. */
const SIZE = { width: 396, height: 176 };

/** The orders that take weeks, by who wants something: the title, and the picture. */
const ORDERS = {
  longOrder: ['longOrderTitle', 'longOrder'],
  longOrderRudur: ['rudurLongOrderTitle', 'rudurLongOrder'],
  longOrderEva: ['evaLongOrderTitle', 'evaLongOrder'],
} as const satisfies Partial<Record<keyof typeof EventIds, readonly [title: string, emblem: string]>>;

/** A part that can be tapped. */
const tappable = (name: string, x: number, width: number, children: Node[]): Node =>
  node({
    name,
    x,
    width,
    height: SIZE.height,
    components: [make(Button, { transition: 'scale' })],
    children,
  });

function bar(event: keyof typeof ORDERS, top: LayoutSortElementComponent): Node {
  const [title, emblem] = ORDERS[event];
  const gift = node({ name: 'gift', x: -28, y: 46, active: false, components: [picture('marks/alert')] });
  const indicator = make(BaseAttentionIndicator, { _indicator: gift });
  const customer = node({
    name: 'emblem',
    x: -64,
    scale: 0.38,
    components: [picture(`emblems/${emblem}`)],
  });
  const words = localText('body', {
    name: 'title',
    x: 66,
    width: 128,
    height: 124,
    label: { fontSize: 32, overflow: 'shrink' },
    key: title,
  });
  const portrait = tappable('portrait', -60, 260, [customer, words.node, gift]);
  portrait.attach(indicator);
  const right = SIZE.width / 2 - 70;
  const [way, done] = [roundTool('way', 'blue', 'search'), roundTool('done', 'green', 'check')];
  for (const tool of [way, done]) Object.assign(tool, { x: right, scale: 0.8 });
  const place = make(LayoutSortElementComponent);
  const control = make(longOrderEventInfoInterfaceMetaComponent, {
    _event: EventIds[event],
    _showOnlyIfEventActive: true,
    _completeNodes: [done],
    _mainPartNodes: [way],
    _rewardHolder: customer,
    _button: done.getComponent(Button),
    _partButton: way.getComponent(Button),
    _portraitButton: portrait.getComponent(Button),
    _layoutSortElement: place,
    _placeAboveOnComplete: top,
    _baseAttentionIndicator: indicator,
  });
  const root = node({
    name: event,
    ...SIZE,
    components: [sheet('orders/card'), place, control],
    children: [way, done, portrait],
  });
  callOnTap(done, control, 'onClick');
  callOnTap(way, control, 'onPartClick');
  callOnTap(portrait, control, 'onPortraitClick');
  return root;
}

/** Those that don't run are not seen. One that has something to offer takes the place of `top`. */
export const longOrderBars = (top: LayoutSortElementComponent): Node[] =>
  (Object.keys(ORDERS) as (keyof typeof ORDERS)[]).map((event) => bar(event, top));
