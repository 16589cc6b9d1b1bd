import { IconComponent } from '@quorvane/playrig';
import { type Node, node } from '@quorvane/stage';
import { picture } from '../pictures';
import { emblem } from './emblems';
import { eventWords } from './eventWindow';

const SIGN = 300;
const SIGN_X = -470;

/**
 * An event's emblem with rays behind it, and some lines next to it, for the paper of an `eventWindow`.
 * `fields` are for the component that fills them.
 */
export function emblemAndWords() {
  const rays = node({ name: 'rays', scale: 1.25, components: [picture('passes/rays')] });
  const shown = emblem(SIGN);
  const sign = node({ name: 'sign', x: SIGN_X, y: 24, children: [rays, shown] });
  const words = eventWords({ x: 120, y: 24, width: 880, height: 230 });
  const parts: Node[] = [sign, words.node];
  return { parts, fields: { _message: words.label, _emblem: shown.getComponent(IconComponent) } };
}
