import type { Entity } from '../../entities/Entity';

/** Decides whether a new entity counts, and as what. */
export class EmitCounterStrategy {
  countEntity(_entity: Entity): void {}
}
