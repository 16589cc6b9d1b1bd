import { Layout, type Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  target: Node;
  /** Seconds. */
  startDelay?: number;
}

/** The node comes a little too large and settles. */
export class ShowAnimationHM implements NodeAnimation {
  constructor(private readonly options: Options) {}

  run(): Promise<void> {
    const { target, startDelay = 0 } = this.options;
    return playTween(target, (motion) =>
      motion
        .set({ active: true, scaleX: 1.1, scaleY: 1.1, opacity: 0 })
        .delay(startDelay)
        // What was added meanwhile has to be in its place before it is seen.
        .call(() => {
          for (const layout of target.getComponentsInChildren(Layout)) layout.refresh();
        })
        .set({ opacity: 255 })
        .to(0.25, { scaleX: 1, scaleY: 1 }, { easing: 'backOut' }),
    );
  }
}
