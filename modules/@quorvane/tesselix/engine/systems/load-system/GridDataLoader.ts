// A grid from its record: a save, or a level with random cells.

import { deepMerge, type Random } from '@quorvane/corebits';
import { Component } from '../../components/Component';
import type { GridComponent } from '../../components/GridComponent';
import { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { World } from '../../entities/World';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { ProbabilityTable } from '../../models/EntityProbability';
import type { Options } from '../../models/records';
import { EntityPoolComponent } from '../entity-pool-system/EntityPoolSystem';
import { EntityProbabilityComponent } from '../entity-pool-system/EntityProbabilityComponent';
import type { EntitySystem } from '../entity-system/EntitySystem';
import type { CellRecordData, GridRecord } from './GridRecord';
import { DataLoader } from './LoadSystem';

/** Component configurations that a level brings along. The engine doesn't apply them. */
export class EntityComponentSetComponent extends Component {
  static override readonly KEY: ComponentKey<EntityComponentSetComponent> = ComponentKeys.entityComponentSet;

  set: Options[] = [];

  getComponentsConfig(index: number): Options | null {
    return this.set[index] ?? null;
  }
}

/** Limits that a level brings along. The engine doesn't apply them. */
export class EntityCountLimitComponent extends Component {
  static override readonly KEY: ComponentKey<EntityCountLimitComponent> = ComponentKeys.entityCountLimit;

  limits: unknown[] = [];
}

const START_ATTEMPTS = 50;

export interface GridDataLoaderOptions {
  world: World;
  entitySystem: EntitySystem;
  /** Only needed for cells with `randomEntities`. */
  random?: Random | null;
  /** If one of them rejects the grid, another grid is built. */
  gridCheckers?: { check(grid: Grid): boolean }[];
  /** Called with the finished grid. */
  postHandlers?: { process(grid: Grid): void }[];
  /** For `fill`: selects the entries from which the next entity is drawn. */
  probabilityFilter?: { filter(probabilities: ProbabilityTable): ProbabilityTable } | null;
  /** How many grids are built at most. The last one is used even if it is rejected. */
  attempts?: number;
  /** Disables the `shuffle` components of the entities that the record places. */
  removeShuffleOnStart?: boolean;
  /** Logs how many grids were rejected. */
  debug?: boolean;
}

/**
 * Builds a grid of the world from its record. Of its entities, only those chosen at random are announced in
 * `EntitySystem.STATE_CREATE_ENTITY`.
 */
export class GridDataLoader extends DataLoader {
  static readonly START_ATTEMPTS = START_ATTEMPTS;

  private readonly _options: GridDataLoaderOptions;
  private readonly _world: World;
  private readonly _entitySystem: EntitySystem;

  constructor(options: GridDataLoaderOptions) {
    super();
    this._options = options;
    this._world = options.world;
    this._entitySystem = options.entitySystem;
  }

  override load(key: ComponentKey<GridComponent>, record: GridRecord): void {
    const component = this._world.getEnabledComponent(key);
    if (!component) return;
    const { gridCheckers = [], postHandlers = [], attempts = START_ATTEMPTS, debug = false } = this._options;
    let rejected = 0;
    do {
      component.grid = this._build(record);
    } while (gridCheckers.some((checker) => !checker.check(component.grid)) && ++rejected < attempts);
    if (debug) console.log('Attempts to generate random level:', rejected);
    for (const handler of postHandlers) handler.process(component.grid);
    // The views draw the new grid when they find this state.
    this._world.setState(`load.${key}`, component.grid);
  }

  private _build(record: GridRecord): Grid {
    const { rows, cols, drop, defaultComponents, inverted, probabilities, limits, fill } = record;
    const grid = this._entitySystem.createEntity('grid', { rows, cols }, true) as Grid;
    const dropGroups = [...(drop?.entities ?? [])];
    const set = grid.getEnabledComponent(EntityComponentSetComponent.KEY);
    if (defaultComponents && set) set.set = defaultComponents;
    if (inverted) grid.inverted = true;
    this._createCells(grid, record);
    for (const cell of record.cells ?? []) this._fillCell(grid, cell, dropGroups);

    const table = grid.getEnabledComponent(EntityProbabilityComponent.KEY);
    // A copy, since every entity that is drawn lowers an amount in the table.
    if (table && probabilities) table.probabilities = deepMerge(probabilities);
    if (table && record.ignoredProbabilitiesOnInitialRandom) {
      table.ignoredProbabilitiesOnInitialRandom = [...record.ignoredProbabilitiesOnInitialRandom];
    }
    const countLimit = grid.getEnabledComponent(EntityCountLimitComponent.KEY);
    if (limits && countLimit) countLimit.limits = limits;
    if (drop) {
      for (const { row, col, entities } of drop.cells ?? []) this._fillPool(grid.getCell(row, col), entities);
      this._fillPool(grid, dropGroups);
    }
    if (fill && table) this._fillAtRandom(grid, table);
    return grid;
  }

  private _createCells(grid: Grid, { cells = [] }: GridRecord): void {
    const states = new Map(cells.map(({ row, col, state }) => [`${row}:${col}`, state]));
    for (let row = 0; row < grid.rows; row++) {
      for (let col = 0; col < grid.cols; col++) {
        const cell = this._entitySystem.createEntity('cell', { row, col }, true) as Cell;
        if (states.get(`${row}:${col}`) === Cell.STATE_DISABLED) cell.state = Cell.STATE_DISABLED;
        grid.cells[row][col] = cell;
      }
    }
  }

  private _fillCell(grid: Grid, record: CellRecordData, dropGroups: string[][]): void {
    const { row, col } = record;
    if (!grid.isContain(row, col)) {
      console.warn(`Saved cell outside the grid: ${row}, ${col}`);
      return;
    }
    const cell = grid.getCell(row, col);
    const id = record.entity?.id;
    // An entity that covers several cells is saved once for each of them.
    if (!cell.isEnabled || (id && cell.entities.some((entity) => entity.id === id))) return;
    const entity = this._createCellEntity(record, dropGroups);
    if (!entity) return;
    grid.setEntity(entity, row, col);
    const shuffle = entity.getEnabledComponent(ComponentKeys.shuffle);
    if (this._options.removeShuffleOnStart && shuffle) shuffle.enable = false;
  }

  private _createCellEntity(
    { entity, randomEntities }: CellRecordData,
    dropGroups: string[][],
  ): Entity | null {
    if (randomEntities) {
      const type = this._takeDropped(randomEntities, dropGroups) ?? this._pickRandomType(randomEntities);
      return type ? this._entitySystem.createEntity(type, { ...randomEntities[type] }) : null;
    }
    return entity ? this._entitySystem.createEntity(entity.type, { ...entity }, true) : null;
  }

  /** Returns the first waiting type that suits the cell, and uses up its whole group. */
  private _takeDropped(candidates: object, dropGroups: string[][]): string | null {
    for (const [index, group] of dropGroups.entries()) {
      const type = group.find((each) => Object.hasOwn(candidates, each));
      if (type === undefined) continue;
      dropGroups.splice(index, 1);
      return type;
    }
    return null;
  }

  private _pickRandomType(candidates: NonNullable<CellRecordData['randomEntities']>): string {
    const { random } = this._options;
    if (!random) throw new Error('Cannot fill random cells: the loader has no `random` option');
    const weights = Object.entries(candidates).map(([type, { probability = 1 }]) => [type, probability]);
    return random.getProbability(Object.fromEntries(weights));
  }

  private _fillPool(owner: Entity, groups: string[][]): void {
    const pool = owner.getComponent(EntityPoolComponent.KEY);
    if (!pool) return;
    for (const types of groups) {
      pool.pushEntityGroup(types.map((type) => this._entitySystem.createEntity(type, {}, true)));
    }
  }

  private _fillAtRandom(grid: Grid, table: EntityProbabilityComponent): void {
    for (const cell of grid.filterCells((each) => each.isAvailableForSetEntity)) {
      const { probabilities } = table;
      const filtered = this._options.probabilityFilter?.filter(probabilities) ?? probabilities;
      const entity = this._entitySystem.createRandomEntity(filtered);
      if (entity) cell.setEntity(entity);
    }
  }
}
