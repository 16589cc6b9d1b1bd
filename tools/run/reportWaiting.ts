import { inspect } from 'node:util';
import { expect, vi } from 'vitest';

/** Milliseconds until a test gives up waiting. */
const TIMEOUT = 180_000;
/** Milliseconds until a test reports what it is waiting for. */
const REPORT_DELAY = 10_000;
const { waitFor, waitUntil } = vi;
const { poll } = expect;
// Some tests stop the clock.
const now = performance.now.bind(performance);
const { setTimeout: later, clearTimeout: cancel } = globalThis;

/** Milliseconds after which a test is reported even if it only awaits a promise. */
const LONGEST_TEST = 60_000;

/** Finds the line of a stack trace in which the test itself waits. */
const OWN_LINE = /^ +(at (?!.*(?:run.reportWaiting|node_modules)).*)$/m;

/** Reports the test if it is still running after a minute. Returns a function that ends this. */
export function watchTest(name: string, file: string): () => void {
  const text = `"${name}" is still waiting after a minute, in ${file}\n`;
  const timer = later(() => process.stderr.write(text), LONGEST_TEST);
  return () => cancel(timer);
}

/** Reports where and why a test is waiting, long before it gives up. */
function telling<Result>(check: () => Result): () => Result {
  const start = now();
  const { currentTestName } = expect.getState();
  const place = OWN_LINE.exec(new Error().stack!)?.[1];
  let seen: unknown = 'nothing yet';
  let isTold = false;
  const report = (): void => {
    if (isTold) return;
    isTold = true;
    const text =
      seen instanceof Error ? String(seen) : inspect(seen, { breakLength: Number.POSITIVE_INFINITY });
    // `test.mjs` recognises this line by its words and passes it on at once.
    process.stderr.write(
      `"${currentTestName}" is still waiting ${place}. Last result: ${text.slice(0, 500)}\n`,
    );
  };
  return () => {
    // A further call means that the condition hasn't been met yet.
    if (now() - start > REPORT_DELAY) report();
    try {
      const result = check();
      if (result instanceof Promise) {
        const timer = later(report, REPORT_DELAY);
        const note = (answer: unknown): void => {
          cancel(timer);
          seen = answer;
        };
        result.then(note, note);
      } else seen = result;
      return result;
    } catch (error) {
      seen = error;
      throw error;
    }
  };
}

// By default these wait for only a second, in which a busy machine may not even have started the work.
vi.waitFor = (look, options) =>
  waitFor(telling(look), typeof options === 'number' ? options : { timeout: TIMEOUT, ...options });
vi.waitUntil = (look, options) =>
  waitUntil(telling(look), typeof options === 'number' ? options : { timeout: TIMEOUT, ...options });
expect.poll = (look, options) => poll(telling(look), options);
