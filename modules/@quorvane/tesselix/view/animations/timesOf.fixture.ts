import type { TestStage } from '@quorvane/stage/testing';
import type { Animation } from '.';

const FRAME = 0.01;

/** Seconds until the next animation can start, and until this one has settled; null if more than three. */
export type Times = [wait: number | null, settled: number | null];

/** Also measured for an animation that was already over. */
export const AT_ONCE: Times = [0, 0];

/** Plays for three seconds. Runs the animation or, with `run` false, only watches one that was run before. */
export async function timesOf(stage: TestStage, animation: Animation, run = true): Promise<Times> {
  const times: Times = [null, null];
  let frames = 0;
  [animation.wait, animation.settled].forEach((end, index) => {
    end.then(() => {
      times[index] = frames * FRAME;
    });
  });
  if (run) animation.run();
  await stage.play(0);
  while (frames < 300) {
    frames++;
    await stage.play(FRAME);
  }
  return times;
}
