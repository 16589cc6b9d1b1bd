import type { Node } from '@quorvane/stage';
import type { NodeAnimation } from './base/NodeAnimation';
import { playTween } from './base/playTween';

interface Options {
  targetNode?: Node | null;
  duration: number;
  scaleToX: number;
  scaleToY: number;
}

export class ScaleXYAnimation implements NodeAnimation {
  constructor(private readonly options: Options) {}

  run(): Promise<void> {
    const { targetNode, duration, scaleToX: scaleX, scaleToY: scaleY } = this.options;
    return playTween(targetNode, (motion) => motion.to(duration, { scaleX, scaleY }));
  }
}
