import type { Skeleton } from '@quorvane/stage';

/** Calls `onEnd` after the animation, or at once if the skeleton doesn't have it. */
export function playOnce(skeleton: Skeleton, name: string, onEnd: () => void): void {
  const end = (): void => {
    skeleton.onComplete = null;
    onEnd();
  };
  skeleton.onComplete = end;
  if (!skeleton.setAnimation(0, name, false)) end();
}
