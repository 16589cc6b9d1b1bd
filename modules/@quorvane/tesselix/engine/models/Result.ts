import type { Cell } from '../entities/Cell';

export interface ResultPattern {
  type: string;
  chunk: Cell[];
}

/** The patterns that were recognised in a chunk of cells. */
export class Result {
  readonly patterns: ResultPattern[] = [];

  /** The last pattern names the chunk: patterns are tried from the weakest to the strongest. */
  get type(): string {
    return this.patterns.at(-1)?.type ?? '';
  }

  get chunk(): Cell[] {
    return [...new Set(this.patterns.flatMap((pattern) => pattern.chunk))];
  }

  get isCorrect(): boolean {
    return this.patterns.length > 0;
  }
}
