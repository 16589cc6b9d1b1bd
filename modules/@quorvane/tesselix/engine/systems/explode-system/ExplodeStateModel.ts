import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { CellRecord } from '../../models/records';
import type { Input } from '../input-system/Input';

export interface CombinationNeighbor {
  cell: Cell;
  combinationType: string | null;
}

export interface ExplodeStateOptions {
  entity?: Entity | null;
  cell: Cell;
  remove?: boolean;
  blasted?: readonly ExplodeStateModel[];
  affected?: readonly ExplodeStateModel[];
  combination?: readonly CellRecord[] | null;
  combinationType?: string | null;
  combinationNeighbors?: readonly CombinationNeighbor[];
  blastNeighbors?: readonly { cell: Cell }[];
  input?: Input | null;
  isBlast?: boolean;
  blastedBy?: Entity | null;
  affectedBy?: Entity | null;
  loopIndex?: number | null;
  grid?: Grid | null;
  isGoalTarget?: boolean;
}

/** What one entity's explosion did, for the rules that clean up and the views that show it. */
export class ExplodeStateModel {
  readonly entity: Entity | null;
  readonly cell: Cell;
  /** Whether the entity is to leave the board. */
  readonly remove: boolean;
  /** The explosions that the entity's blast caused. */
  readonly blasted: readonly ExplodeStateModel[];
  /** Neighbours that the entity set off. */
  readonly affected: readonly ExplodeStateModel[];
  /** The whole combination that set the entity off. */
  readonly combination: readonly CellRecord[] | null;
  /** Name of the combination's shape. */
  readonly combinationType: string | null;
  /** Neighbours that the entity did not set off, if it exploded in a combination. */
  readonly combinationNeighbors: readonly CombinationNeighbor[];
  /** Neighbours that the entity did not set off, if a blast hit it. */
  readonly blastNeighbors: readonly { cell: Cell }[];
  /** The player's input that requested the explosion. */
  readonly input: Input | null;
  /** All entities in the cell at that moment, lowest layer first. */
  readonly entities: readonly Entity[];
  /** Whether a blast hit the entity itself. False for blasts that count as a combination. */
  readonly isBlast: boolean;
  /** The entity whose blast was the first to reach this one. */
  readonly blastedBy: Entity | null;
  /** The neighbour that set this one off. */
  readonly affectedBy: Entity | null;
  /** The index of the pass in the run. */
  readonly loopIndex: number | null;
  readonly grid: Grid | null;
  /** `ChainReaction` sets it to false if the entity's goal is already reached, and else to true. */
  readonly isGoalTarget: boolean;

  constructor({ combination = [], loopIndex = 0, ...options }: ExplodeStateOptions) {
    this.entity = options.entity ?? null;
    this.cell = options.cell;
    this.remove = options.remove ?? true;
    this.blasted = options.blasted ?? [];
    this.affected = options.affected ?? [];
    this.combination = combination;
    this.combinationType = options.combinationType ?? null;
    this.combinationNeighbors = options.combinationNeighbors ?? [];
    this.blastNeighbors = options.blastNeighbors ?? [];
    this.input = options.input ?? null;
    this.entities = options.cell.entities;
    this.isBlast = options.isBlast ?? false;
    this.blastedBy = options.blastedBy ?? null;
    this.affectedBy = options.affectedBy ?? null;
    this.loopIndex = loopIndex;
    this.grid = options.grid ?? null;
    this.isGoalTarget = options.isGoalTarget ?? false;
  }
}
