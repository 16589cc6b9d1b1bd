import { reportError } from '@quorvane/stage';

/** Does one thing after the other, whatever fails on the way, and only then fails with the first fault. */
export async function inTurn(...steps: readonly (() => unknown)[]): Promise<void> {
  const faults: unknown[] = [];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      faults.push(error);
    }
  }
  failWithFirst(faults);
}

/** Callers can only be told of one fault; the others are logged here. */
export function failWithFirst(faults: readonly unknown[]): void {
  if (faults.length === 0) return;
  for (const fault of faults.slice(1)) reportError(fault);
  throw faults[0];
}
