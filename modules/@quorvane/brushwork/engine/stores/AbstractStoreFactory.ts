import type { AbstractStore } from './AbstractStore';

export class AbstractStoreFactory {
  create(
    _width: number,
    _height: number,
    _values: Iterable<number> | null = null,
  ): AbstractStore | undefined {
    return undefined;
  }
}
