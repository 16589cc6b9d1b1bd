import { type Node, node } from '@quorvane/stage';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { localText } from '../localText';
import { picture, sheet } from '../pictures';

/** A clock and the time that is left. */
export function timerPill(name: string): { node: Node; label: LocalisedLabel | null } {
  const icon = node({
    name: 'clock',
    x: -118,
    y: 2,
    width: 72,
    height: 72,
    components: [picture('icons/clock')],
  });
  const time = localText('body', {
    name: 'left',
    x: 26,
    y: 1,
    width: 200,
    height: 60,
    label: { fontSize: 42, overflow: 'shrink', wrap: false },
  });
  const pill = node({
    name,
    width: 300,
    height: 84,
    components: [sheet('counters/pill')],
    children: [icon, time.node],
  });
  return { node: pill, label: time.label };
}
