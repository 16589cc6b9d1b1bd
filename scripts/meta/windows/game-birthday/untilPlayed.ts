import type { Skeleton } from '@quorvane/stage';

/**
 * Plays an animation, and then repeats `after`, if given. Resolves when the first one is over or its skeleton
 * is destroyed.
 */
export async function untilPlayed(skeleton: Skeleton | null, name: string, after?: string): Promise<void> {
  const entry = skeleton?.setAnimation(0, name, false);
  if (!skeleton || !entry) return;
  let unsubscribe = (): void => {};
  await new Promise<void>((resolve) => {
    unsubscribe = skeleton.node.whenDestroyed(() => resolve());
    skeleton.onComplete = (completed) => {
      if (completed === entry) resolve();
    };
  });
  unsubscribe();
  if (!skeleton.isValid) return;
  skeleton.onComplete = null;
  if (after) skeleton.setAnimation(0, after, true);
}
