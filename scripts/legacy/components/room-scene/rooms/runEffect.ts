import { type Node, type Skeleton, stopTweens } from '@quorvane/stage';
import { FadeInAnimation, FadeOutAnimation } from '#scripts/animations/simpleMotions';
import { playOnce } from '../../meta/items/taskAnimations/playOnce';

/** Seconds. */
const duration = 0.15;

/** Shows the node while the animation plays. If another one replaces it, `callback` is never called. */
export function runEffect(
  spineNode: Node | null,
  spine: Skeleton | null,
  animation: string,
  callback?: () => void,
): void {
  if (!spineNode || !spine) {
    callback?.();
    return;
  }
  stopTweens(spineNode);
  spineNode.active = true;
  void new FadeInAnimation({ targetNode: spineNode, duration }).run();
  playOnce(spine, animation, () => {
    stopTweens(spineNode);
    void new FadeOutAnimation({ targetNode: spineNode, duration, toggleActive: true }).run();
    callback?.();
  });
}
