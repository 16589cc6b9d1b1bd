/** By address, whether it was there. */
let noted: Map<string, boolean> | null = null;

/** Whether a tree is only built to see what it needs. */
export function isTrying(): boolean {
  return noted !== null;
}

export function noteLookUp(address: string, isThere: boolean): void {
  noted?.set(address, isThere);
}

interface Trial<T> {
  needs: string[];
  /** None when building failed. */
  tree: T | null;
  /** Nothing that it looked up was missing. */
  isComplete: boolean;
}

/**
 * Builds a tree to learn which assets it looks up. Building runs no lifecycle, so nobody notices.
 */
export function lookUpsOf<T>(build: () => T): Trial<T> {
  const outer = noted;
  const found = new Map<string, boolean>();
  noted = found;
  let tree: T | null = null;
  try {
    tree = build();
  } catch {
    // It may well fail without its assets; a fault of its own shows when it is made in earnest.
  } finally {
    noted = outer;
  }
  return { needs: [...found.keys()], tree, isComplete: [...found.values()].every(Boolean) };
}
