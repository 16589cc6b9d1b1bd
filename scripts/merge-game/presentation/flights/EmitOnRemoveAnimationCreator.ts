import { delay, fadeIn, fadeOut } from '@quorvane/stage';
import type { EmitRecord } from '@quorvane/tesselix/engine';
import { AnimationData, ChainAnimation, EmitAnimationCreator, GroupAnimation } from '@quorvane/tesselix/view';
import { itemNode, itemView } from '../toolkit/itemViews';
import { motionOf } from '../toolkit/motionOf';

/** What leaves the board fades into what comes in its place. */
export class EmitOnRemoveAnimationCreator extends EmitAnimationCreator {
  /** Seconds that each decorator of the old item takes to go first. */
  constructor(private readonly _delays: Readonly<Record<string, number>> = {}) {
    super();
  }

  override create({ emitterEntity, newEntity, targetCell }: EmitRecord): AnimationData[] {
    const [old, node, place] = [emitterEntity, newEntity, targetCell].map(itemNode);
    if (!node || !place) return [];
    const view = itemView(emitterEntity);
    const delays = Object.entries(this._delays).filter(([name]) => view?.getDecorator(name));
    node.opacity = 0;
    node.zIndex = (old ?? node).zIndex - 1;
    node.position = place.position;
    const chain = new ChainAnimation([
      ...delays.map(([, seconds]) => motionOf(node, delay(seconds))),
      new GroupAnimation([motionOf(old, fadeOut(0.25)), motionOf(node, fadeIn(0.125))]),
    ]);
    return [new AnimationData(emitterEntity, chain)];
  }
}
