import type { NodeAnimation } from './base/NodeAnimation';

/** Starts one after the other and lets them overlap. */
export class DelayedSequenceAnimation implements NodeAnimation {
  constructor(
    private readonly animations: readonly NodeAnimation[],
    /** Milliseconds from one to the next. */
    private readonly delay: number,
  ) {}

  async run(): Promise<void> {
    await Promise.all(
      this.animations.map(async (animation, index) => {
        await new Promise((start) => setTimeout(start, index * this.delay));
        await animation.run();
      }),
    );
  }
}
