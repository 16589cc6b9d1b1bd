import type { AbstractStore } from './AbstractStore';

export class AbstractStoreFactory {
  /** Called for each store that the painter is to have. If it returns undefined, that one is left out. */
  create(
    _width: number,
    _height: number,
    _values: Iterable<number> | null = null,
  ): AbstractStore | undefined {
    return undefined;
  }
}
