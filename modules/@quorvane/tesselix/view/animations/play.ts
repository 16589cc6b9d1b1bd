import { reportError } from '@quorvane/stage';
import type { Animation } from './Animation';

/** Runs it. A fault ends it too, since one broken effect must not hold up a whole board. */
export async function play(animation: Animation): Promise<void> {
  try {
    await animation.run();
  } catch (error) {
    reportError(error);
    animation.skip();
  }
}
