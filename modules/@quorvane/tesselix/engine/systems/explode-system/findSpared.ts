import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { BlastArea } from './explodeComponents';

const hasAny = (entity: Entity, keys: readonly string[]): boolean =>
  keys.some((key) => entity.hasEnabledComponent(key));

/** Whom a blast passes over. Only default layers are looked at: what lies above or below is never spared. */
export const findSpared = (cells: readonly Cell[], area: BlastArea): ReadonlySet<Entity> => {
  const { allowComponents = [], disallowComponents = [] } = area;
  const isSpared = (entity: Entity) =>
    hasAny(entity, disallowComponents) || (allowComponents.length > 0 && !hasAny(entity, allowComponents));
  return new Set(cells.flatMap((cell) => cell.getEntity() ?? []).filter(isSpared));
};
