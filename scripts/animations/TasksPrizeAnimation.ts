import { fadeOut, type Node } from '@quorvane/stage';
import { service } from '../common/services';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

/** A prize is shaken and vanishes. */
export class TasksPrizeAnimation implements NodeAnimation {
  constructor(private readonly options: { targetNode?: Node | null }) {}

  run(): Promise<void> {
    return playTween(this.options.targetNode, (motion, node) => {
      const fade = fadeOut(0.3);
      // One that is being shaken already only has to vanish.
      motion.append(service('metaHelper').wiggleIcon(node, { finishActions: fade, dontRun: true }) ?? fade);
    });
  }
}
