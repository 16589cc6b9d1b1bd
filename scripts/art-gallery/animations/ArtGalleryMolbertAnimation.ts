import type { Node } from '@quorvane/stage';
import { type NodeAnimation, playTween } from '#scripts/animations/NodeAnimation';
import { FadeToAnimation } from '#scripts/animations/simpleMotions';

interface Options {
  /** The easel. */
  molbertNode?: Node | null;
  paintingNode?: Node | null;
}

/** Shakes the easel while its picture fades out. */
export class ArtGalleryMolbertAnimation implements NodeAnimation {
  constructor(private readonly _options: Options) {}

  async run(): Promise<void> {
    const { molbertNode, paintingNode } = this._options;
    await Promise.all([
      playTween(molbertNode, (motion) =>
        motion
          .to(0.1, { angle: 1.97 })
          .to(0.13, { angle: -2.25 })
          .to(0.17, { angle: 1.47 })
          .to(0.1, { angle: 0 }),
      ),
      playTween(molbertNode, (motion) => motion.to(0.13, { y: 16 }).delay(0.03).to(0.13, { y: 0 })),
      playTween(molbertNode, (motion) =>
        motion
          .to(0.1, { scaleX: 1.04, scaleY: 0.98 })
          .delay(0.1)
          .to(0.1, { scaleX: 0.96, scaleY: 1.04 })
          .to(0.1, { scaleX: 1, scaleY: 1 }),
      ),
      new FadeToAnimation({ targetNode: paintingNode, duration: 0.2, fadeTo: 0 }).run(),
    ]);
  }
}
