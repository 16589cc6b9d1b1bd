import { EntityPool, type PooledEntity } from '@quorvane/tesselix/engine';

/** Items that wait for a free cell, where one may look before taking. */
export class HMEntityPool extends EntityPool {
  get(): PooledEntity | null {
    return null;
  }
}
