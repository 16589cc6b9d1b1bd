const resets: (() => void)[] = [];

/** For module-level state that must not leak from one test's world into the next. */
export function onReset(reset: () => void): void {
  resets.push(reset);
}

/** Runs the resets in reverse order, so that each module is reset before those that it builds on. */
export function resetWorld(): void {
  for (let i = resets.length - 1; i >= 0; i--) resets[i]();
}
