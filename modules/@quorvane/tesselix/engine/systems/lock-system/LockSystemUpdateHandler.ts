import type { Entity } from '../../entities/Entity';
import type { World } from '../../entities/World';

/** Keeps up to date what depends on how far a lock is from opening. True when it changed something. */
export class LockSystemUpdateHandler {
  handle(_entity: Entity, _world: World): boolean {
    return false;
  }
}
