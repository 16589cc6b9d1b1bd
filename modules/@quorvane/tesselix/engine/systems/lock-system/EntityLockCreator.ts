import type { Entity } from '../../entities/Entity';

/** Puts a new lock on an entity, together with what the lock waits for. */
export class EntityLockCreator {
  createLock(_entity: Entity, _options: object = {}): void {}
}
