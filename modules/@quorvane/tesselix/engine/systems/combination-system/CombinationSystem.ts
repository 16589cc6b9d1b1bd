import { ChunkClassifier, type ChunkPattern } from '../../chunk-classifier/ChunkClassifier';
import type { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { Grid } from '../../entities/Grid';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { Result } from '../../models/Result';
import type { CellRecord } from '../../models/records';
import { COMBINATION } from '../../retrievers/GroupRetriever';
import { RetrieverFactory } from '../../retrievers/RetrieverFactory';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';

const KEYS = SystemKeys.CombinationSystem;
const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;

export interface Combination {
  /** Name of its shape. */
  type: string;
  chunk: CellRecord[];
  /** The same number as in the `CombinationState`. */
  comboIndex: number;
}

export interface CombinationState {
  /** How many combinations this run has found so far. */
  comboIndex: number;
  combinations: Combination[];
}

export interface CombinationOptions {
  retrieverFactory: RetrieverFactory;
  /** The weakest shape first: of all that match, the last one names the combination. */
  patterns: readonly ChunkPattern[];
}

/** Finds similar entities that form a shape. Unless a later rule removes them, each pass finds them again. */
export class CombinationSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<CombinationSystem> = KEYS.KEY;
  static readonly STATE: StateKey<CombinationState> = KEYS.STATE;

  private readonly _retrieverFactory: RetrieverFactory;
  private readonly _patterns: readonly ChunkPattern[];
  private _comboIndex = 0;

  constructor(
    private readonly _world: World,
    { retrieverFactory, patterns }: CombinationOptions,
  ) {
    super();
    this._retrieverFactory = retrieverFactory;
    this._patterns = patterns;
  }

  /** Returns the combinations that the given cells belong to, or all of the grid if none are given. */
  compute(grid: Grid, cells: readonly Cell[] = []): Result[] {
    const classifier = new ChunkClassifier(this._patterns);
    return this._retrieverFactory
      .createRetriever(RetrieverFactory.RETRIEVER_COMBINATION, { cells })
      .retrieve(grid)
      .map((chunk) => classifier.classify(chunk))
      .filter((result) => result.isCorrect);
  }

  computeAll(): Result[] {
    const grid = this._world.getEnabledComponent(TILES)?.grid;
    return grid ? this.compute(grid) : [];
  }

  hasCombinations(): boolean {
    return this.computeAll().length > 0;
  }

  override preProcess(): void {
    this._comboIndex = 0;
  }

  override process(): boolean {
    const results = this.computeAll();
    if (results.length === 0) return false;
    this._comboIndex += results.length;
    const comboIndex = this._comboIndex;
    const combinations = results.map(({ type, chunk }, index) => ({
      type,
      chunk: chunk.map((cell) => this._setCombination(cell, index)),
      comboIndex,
    }));
    this._world.setState(CombinationSystem.STATE, { comboIndex, combinations });
    return true;
  }

  /** Notes in the cell's entity to which of the combinations just found it belongs. */
  private _setCombination(cell: Cell, index: number): CellRecord {
    const entity = cell.getEntity()!;
    const component = entity.getEnabledComponent(COMBINATION);
    if (component) component.combinationIndex = index;
    return { cell, entity };
  }
}
