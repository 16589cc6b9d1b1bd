import { reportError } from '@quorvane/stage';

interface Change {
  /** What was done to the target, such as "highlight". */
  kind: string;
  target: unknown;
  undo: () => unknown;
}

/**
 * Tracks what tutorial steps have changed on the screen until a later step, often of another scenario, undoes
 * it. If a step fails, the later ones won't run, so everything is undone at once.
 */
export class TemporaryChanges {
  private readonly changes: Change[] = [];

  /** Remembers a change to the target until it is forgotten or `undoAll` calls `undo`. */
  add(kind: string, target: unknown, undo: () => unknown): void {
    this.changes.push({ kind, target, undo });
  }

  /** Forgets the latest such change, because the caller undoes it. Returns whether there was one. */
  forget(kind: string, target: unknown): boolean {
    const index = this.changes.findLastIndex((change) => change.kind === kind && change.target === target);
    if (index >= 0) this.changes.splice(index, 1);
    return index >= 0;
  }

  undoAll(): void {
    for (const { undo } of this.changes.splice(0).reverse()) {
      void (async () => undo())().catch(reportError);
    }
  }
}
