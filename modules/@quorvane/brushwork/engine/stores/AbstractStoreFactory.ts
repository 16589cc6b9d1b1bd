import type { AbstractStore } from './AbstractStore';

export class AbstractStoreFactory {
  /** If it returns undefined, the painter has no such store. */
  create(
    _width: number,
    _height: number,
    _values: Iterable<number> | null = null,
  ): AbstractStore | undefined {
    return undefined;
  }
}
