import type { Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '../common/LocalisedLabel';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  targetNode?: Node | null;
  label?: LocalisedLabel | null;
  startWidth: number;
  startPercent: number;
  endWidth: number;
  endPercent: number;
}

/** A bar grows, and its label counts along. */
export class TasksProgressBarAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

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
