import type { Skeleton } from '@quorvane/stage';

/** `then` comes at once for an animation that the skeleton doesn't have. */
export function playOnce(skeleton: Skeleton, name: string, then: () => void): void {
  const end = (): void => {
    skeleton.onComplete = null;
    then();
  };
  skeleton.onComplete = end;
  if (!skeleton.setAnimation(0, name, false)) end();
}
