import { withTimeout } from './withTimeout';

/** Seconds that each answer gets even when the budget is used up. Services on this device need no more. */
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
