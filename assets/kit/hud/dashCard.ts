import { Button, make, type Node, node, ProgressBar } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { cashDashEventInfoInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/cashDashEventInfoInterfaceMetaComponent';
import { bar } from '../bars';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { interfaceItem } from '../panels/interfaceItem';
import { picture, sheet } from '../pictures';

const CARD = { width: 396, height: 132 };
/** The middle of the bar and the texts, right of the icon. */
const MIDDLE = 50;

/**
 * The card of the weekly dash below the orders, with its level, its points and the time left. A tap opens the
 * dash's battle pass. `rooms` says where the card is shown.
 */
export function dashCard(rooms: Partial<ReturnType<typeof interfaceItem>>): Node {
  const track = bar('progress', 'green-small', 250);
  Object.assign(track, { x: MIDDLE, y: 14 });
  const words = (name: string, fontSize: number) =>
    localText('amount', { name, label: { fontSize, wrap: false } });
  const [level, points, timeLeft] = [words('level', 44), words('points', 28), words('left', 26)];
  Object.assign(points.node, { x: MIDDLE, y: 16 });
  Object.assign(level.node, { x: 34, y: -30 });
  const timer = node({ name: 'timer', x: MIDDLE, y: -32, children: [timeLeft.node] });
  const icon = node({
    name: 'icon',
    x: 62 - CARD.width / 2,
    y: 4,
    children: [
      node({ name: 'counted', scale: 0.8, components: [picture('resources/cashDashPoint')] }),
      level.node,
    ],
  });
  const info = make(cashDashEventInfoInterfaceMetaComponent, {
    event: EventIds.cashDash,
    showOnlyIfEventActive: true,
    icon,
    amountLabel: level.label,
    progressLabel: points.label,
    timerNode: timer,
    timer: timeLeft.label,
    progressBar: track.getComponent(ProgressBar),
  });
  const root = node({
    name: 'cashDashEventTask',
    ...CARD,
    components: [
      sheet('panels/parchment'),
      make(Button, { transition: 'scale' }),
      info,
      Object.assign(interfaceItem('cashDashEventTask'), { availableOnEvents: [EventIds.cashDash] }, rooms),
    ],
    children: [track, points.node, timer, icon],
  });
  callOnTap(root, info, 'onGetRewardClick');
  return root;
}
