import type { Skeleton } from '@quorvane/stage';

/** Shows the skeleton, plays one of its animations and then calls `onEnd`. */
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
