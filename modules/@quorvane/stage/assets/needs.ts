/** The addresses that were looked up, and whether each asset was there. */
let noted: Map<string, boolean> | null = null;

/** Whether a tree is only built to see what it needs. */
export function isDryRun(): boolean {
  return noted !== null;
}

export function noteLookUp(address: string, isThere: boolean): void {
  noted?.set(address, isThere);
}

interface Trial<T> {
  needs: string[];
  /** Null if building failed. */
  tree: T | null;
  /** Whether everything that it looked up was there. */
  isComplete: boolean;
}

/** Builds a tree to learn which assets it looks up. No lifecycle method runs, so this has no side effects. */
export function lookUpsOf<T>(build: () => T): Trial<T> {
  const outer = noted;
  const found = new Map<string, boolean>();
  noted = found;
  let tree: T | null = null;
  try {
    tree = build();
  } catch {
    // It may fail without its assets; an error of its own shows up when the tree is built for use.
  } finally {
    noted = outer;
  }
  return { needs: [...found.keys()], tree, isComplete: [...found.values()].every(Boolean) };
}
