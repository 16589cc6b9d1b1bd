import type { Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { timerHelper } from '../../services/timerHelper';

export const countdownText = (milliseconds: number): string =>
  timerHelper.formatCountdown(Math.round(milliseconds / 1000));

interface Countdown {
  node: Node | null;
  label: LocalisedLabel | null;
  /** False when there is nothing to count down to. */
  milliseconds: number | false | null | undefined;
}

/** Shows the time left. Returns whether there is any. */
export function showCountdown({ node, label, milliseconds }: Countdown): boolean {
  const isShown = typeof milliseconds === 'number' && milliseconds > 0;
  if (node) node.active = isShown;
  if (isShown) showRaw(label, countdownText(milliseconds));
  return isShown;
}
