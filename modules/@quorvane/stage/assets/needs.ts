let noted: Set<string> | null = null;

/** Whether a tree is only built to see what it needs. */
export function isTrying(): boolean {
  return noted !== null;
}

export function noteLookUp(address: string): void {
  noted?.add(address);
}

/**
 * Builds a tree and throws it away, to learn which assets it looks up. Building runs no lifecycle,
 * so nobody notices.
 */
export function lookUpsOf(build: () => unknown): string[] {
  const outer = noted;
  const found = new Set<string>();
  noted = found;
  try {
    build();
  } catch {
    // It may well fail without its assets; a fault of its own shows when it is made in earnest.
  } finally {
    noted = outer;
  }
  return [...found];
}
