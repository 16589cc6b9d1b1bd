// Animations one after another, and the waits between them.

import type { ActionTag, Node } from '@quorvane/stage';
import { type NodeAnimation, playTween } from './NodeAnimation';

interface DelayOptions {
  targetNode?: Node | null;
  /** Seconds. */
  duration: number;
  /** The motion can be stopped by this tag. */
  tag?: ActionTag;
}

/** Waits, or ends early if the node is destroyed. */
export class DelayAnimation implements NodeAnimation {
  constructor(private readonly options: DelayOptions) {}

  run(): Promise<void> {
    const { targetNode, duration, tag } = this.options;
    return playTween(targetNode, (motion) => motion.delay(duration), tag);
  }
}

/** Lets any asynchronous step take part in a sequence. */
export class PromiseAnimation<T = unknown> implements NodeAnimation {
  constructor(private readonly act: () => Promise<T>) {}

  run(): Promise<T> {
    return this.act();
  }
}

/** Runs animations one after the other. A failure ends the sequence. */
export class SequenceAnimation implements NodeAnimation {
  constructor(private readonly animations: readonly NodeAnimation[]) {}

  async run(): Promise<void> {
    for (const animation of this.animations) await animation.run();
  }
}

/** Starts animations one after the other and lets them overlap. */
export class DelayedSequenceAnimation implements NodeAnimation {
  constructor(
    private readonly animations: readonly NodeAnimation[],
    /** Milliseconds between two starts. */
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

interface LoopedSequenceOptions {
  targetNode: Node;
  animations: readonly NodeAnimation[];
}

/** Repeats the animations until the node is destroyed. Not used yet. */
export class LoopedSequenceAnimation implements NodeAnimation {
  constructor(private readonly options: LoopedSequenceOptions) {}

  async run(): Promise<void> {
    const { targetNode, animations } = this.options;
    const round = new SequenceAnimation(animations);
    // Without this wait, a round that takes no time would freeze the game.
    const frame = new DelayAnimation({ targetNode, duration: 0 });
    while (targetNode.isValid) await Promise.all([round.run(), frame.run()]);
  }
}
