import type { Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

export interface FadeOptions {
  targetNode?: Node | null;
  duration: number;
}

export class FadeToAnimation implements NodeAnimation {
  /** An opacity of 0 to 255. */
  constructor(protected readonly options: FadeOptions & { fadeTo: number }) {}

  run(): Promise<void> {
    const { targetNode, duration, fadeTo: opacity } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { opacity }));
  }
}
