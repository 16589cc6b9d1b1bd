import { reportError } from '@quorvane/stage';

/** Runs the steps one after another, even if some fail, and then throws the first error. */
export async function runInOrder(...steps: readonly (() => unknown)[]): Promise<void> {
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

/** Throws the first error, if there is one, and reports the others. */
export function failWithFirst(faults: readonly unknown[]): void {
  if (faults.length === 0) return;
  for (const fault of faults.slice(1)) reportError(fault);
  throw faults[0];
}
