import { EntityPool, type PooledEntity } from '@quorvane/tesselix/engine';

/** Items waiting for a free cell. In subclasses, `get` returns the next one without taking it out. */
export class HMEntityPool extends EntityPool {
  get(): PooledEntity | null {
    return null;
  }
}
