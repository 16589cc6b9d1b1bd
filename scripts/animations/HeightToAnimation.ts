import type { Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  targetNode?: Node | null;
  duration: number;
  height: number;
}

export class HeightToAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  run(): Promise<void> {
    const { targetNode, duration, height } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { height }));
  }
}
