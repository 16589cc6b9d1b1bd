import { EntityPool, type PooledEntity } from '@quorvane/tesselix/engine';

/** Base of the pools of items that wait for a free cell. `get` returns the next item without removing it. */
export class HMEntityPool extends EntityPool {
  get(): PooledEntity | null {
    return null;
  }
}
