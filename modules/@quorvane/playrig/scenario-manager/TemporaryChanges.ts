import { reportError } from '@quorvane/stage';

interface Holding {
  kind: string;
  what: unknown;
  undo: () => unknown;
}

/**
 * Tracks what tutorial steps have changed on the screen until a later step, often of another scenario, undoes
 * it. If a step fails, the later ones won't run, so everything is undone at once.
 */
export class TemporaryChanges {
  private held: Holding[] = [];

  /** Remembers a change to `what` until it is forgotten or `undoAll` calls `giveBack`. */
  hold(kind: string, what: unknown, giveBack: () => unknown): void {
    this.held.push({ kind, what, undo: giveBack });
  }

  /** Forgets the latest such change, because the caller undoes it. Returns whether there was one. */
  forget(kind: string, what: unknown): boolean {
    const index = this.held.findLastIndex((holding) => holding.kind === kind && holding.what === what);
    if (index >= 0) this.held.splice(index, 1);
    return index >= 0;
  }

  undoAll(): void {
    for (const { undo: giveBack } of this.held.splice(0).reverse()) {
      void (async () => giveBack())().catch(reportError);
    }
  }
}
