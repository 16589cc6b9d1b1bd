import type { Entity } from '../../entities/Entity';
import type { Options } from '../../models/records';
import type { EntityLockCreator } from './EntityLockCreator';

/** `type` names the creator; the rest is for the creator to read. */
export interface LockCreatorOptions extends Options {
  type: string;
}

export class EntityLockFactory {
  constructor(private readonly _creators: Readonly<Record<string, EntityLockCreator>> = {}) {}

  createLock(entity: Entity, options: LockCreatorOptions): void {
    const { type } = options;
    if (!Object.hasOwn(this._creators, type)) throw new Error(`Not found EntityLockCreator: ${type}`);
    this._creators[type].createLock(entity, options);
  }
}
