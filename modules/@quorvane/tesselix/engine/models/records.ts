import type { Cell } from '../entities/Cell';
import type { Entity } from '../entities/Entity';
import type { Grid } from '../entities/Grid';

/** A plain record of options, saved values or configuration. */
export type Options = Record<string, unknown>;

export interface EntityRecord {
  entity: Entity;
}

/** An entity and its cell, or the cell that it had until this pass. */
export interface CellRecord extends EntityRecord {
  cell: Cell;
}

export interface PlaceRecord extends CellRecord {
  grid: Grid;
}

/** An entity that leaves the board; some rules don't know its grid or cell. */
export interface DestroyRecord extends EntityRecord {
  grid?: Grid | null;
  cell?: Cell | null;
}

/**
 * Asks a generator to emit, or to fill or empty its accumulator. `trigger` is the key of the component that
 * was triggered.
 */
export interface EmitData extends PlaceRecord {
  trigger: string;
}

/** `code` is the validator's `VALIDATE_SUCCESS`, or names the refusal. `data` gives its details. */
export interface ValidationResult {
  code: string | symbol;
  data: Options;
}
