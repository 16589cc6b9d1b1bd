// Decides which entities explode, which ones a blast spares, and which neighbours are set off.

import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { BlastArea } from './explodeComponents';

/**
 * `blast`: the entity was hit by the blast of another one. `explode`: any other cause. A blast that counts as
 * a combination is also `explode`.
 */
export type ExplosionKind = 'explode' | 'blast';

/**
 * A game's own rule for an entity that is hit. Among the `handlers` of `ExplodeOptions`, `process` returns
 * whether it did something to the entity; among the `testers`, whether the entity must be removed.
 */
export interface ExplosionRule {
  process(cell: Cell, entity: Entity, kind: ExplosionKind): boolean;
}

/** Base of the classes that decide whether an explosion sets a neighbour off. By itself, it always does. */
export class AffectNeighborStrategy {
  /** The trigger is the key of the neighbour's component that is being tried. */
  compare(_trigger: string, _source: Entity, _neighbor: Entity): boolean {
    return true;
  }
}

const hasAny = (entity: Entity, keys: readonly string[]): boolean =>
  keys.some((key) => entity.hasEnabledComponent(key));

/** Returns the entities that a blast passes over. Only those on the default layer can be spared. */
export const findSpared = (cells: readonly Cell[], area: BlastArea): ReadonlySet<Entity> => {
  const { allowComponents = [], disallowComponents = [] } = area;
  const isSpared = (entity: Entity) =>
    hasAny(entity, disallowComponents) || (allowComponents.length > 0 && !hasAny(entity, allowComponents));
  return new Set(cells.flatMap((cell) => cell.getEntity() ?? []).filter(isSpared));
};
