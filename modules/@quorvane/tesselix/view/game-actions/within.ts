import { tween } from '@quorvane/stage';

/** True when the work ended, false when the seconds of play ran out first. */
export function within(work: Promise<unknown>, seconds: number): Promise<boolean> {
  return new Promise((resolve) => {
    const limit = tween({})
      .delay(seconds)
      .call(() => resolve(false))
      .start();
    work.then(() => {
      limit.stop();
      resolve(true);
    });
  });
}
