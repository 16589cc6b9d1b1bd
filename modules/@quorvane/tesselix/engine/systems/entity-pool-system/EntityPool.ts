import type { Options } from '../../models/records';

export interface PooledEntity {
  type: string;
  options?: Options;
}

/** Entities that wait for a free cell, as a rule the player's storage. */
export class EntityPool {
  pop(): PooledEntity | null {
    return null;
  }
}
