// Animations one after another, and the waits between them.

import type { ActionTag, Node } from '@quorvane/stage';
import { type NodeAnimation, playTween } from './NodeAnimation';

interface DelayOptions {
  targetNode?: Node | null;
  duration: number;
  /** The motion can be stopped by it. */
  tag?: ActionTag;
}

/** Waits, for as long as the node is there. */
export class DelayAnimation implements NodeAnimation {
  constructor(private readonly options: DelayOptions) {}

  run(): Promise<void> {
    const { targetNode, duration, tag } = this.options;
    return playTween(targetNode, (motion) => motion.delay(duration), tag);
  }
}

/** Lets any step that can be waited for take part in a sequence. */
export class PromiseAnimation<T = unknown> implements NodeAnimation {
  constructor(private readonly act: () => Promise<T>) {}

  run(): Promise<T> {
    return this.act();
  }
}

/** One after the other. A failure ends it. */
export class SequenceAnimation implements NodeAnimation {
  constructor(private readonly animations: readonly NodeAnimation[]) {}

  async run(): Promise<void> {
    for (const animation of this.animations) await animation.run();
  }
}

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

interface LoopedSequenceOptions {
  targetNode: Node;
  animations: readonly NodeAnimation[];
}

/** Again and again, until the node is gone. */
export class LoopedSequenceAnimation implements NodeAnimation {
  constructor(private readonly options: LoopedSequenceOptions) {}

  async run(): Promise<void> {
    const { targetNode, animations } = this.options;
    const pass = new SequenceAnimation(animations);
    // A pass that takes no time would never let the game go on.
    const frame = new DelayAnimation({ targetNode, duration: 0 });
    while (targetNode.isValid) await Promise.all([pass.run(), frame.run()]);
  }
}
