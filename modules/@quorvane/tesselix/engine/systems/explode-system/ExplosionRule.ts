// Who is hit, who is spared, and whom that sets off.

import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { BlastArea } from './explodeComponents';

export type ExplosionKind = 'explode' | 'blast';

/** What a game has to say about an entity that is hit. */
export interface ExplosionRule {
  process(cell: Cell, entity: Entity, kind: ExplosionKind): boolean;
}

/** Decides whether an exploding entity sets its neighbour off. */
export class AffectNeighborStrategy {
  /** The trigger is the key of the neighbour's component that is being tried. */
  compare(_trigger: string, _source: Entity, _neighbor: Entity): boolean {
    return true;
  }
}

const hasAny = (entity: Entity, keys: readonly string[]): boolean =>
  keys.some((key) => entity.hasEnabledComponent(key));

/** Whom a blast passes over. Only default layers are looked at: what lies above or below is never spared. */
export const findSpared = (cells: readonly Cell[], area: BlastArea): ReadonlySet<Entity> => {
  const { allowComponents = [], disallowComponents = [] } = area;
  const isSpared = (entity: Entity) =>
    hasAny(entity, disallowComponents) || (allowComponents.length > 0 && !hasAny(entity, allowComponents));
  return new Set(cells.flatMap((cell) => cell.getEntity() ?? []).filter(isSpared));
};
