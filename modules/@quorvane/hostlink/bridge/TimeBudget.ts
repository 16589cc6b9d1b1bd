import { withTimeout } from './withTimeout';

/** The minimum wait in seconds. It lets this device answer even after others have used up the budget. */
const MIN_SECONDS = 0.5;

/** The total seconds that several outside services together may keep the player waiting. */
export class TimeBudget {
  constructor(private seconds: number) {}

  /** Resolves with the answer, or fails when the remaining time has run out. */
  async waitFor<T>(answer: Promise<T>, question: string): Promise<T> {
    const start = performance.now();
    try {
      return await withTimeout(answer, Math.max(this.seconds, MIN_SECONDS), question);
    } finally {
      this.seconds -= (performance.now() - start) / 1000;
    }
  }
}
