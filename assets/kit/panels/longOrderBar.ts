import { Button, make, type Node, node } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { longOrderEventInfoInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/longOrderEventInfoInterfaceMetaComponent';
import { cursorPointer } from '#scripts/legacy/components/view/cursorPointer';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { faceOf, roundTool } from '../hud/roundButton';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';

/** Small enough for a place beside the storage, so that it takes no room from the customers below. */
const SIZE = { width: 256, height: 130 };

/** The events in which a neighbour orders a rare item, each with its emblem. */
const ORDERS = {
  longOrder: 'longOrder',
  longOrderRudur: 'rudurLongOrder',
  longOrderEva: 'evaLongOrder',
} as const satisfies Partial<Record<keyof typeof EventIds, string>>;

const tappable = (name: string, x: number, width: number, children: Node[]): Node =>
  node({
    name,
    x,
    width,
    height: SIZE.height,
    components: [make(Button, { transition: 'scale' })],
    children,
  });

function bar(event: keyof typeof ORDERS): Node {
  const gift = node({ name: 'gift', x: 62, active: false, components: [picture('marks/alert')] });
  const indicator = make(BaseAttentionIndicator, { _indicator: gift });
  const emblem = node({
    name: 'emblem',
    x: -56,
    scale: 0.42,
    components: [picture(`emblems/${ORDERS[event]}`)],
  });
  // A tap on the emblem takes the order's first gift while `gift` shows that it waits.
  const portrait = tappable('portrait', 0, SIZE.width, [emblem, gift]);
  portrait.attach(indicator);
  const searchButton = roundTool('search', 'blue', 'search');
  const check = node({ name: 'check', children: [faceOf('green', 'check')] });
  for (const tool of [searchButton, check]) Object.assign(tool, { x: 62, scale: 0.8 });
  // As wide as the bar: when the ordered item is there, a tap on the emblem completes the order, too.
  const done = tappable('done', 0, SIZE.width, [check]);
  done.attach(make(cursorPointer));
  const control = make(longOrderEventInfoInterfaceMetaComponent, {
    _event: EventIds[event],
    _showOnlyIfEventActive: true,
    _completeNodes: [done],
    _mainPartNodes: [searchButton],
    _rewardHolder: emblem,
    _button: done.getComponent(Button),
    _partButton: searchButton.getComponent(Button),
    _portraitButton: portrait.getComponent(Button),
    _baseAttentionIndicator: indicator,
  });
  const root = node({
    name: event,
    ...SIZE,
    components: [sheet('panels/parchment'), control],
    children: [portrait, searchButton, done],
  });
  callOnTap(done, control, 'onClick');
  callOnTap(searchButton, control, 'onPartClick');
  callOnTap(portrait, control, 'onPortraitClick');
  return root;
}

/** The bars of all long orders; those that aren't running are hidden. */
export const longOrderBars = (): Node[] => (Object.keys(ORDERS) as (keyof typeof ORDERS)[]).map(bar);
