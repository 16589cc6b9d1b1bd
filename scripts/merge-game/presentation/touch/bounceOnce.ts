import { ease, type Node, run, runningAction, scaleTo, sequence } from '@quorvane/stage';
import { restingScale } from '../toolkit/boardPlaces';

const BOUNCE = 'bounce';
/** Seconds. */
const STEP = 0.125;

/** Shrinks, swells and settles. A bounce under way is not disturbed. */
export function bounceOnce(node: Node): void {
  if (runningAction(node, BOUNCE)) return;
  const rest = restingScale(node);
  const steps = [0.8, 1.2, 1].map((scale) => scaleTo(STEP, scale * rest));
  run(node, ease(sequence(...steps), 'sineInOut'), BOUNCE);
}
