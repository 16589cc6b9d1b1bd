import type { Entity } from '../../entities/Entity';

/** Decides whether an exploding entity sets its neighbour off. */
export class AffectNeighborStrategy {
  /** The trigger is the key of the neighbour's component that is being tried. */
  compare(_trigger: string, _source: Entity, _neighbor: Entity): boolean {
    return true;
  }
}
