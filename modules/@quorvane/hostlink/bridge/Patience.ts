import { inTime } from './inTime';

/** Seconds. What lives on this device answers within them, also when somebody else has used up the patience. */
const LEAST = 0.5;

/** Seconds for which several outside parties may keep the player waiting, all of them together. */
export class Patience {
  constructor(private seconds: number) {}

  /** The answer, or a failure when it doesn't come while there is patience left. */
  async waitFor<T>(answer: Promise<T>, question: string): Promise<T> {
    const start = performance.now();
    try {
      return await inTime(answer, Math.max(this.seconds, LEAST), question);
    } finally {
      this.seconds -= (performance.now() - start) / 1000;
    }
  }
}
