import { inTime } from './inTime';

/** The minimum wait in seconds. It lets this device answer even after others have used up the patience. */
const LEAST = 0.5;

/** The total seconds that several outside services together may keep the player waiting. */
export class Patience {
  constructor(private seconds: number) {}

  /** Resolves with the answer, or fails when the remaining time has run out. */
  async waitFor<T>(answer: Promise<T>, question: string): Promise<T> {
    const start = performance.now();
    try {
      return await inTime(answer, Math.max(this.seconds, LEAST), question);
    } finally {
      this.seconds -= (performance.now() - start) / 1000;
    }
  }
}
