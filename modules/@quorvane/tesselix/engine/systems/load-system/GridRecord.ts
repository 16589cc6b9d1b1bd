import type { ProbabilityTable } from '../../models/EntityProbability';
import type { Options } from '../../models/records';

/** A saved entity, or a type with creation options. */
export interface StoredEntity extends Options {
  type: string;
  id?: string;
}

export interface CellRecordData {
  row: number;
  col: number;
  /** 0 makes the cell a hole. */
  state?: number;
  entity?: StoredEntity | null;
  /** Creation options by type. One type is drawn for the cell; `probability` is its weight, by default 1. */
  randomEntities?: Record<string, Options & { probability?: number }>;
}

/** What a grid is built from: a saved board, a start board or a level. */
export interface GridRecord {
  rows: number;
  cols: number;
  cells?: CellRecordData[];
  drop?: {
    /** Groups of types. Random cells are filled from them first; the rest waits in the grid's pool. */
    entities?: string[][];
    /** Groups for the pools of single cells. */
    cells?: { row: number; col: number; entities: string[][] }[];
  };
  /** Goes into the grid's `EntityComponentSetComponent`; the engine doesn't apply it. */
  defaultComponents?: Options[];
  /** See `Grid.inverted`. */
  inverted?: boolean;
  /** The table for `fill`. */
  probabilities?: ProbabilityTable;
  /** Goes into the grid's `EntityProbabilityComponent`; the engine doesn't read it. */
  ignoredProbabilitiesOnInitialRandom?: string[];
  /** Goes into the grid's `EntityCountLimitComponent`; the engine doesn't apply it. */
  limits?: unknown[];
  /** Fills every free cell at random. */
  fill?: boolean;
}
