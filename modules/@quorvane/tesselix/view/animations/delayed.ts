import type { Tween } from '@quorvane/stage';

/** A delay of 0 would cost a frame: what answers the finger has to start in this one. */
export const delayed = <T extends object>(tween: Tween<T>, seconds: number): Tween<T> =>
  seconds > 0 ? tween.delay(seconds) : tween;
