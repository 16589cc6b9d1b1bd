import type { ActionTag, Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  targetNode?: Node | null;
  duration: number;
  /** By which the motion can be stopped. */
  tag?: ActionTag;
}

/** Waits, for as long as the node is there. */
export class DelayAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  run(): Promise<void> {
    const { targetNode, duration, tag } = this.options;
    return playTween(targetNode, (motion) => motion.delay(duration), tag);
  }
}
