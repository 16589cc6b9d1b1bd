import { reportError } from '@quorvane/stage';

interface Holding {
  kind: string;
  what: unknown;
  giveBack: () => unknown;
}

/**
 * What tutorials hold of the screen between the step that takes it and the one that gives it back, often of
 * another scenario. When one fails, the rest would never come, so all is given back at once.
 */
export class Holdings {
  private held: Holding[] = [];

  hold(kind: string, what: unknown, giveBack: () => unknown): void {
    this.held.push({ kind, what, giveBack });
  }

  /** Somebody else gives it back. Says whether it was held. */
  letGo(kind: string, what: unknown): boolean {
    const index = this.held.findLastIndex((holding) => holding.kind === kind && holding.what === what);
    if (index >= 0) this.held.splice(index, 1);
    return index >= 0;
  }

  giveBackAll(): void {
    for (const { giveBack } of this.held.splice(0).reverse()) {
      void (async () => giveBack())().catch(reportError);
    }
  }
}
