import { Button, Layout, make, type Node, node, ProgressBar } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { cashDashEventInfoInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/cashDashEventInfoInterfaceMetaComponent';
import { bar } from '../bars';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { interfaceItem } from '../panels/interfaceItem';
import { picture, sheet } from '../pictures';

const CARD = { width: 396, height: 150 };
const MIDDLE = 46;

/** The weekly dash among the orders: its level, its points and the time that is left. */
export function dashCard(where: Partial<ReturnType<typeof interfaceItem>>): Node {
  const track = bar('progress', 'orange', 250);
  Object.assign(track, { x: MIDDLE, y: 18 });
  const words = (name: string, fontSize: number) =>
    localText('amount', { name, label: { fontSize, wrap: false } });
  const [level, points, left] = [words('level', 46), words('points', 32), words('left', 30)];
  Object.assign(points.node, { x: MIDDLE, y: 20 });
  const clock = node({ name: 'clock', width: 40, height: 40, components: [picture('icons/clock')] });
  const timer = node({
    name: 'timer',
    x: MIDDLE,
    y: -38,
    height: 44,
    components: [make(Layout, { type: 'row', spacingX: 6, resize: 'container' })],
    children: [clock, left.node],
  });
  const icon = node({
    name: 'icon',
    x: 76 - CARD.width / 2,
    y: 4,
    components: [picture('counters/level')],
    children: [level.node],
  });
  const info = make(cashDashEventInfoInterfaceMetaComponent, {
    event: EventIds.cashDash,
    showOnlyIfEventActive: true,
    icon,
    amountLabel: level.label,
    progressLabel: points.label,
    timerNode: timer,
    timer: left.label,
    progressBar: track.getComponent(ProgressBar),
  });
  const root = node({
    name: 'cashDashEventTask',
    ...CARD,
    components: [
      sheet('orders/card'),
      make(Button, { transition: 'scale' }),
      info,
      Object.assign(interfaceItem('cashDashEventTask'), { availableOnEvents: [EventIds.cashDash] }, where),
    ],
    children: [track, points.node, timer, icon],
  });
  callOnTap(root, info, 'onGetRewardClick');
  return root;
}
