import type { Node } from '@quorvane/stage';
import { type NodeAnimation, playTween } from '#scripts/animations/NodeAnimation';

const STEPS = [
  [0.1, 1.151],
  [0.23, 0.404],
  [0.13, 1.151],
  [0.1, 0.9],
  [0.1, 1],
];

/** Pulses the bar when it is emptied for the next picture. */
export class ArtGalleryProgressBarAnimation implements NodeAnimation {
  constructor(private readonly _options: { targetNode?: Node | null }) {}

  run(): Promise<void> {
    return playTween(this._options.targetNode, (motion) => {
      for (const [seconds, scale] of STEPS) motion.to(seconds, { scaleX: scale, scaleY: scale });
    });
  }
}
