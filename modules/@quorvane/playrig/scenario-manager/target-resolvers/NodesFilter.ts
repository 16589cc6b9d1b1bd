import type { Node } from '@quorvane/stage';

export interface FilterOptions {
  /** When nothing passes, everything does. */
  preventEmptyResult: boolean;
  [key: string]: unknown;
}

/** Chooses among nodes; the base takes them all. */
export class NodesFilter {
  filter(nodes: readonly Node[], _options?: FilterOptions): Node[] {
    return [...nodes];
  }
}
