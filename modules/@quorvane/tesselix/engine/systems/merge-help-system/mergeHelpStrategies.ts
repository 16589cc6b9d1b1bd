// What is pointed out to an idle player.

import { Random } from '@quorvane/corebits';
import { GridComponent } from '../../components/GridComponent';
import type { Cell } from '../../entities/Cell';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { World } from '../../entities/World';
import type { CellRecord } from '../../models/records';
import { DragComponent } from '../drag-system/DragSystem';
import type { MergeSystem } from '../merge-system/MergeSystem';
import { TaskCollectionComponent } from '../task-system/TaskCollectionComponent';
import type { EntityFinder, EntityQuery } from '../tutorial-system/EntityFinder';
import { type MergeHelp, MergeHelpStrategy } from './MergeHelpSystem';

/** Helps when an order can be handed in. */
export class CompleteTaskMergeHelpStrategy extends MergeHelpStrategy {
  static readonly KEY = 'CompleteTaskMergeHelpStrategy.KEY';

  protected readonly _world: World;

  constructor({ world }: { world: World }) {
    super();
    this._world = world;
  }

  override getHelp(): MergeHelp | null {
    const tasks = this._world.getEnabledComponent(TaskCollectionComponent.KEY)?.availableTasks ?? [];
    return tasks.some((task) => task.isActive) ? {} : null;
  }
}

export interface EntitiesMergeHelpOptions {
  world: World;
  /** Tests the conditions. Without it or without conditions, each cell's lowest entity is a candidate. */
  entityFinder?: EntityFinder | null;
  /** The first condition that matches an entity in a cell decides for that cell. */
  conditions?: readonly EntityQuery[] | null;
  /** Points to only one of the candidates. */
  randomEntity?: boolean;
  /** With `randomEntity`, keeps pointing to the same entity for as long as it is a candidate. */
  forcePrevRandomEntity?: boolean;
  /** Without `randomEntity`, the most candidates to point to; 0 means all. */
  limit?: number;
  /** `full` limits the help to a full board if true, or to a board with room if false. */
  gridCondition?: { full?: boolean };
}

/** Points to entities of a certain kind. */
export class EntitiesMergeHelpStrategy extends MergeHelpStrategy {
  private readonly _options: EntitiesMergeHelpOptions;
  private _randomEntity: Entity | null = null;

  constructor(options: EntitiesMergeHelpOptions) {
    super();
    this._options = options;
  }

  override getHelp(): { entities: Entity[] } | null {
    const candidates = this._findCandidates();
    return candidates.length > 0 ? { entities: this._select(candidates) } : null;
  }

  private _findCandidates(): Entity[] {
    const { world, gridCondition } = this._options;
    const candidates: Entity[] = [];
    for (const { grid } of world.getEnabledComponentsByClass(GridComponent)) {
      // Here an entity on any layer fills a cell, since the player sees no room in it.
      const isFull = !grid.findCell((cell) => cell.isEnabled && cell.entities.length === 0);
      if (isFull !== (gridCondition?.full ?? isFull)) return [];
      candidates.push(...grid.cells.flat().flatMap((cell) => this._choose(cell) ?? []));
    }
    return candidates;
  }

  private _choose({ entities }: Cell): Entity | null {
    const { entityFinder, conditions } = this._options;
    if (!entityFinder || !conditions) return entities[0] ?? null;
    for (const condition of conditions) {
      const entity = entityFinder.find(entities, condition);
      if (entity) return entity;
    }
    return null;
  }

  private _select(candidates: Entity[]): Entity[] {
    const { randomEntity, forcePrevRandomEntity, limit } = this._options;
    if (!randomEntity) return limit ? candidates.slice(0, limit) : candidates;
    const previous = this._randomEntity;
    if (previous && candidates.includes(previous)) return [previous];
    const entity = new Random().sample(candidates)!;
    if (forcePrevRandomEntity) this._randomEntity = entity;
    return [entity];
  }
}

/** `entity1` is to be dragged onto `entity2`. */
export interface SimilarMergeHelp {
  cell1: Cell;
  entity1: Entity;
  cell2: Cell;
  entity2: Entity;
}

export interface SimilarMergeHelpOptions {
  world: World;
  mergeSystem: Pick<MergeSystem, 'canMerge'>;
}

/** Points to two entities of the same type that can merge. */
export class SimilarMergeHelpStrategy extends MergeHelpStrategy {
  static readonly KEY: string = 'SimilarMergeHelpStrategy.KEY';

  protected readonly _world: World;
  protected readonly _mergeSystem: SimilarMergeHelpOptions['mergeSystem'];

  constructor({ world, mergeSystem }: SimilarMergeHelpOptions) {
    super();
    this._world = world;
    this._mergeSystem = mergeSystem;
  }

  override getHelp(): SimilarMergeHelp | null {
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      const help = this._findPair(grid);
      if (help) return help;
    }
    return null;
  }

  protected _canMerge(entityA: Entity, entityB: Entity): boolean {
    const isDraggable = [entityA, entityB].some((entity) => entity.hasEnabledComponent(DragComponent.KEY));
    return isDraggable && this._mergeSystem.canMerge(entityA, entityB);
  }

  private _findPair(grid: Grid): SimilarMergeHelp | null {
    const seen = new Map<string, CellRecord[]>();
    for (const cell of grid.cells.flat()) {
      for (const entity of cell.entities) {
        const others = seen.get(entity.type) ?? [];
        const other = others.find((earlier) => this._canMerge(entity, earlier.entity));
        if (other) return this._toHelp({ cell, entity }, other);
        seen.set(entity.type, [...others, { cell, entity }]);
      }
    }
    return null;
  }

  private _toHelp(later: CellRecord, earlier: CellRecord): SimilarMergeHelp {
    const isLaterDragged = later.entity.hasEnabledComponent(DragComponent.KEY);
    const [dragged, target] = isLaterDragged ? [later, earlier] : [earlier, later];
    return { cell1: dragged.cell, entity1: dragged.entity, cell2: target.cell, entity2: target.entity };
  }
}
