import type { Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { DelayAnimation } from './DelayAnimation';
import { SequenceAnimation } from './SequenceAnimation';

interface Options {
  targetNode: Node;
  animations: readonly NodeAnimation[];
}

/** Again and again, until the node is gone. */
export class LoopedSequenceAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  async run(): Promise<void> {
    const { targetNode, animations } = this.options;
    const pass = new SequenceAnimation(animations);
    // A pass that takes no time would never let the game go on.
    const frame = new DelayAnimation({ targetNode, duration: 0 });
    while (targetNode.isValid) await Promise.all([pass.run(), frame.run()]);
  }
}
