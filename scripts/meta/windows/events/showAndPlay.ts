import type { Skeleton } from '@quorvane/stage';

/** Shows the skeleton and plays one of its animations; afterwards `then` may go on with it. */
export function showAndPlay(
  skeleton: Skeleton | null | undefined,
  animation: string,
  onEnd: () => void = () => {},
): void {
  if (!skeleton?.isValid) return;
  skeleton.node.active = true;
  skeleton.setAnimation(0, animation);
  skeleton.onComplete = () => {
    skeleton.onComplete = null;
    if (skeleton.isValid) onEnd();
  };
}
