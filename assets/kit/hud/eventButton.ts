import { make, type Node, node } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { eventWindowOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/eventWindowOpenInterfaceMetaComponent';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { localText } from '../localText';
import { interfaceItem } from '../panels/interfaceItem';
import { picture, sheet } from '../pictures';
import { ROUND_BUTTON_SIZE, roundButton } from './roundButton';

/** A short text on the lower edge of a button. */
export function tag(name: string): { plate: Node; label: ReturnType<typeof localText>['label'] } {
  const words = localText('button', {
    name: 'words',
    width: 150,
    height: 42,
    label: { fontSize: 33, overflow: 'shrink', wrap: false },
  });
  const plate = node({
    name,
    y: -ROUND_BUTTON_SIZE / 2,
    width: 168,
    height: 48,
    components: [sheet('bubbles/tooltip')],
    children: [words.node],
  });
  return { plate, label: words.label };
}

/** A sign on the upper right edge of a button: something waits there. */
export const alertSign = (): Node =>
  node({ name: 'alert', x: 46, y: 46, active: false, components: [picture('marks/news')] });

interface Sign {
  picture: string;
  scale: number;
}

/**
 * Opens a timed event. The points of some events fly here. `Control` knows when to show the button and what
 * it opens.
 */
export function eventButton(
  id: string,
  event: keyof typeof EventIds,
  shown: Sign,
  Control = eventWindowOpenInterfaceMetaComponent,
): Node {
  const timer = tag('timer');
  // Two lines: the button stands close to the edge of the screen.
  const needed = localText('button', {
    name: 'needed',
    y: -ROUND_BUTTON_SIZE / 2,
    width: 168,
    height: 80,
    label: { fontSize: 32, overflow: 'shrink' },
  });
  const sign = node({ name: 'sign', x: 44, y: 40, components: [picture('marks/lock')] });
  const lock = node({ name: 'lock', active: false, children: [sign, needed.node] });
  const alert = alertSign();
  const accentIndicator = make(BaseAttentionIndicator, { _indicator: alert });
  const control = make(Control, {
    event: EventIds[event],
    timerBg: timer.plate,
    timer: timer.label,
    lock,
    lockLabel: needed.label,
    accentIndicator,
  });
  const look = node({ name: 'look', y: 6, scale: shown.scale, components: [picture(shown.picture)] });
  return roundButton(id, {
    paint: 'pink',
    control,
    handler: 'onClick',
    components: [accentIndicator, interfaceItem(id)],
    children: [look, timer.plate, lock, alert],
  });
}
