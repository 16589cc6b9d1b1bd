// Animations of the room tasks' progress bar and its prizes.

import { fadeOut, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { type NodeAnimation, playTween } from './NodeAnimation';

interface ProgressBarOptions {
  targetNode?: Node | null;
  label?: LocalisedLabel | null;
  startWidth: number;
  startPercent: number;
  endWidth: number;
  endPercent: number;
}

/** A bar grows, and its label counts along. */
export class TasksProgressBarAnimation implements NodeAnimation {
  constructor(private readonly options: ProgressBarOptions) {}

  async run(): Promise<void> {
    const { targetNode, label, startWidth, startPercent, endWidth, endPercent } = this.options;
    if (!label?.isValid) return;
    await playTween(targetNode, (motion, bar) =>
      motion.delay(0.3).progress(0.4, (share) => {
        if (!label.isValid) return;
        bar.width = startWidth + (endWidth - startWidth) * share;
        showRaw(label, `${Math.round(startPercent + (endPercent - startPercent) * share)}%`);
      }),
    );
  }
}

/** A prize is shaken and vanishes. Not used yet. */
export class TasksPrizeAnimation implements NodeAnimation {
  constructor(private readonly options: { targetNode?: Node | null }) {}

  run(): Promise<void> {
    return playTween(this.options.targetNode, (motion, node) => {
      const fade = fadeOut(0.3);
      // A prize that is already being shaken only has to fade out.
      motion.append(service('metaHelper').wiggleIcon(node, { finishActions: fade, dontRun: true }) ?? fade);
    });
  }
}
