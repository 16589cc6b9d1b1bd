import type { NodeAnimation } from './base/NodeAnimation';

/** One after the other. A failure ends it. */
export class SequenceAnimation implements NodeAnimation {
  constructor(private readonly animations: readonly NodeAnimation[]) {}

  async run(): Promise<void> {
    for (const animation of this.animations) await animation.run();
  }
}
