import { Component, component } from '@quorvane/stage';
import { FadeInAnimation, FadeOutAnimation } from '#scripts/animations/simpleMotions';

/** Seconds. */
const duration = 0.5;

/** A prop of the bath scene. */
@component('richLadyBathSceneItemMetaComponent')
export class richLadyBathSceneItemMetaComponent extends Component {
  /** The prop appears with this task. */
  requiredTaskId = 0;

  async show(animated = false, callback?: () => void): Promise<void> {
    const { node: targetNode } = this;
    targetNode.opacity = animated ? 0 : 255;
    targetNode.active = true;
    if (animated && targetNode.isLive) await new FadeInAnimation({ targetNode, duration }).run();
    callback?.();
  }

  async hide(animated = false, callback?: () => void): Promise<void> {
    const { node: targetNode } = this;
    if (animated && targetNode.isLive) {
      targetNode.opacity = 255;
      await new FadeOutAnimation({ targetNode, duration }).run();
    }
    targetNode.active = false;
    callback?.();
  }
}
