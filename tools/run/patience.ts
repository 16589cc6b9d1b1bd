import { expect, vi } from 'vitest';

/** Milliseconds until a test gives up what never comes. */
const PATIENCE = 180_000;
/** Milliseconds until it says what it waits for. */
const SILENCE = 5000;
const { waitFor, waitUntil } = vi;
// Some tests stop the clock.
const now = performance.now.bind(performance);

/** Whoever has broken something reads why, and needn't sit out the rest. */
function telling<Result>(look: () => Result): () => Result {
  const start = now();
  let isTold = false;
  const tell = (error: unknown): never => {
    if (!isTold && now() - start > SILENCE) {
      isTold = true;
      process.stderr.write(`"${expect.getState().currentTestName}" still waits. ${error}\n`);
    }
    throw error;
  };
  return () => {
    try {
      const result = look();
      return result instanceof Promise ? (result.catch(tell) as Result) : result;
    } catch (error) {
      return tell(error);
    }
  };
}

// By themselves they wait for a second, in which a busy machine may not even have got to it.
vi.waitFor = (look, options) =>
  waitFor(telling(look), typeof options === 'number' ? options : { timeout: PATIENCE, ...options });
vi.waitUntil = (look, options) =>
  waitUntil(look, typeof options === 'number' ? options : { timeout: PATIENCE, ...options });
