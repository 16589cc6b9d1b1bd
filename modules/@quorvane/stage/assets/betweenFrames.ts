import { onReset } from '../frame';

/** Milliseconds of work after which frames and touches have their turn. */
const TIME_BUDGET = 6;

let spent = 0;
let pause: Promise<void> | null = null;
onReset(() => {
  spent = 0;
  pause = null;
});

/**
 * Runs work that isn't urgent. Once such work has used up `TIME_BUDGET`, the rest waits until frames and
 * touches have had their turn.
 */
export async function betweenFrames<T>(work: () => T): Promise<T> {
  // Another piece of work may already have used up the time after the pause.
  while (spent >= TIME_BUDGET) {
    pause ??= nextTurn();
    await pause;
  }
  const start = performance.now();
  try {
    return work();
  } finally {
    spent += performance.now() - start;
  }
}

async function nextTurn(): Promise<void> {
  await new Promise((resolve) => setTimeout(resolve));
  spent = 0;
  pause = null;
}
