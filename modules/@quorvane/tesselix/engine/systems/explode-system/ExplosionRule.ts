import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';

export type ExplosionKind = 'explode' | 'blast';

/** What a game has to say about an entity that is hit. */
export interface ExplosionRule {
  process(cell: Cell, entity: Entity, kind: ExplosionKind): boolean;
}
