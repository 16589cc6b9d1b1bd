// Tutorial conditions about the board.

import {
  type ComponentKey,
  type ConditionRecord,
  DragComponent,
  type EntityFinder,
  type GridComponent,
  HasEntityTutorialStepCondition,
  LockComponent,
  type MergeSystem,
  TutorialStepCondition,
  type World,
} from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import type { ConfigEntityQuery } from '../../entities/ByConfigEntityFinder';
import { TaskCollectionManagerComponent } from '../../orders/TaskCollectionManagerComponent';

/** Names the grid of the world that a condition is about. */
export interface GridRecord extends ConditionRecord {
  grid: ComponentKey<GridComponent>;
}

type HasEntityRecord = ConditionRecord & Parameters<HasEntityTutorialStepCondition['check']>[0];

export class HasNotEntityTutorialStepCondition extends HasEntityTutorialStepCondition {
  override check(condition: HasEntityRecord, world: World): boolean {
    return !super.check(condition, world);
  }
}

interface EmptyCellsRecord extends GridRecord {
  /** Defaults to 1. */
  cellCount?: number;
}

export class HasEmptyCellsTutorialStepCondition extends TutorialStepCondition {
  override check({ grid, cellCount }: EmptyCellsRecord, world: World): boolean {
    const component = world.getEnabledComponent(grid);
    const empty = component?.grid.filterCells((cell) => cell.isAvailableForSetEntity) ?? [];
    return empty.length >= (cellCount || 1);
  }
}

/** True when the board has two items that can be merged. */
export class HasMergeableItemTutorialStepCondition extends TutorialStepCondition {
  private readonly _mergeSystem: MergeSystem;

  constructor({ mergeSystem }: { mergeSystem: MergeSystem }) {
    super();
    this._mergeSystem = mergeSystem;
  }

  override check({ grid }: GridRecord, world: World): boolean {
    const entities = world.getEnabledComponent(grid)?.grid.filterEntities(() => true) ?? [];
    return entities.some((first, index) =>
      entities.slice(index + 1).some((second) => {
        const isDraggable = [first, second].some((entity) => entity.hasEnabledComponent(DragComponent.KEY));
        return first.type === second.type && isDraggable && this._mergeSystem.canMerge(first, second);
      }),
    );
  }
}

interface CanMergeRecord extends GridRecord {
  entity: ConfigEntityQuery;
}

/** True when at least two cells hold items that match the query, and one of these items isn't locked. */
export class CanMergeEntitiesTutorialStepCondition extends TutorialStepCondition {
  private readonly _entityFinder: EntityFinder;

  constructor({ entityFinder }: { entityFinder: EntityFinder }) {
    super();
    this._entityFinder = entityFinder;
  }

  override check({ grid, entity: query }: CanMergeRecord, world: World): boolean {
    const cells = world.getEnabledComponent(grid)?.grid.cells.flat() ?? [];
    const found = cells.flatMap(({ entities }) => this._entityFinder.find(entities, query) ?? []);
    return found.length > 1 && found.some((entity) => !entity.hasEnabledComponent(LockComponent.KEY));
  }
}

/** True when exactly `count` orders of the current collection have been handed in. */
export class CompletedTaskCountTutorialStepCondition extends TutorialStepCondition {
  override check({ count }: ConditionRecord & { count: number }, world: World): boolean {
    const manager = world.getEnabledComponent(TaskCollectionManagerComponent.KEY);
    return manager?.getCurrentTaskCollection().completedCount === count;
  }
}

interface TaskPartRecord extends ConditionRecord {
  /** Index of the group that the order belongs to. */
  taskGroup: number;
  /** The order's `type`, such as "task-1". */
  taskType: string;
  /** Item type. */
  taskPart: string;
  taskPartIsCompleted: boolean;
}

/** Checks whether a shown order has all the items of one type that it asks for, or still lacks some. */
export class TaskPartStateTutorialStepCondition extends TutorialStepCondition {
  override check(condition: TaskPartRecord, world: World): boolean {
    const { taskGroup, taskType, taskPart, taskPartIsCompleted } = condition;
    const collection = world.getComponent(TaskCollectionManagerComponent.KEY)?.getCurrentTaskCollection();
    if (collection?.group !== taskGroup) return false;
    const task = collection.availableTasks.find(({ type }) => type === taskType);
    const needed = task?.parts[taskPart];
    return Boolean(task && needed) && task!.state[taskPart] >= needed! === taskPartIsCompleted;
  }
}

/**
 * True on the player's first visit to the board. Stays true until they leave, though the board is saved
 * meanwhile.
 */
export class InitStateCondition extends TutorialStepCondition {
  private readonly _isFirstVisit = !service('userStorage').isMergeStateInited();

  override check(): boolean {
    return this._isFirstVisit;
  }
}
