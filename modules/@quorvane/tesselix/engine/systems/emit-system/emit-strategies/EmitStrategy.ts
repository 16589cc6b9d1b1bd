// What a generator emits.

import type { Entity } from '../../../entities/Entity';
import type { EmitData } from '../../../models/records';
import type { EntitySystem } from '../../entity-system/EntitySystem';
import type { EmitComponent } from '../EmitComponent';

/** Base class, which emits nothing. Subclasses return a new entity, or null when nothing is left. */
export class EmitStrategy {
  getEmitEntity(_emitData: EmitData): Entity | null {
    return null;
  }
}

/** Draws an entity at random, by the weights in the component that was triggered. */
export class RandomEntityEmitStrategy extends EmitStrategy {
  private readonly _entitySystem: EntitySystem;

  constructor({ entitySystem }: { entitySystem: EntitySystem }) {
    super();
    this._entitySystem = entitySystem;
  }

  override getEmitEntity({ entity, trigger }: EmitData): Entity | null {
    const component = entity.getComponent<EmitComponent>(trigger);
    return component?.hasEntities ? this._entitySystem.createRandomEntity(component.entities) : null;
  }
}
