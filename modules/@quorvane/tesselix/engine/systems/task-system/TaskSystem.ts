// Counts the parts of orders, and takes them when an order is handed in.

import { GridComponent } from '../../components/GridComponent';
import type { Entity } from '../../entities/Entity';
import { type Grid, leaveCells } from '../../entities/Grid';
import type { World } from '../../entities/World';
import {
  type ComponentKey,
  ComponentKeys,
  type InputType,
  type StateKey,
  type SystemKey,
  SystemKeys,
} from '../../keys';
import type { CellRecord } from '../../models/records';
import { DestroySystem } from '../entity-system/EntitySystem';
import type { Input } from '../input-system/Input';
import { InputHandler } from '../input-system/InputSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import {
  type PartCounts,
  type Task,
  TaskPartComponent,
  type TaskPartPlace,
  TaskRegistry,
  type TaskRewardAdapter,
} from './Task';
import { TaskCollectionComponent } from './TaskCollectionComponent';

const KEYS = SystemKeys.TaskSystem;

export interface CompleteTaskRequest {
  grid: Grid;
  task: Task;
}

/** Parts taken from other places are added under the name of their place. */
export interface CompleteTaskRecord {
  task: Task;
  /** What was taken off the board for the order, row by row. */
  entities: Entity[];
}

/** Orders whose counts have changed, and entities that orders have begun or ceased to ask for. */
export interface UpdateTasksRecord {
  tasks: Task[];
  entities: Entity[];
}

export interface TaskSystemOptions {
  taskRegistry?: TaskRegistry;
  /** Keyed by reward type. */
  rewardAdapters?: Readonly<Record<string, TaskRewardAdapter>>;
  /** The states after which new orders are shown and all parts are counted. */
  updateStates?: readonly StateKey[];
  /** Places other than the board where parts can be. */
  places?: readonly TaskPartPlace[];
}

/** Shows orders, counts their parts on the board, and takes the parts when the player hands an order in. */
export class TaskSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<TaskSystem> = KEYS.KEY;
  static readonly STATE_DO_COMPLETE_TASK: StateKey<CompleteTaskRequest> = KEYS.STATE_DO_COMPLETE_TASK;
  static readonly STATE_COMPLETE_TASK: StateKey<CompleteTaskRecord> = KEYS.STATE_COMPLETE_TASK;
  /** Orders that have just come into view. */
  static readonly STATE_CREATE_TASKS: StateKey<Task[]> = KEYS.STATE_CREATE_TASKS;
  static readonly STATE_UPDATE_TASKS: StateKey<UpdateTasksRecord> = KEYS.STATE_UPDATE_TASKS;
  static readonly DEFAULT_UPDATE_STATES: readonly StateKey[] = [
    SystemKeys.EntitySystem.STATE_PERMANENT_CREATE_ENTITY,
    SystemKeys.DestroySystem.STATE_DESTROY,
    SystemKeys.RemoveSystem.STATE,
    KEYS.STATE_COMPLETE_TASK,
  ];

  protected readonly _taskRegistry: TaskRegistry;
  protected readonly _rewardAdapters: Readonly<Record<string, TaskRewardAdapter>>;
  protected readonly _updateStates: readonly StateKey[];
  private readonly _places: readonly TaskPartPlace[];

  constructor(
    protected readonly _world: World,
    { taskRegistry, rewardAdapters = {}, updateStates, places = [] }: TaskSystemOptions = {},
  ) {
    super();
    this._taskRegistry = taskRegistry ?? new TaskRegistry();
    this._rewardAdapters = rewardAdapters;
    this._updateStates = updateStates ?? TaskSystem.DEFAULT_UPDATE_STATES;
    this._places = places;
  }

  override process(): boolean {
    const collection = this._getCollection();
    if (!collection) return false;
    const completed = this._completeRequested(collection);
    if (this._updateStates.some((state) => this._world.hasState(state))) {
      this._refill(collection);
      this._updateCounts(collection);
    }
    return completed;
  }

  protected _getCollection(): TaskCollectionComponent | null {
    return this._world.getEnabledComponent(TaskCollectionComponent.KEY);
  }

  private _completeRequested(collection: TaskCollectionComponent): boolean {
    const request = this._world.getState(TaskSystem.STATE_DO_COMPLETE_TASK)?.data;
    if (!request?.grid || !request.task?.isActive) return false;
    return collection.availableTasks.includes(request.task) && this._completeTask(collection, request);
  }

  /** Nothing is taken, marked or paid before every part has been found. */
  private _completeTask(collection: TaskCollectionComponent, { grid, task }: CompleteTaskRequest): boolean {
    const missing = new Map(Object.entries(task.parts).filter(([, amount]) => amount > 0));
    const onBoard = this._findParts(grid, missing);
    const elsewhere = this._places.map((place) => ({
      place,
      parts: place.getParts().filter((part) => decrementMissing(missing, place.getType(part))),
    }));
    if (missing.size > 0) {
      // Other places can change without the board being told. The order's card must show that now.
      this._updateCounts(collection);
      return false;
    }
    this._takeParts(onBoard);
    for (const { place, parts } of elsewhere) place.take(parts);
    collection.completeTask(task);
    this._applyRewards(task);
    const entities = onBoard.map(({ entity }) => entity);
    const others = Object.fromEntries(elsewhere.map(({ place, parts }) => [place.name, parts]));
    this._world.setState(TaskSystem.STATE_COMPLETE_TASK, { task, entities, ...others });
    return true;
  }

  /** Subtracts what it finds from `missing`. */
  private _findParts(grid: Grid, missing: Map<string, number>): CellRecord[] {
    const found: CellRecord[] = [];
    this._forEachPart(grid, ({ type }, record) => {
      if (decrementMissing(missing, type)) found.push(record);
    });
    return found;
  }

  private _takeParts(parts: readonly CellRecord[]): void {
    for (const { cell, entity } of parts) {
      leaveCells(entity, cell);
      this._world.pushState(DestroySystem.STATE_DESTROY, { cell, entity });
    }
  }

  private _applyRewards(task: Task): void {
    for (const reward of task.reward) {
      if (Object.hasOwn(this._rewardAdapters, reward.type)) {
        this._rewardAdapters[reward.type].applyReward(reward);
      }
    }
  }

  protected _refill(collection: TaskCollectionComponent): void {
    // At the previous refill, the registry may have returned only orders that were already completed.
    collection.checkTasksCompletion();
    if (collection.isEmpty) collection.addTasks(this._taskRegistry.getTasks(collection.group));
    const shown = collection.updateTasks();
    if (shown.length > 0) this._world.pushState(TaskSystem.STATE_CREATE_TASKS, [...shown]);
  }

  /** Orders that ask for the same entity all count it; the one that is handed in first gets it. */
  private _updateCounts(collection: TaskCollectionComponent): void {
    const { counts, entities } = this._countParts(collection.parts);
    const tasks = collection.availableTasks.filter((task) => {
      task.updateState(counts);
      return task.isChanged;
    });
    if (tasks.length > 0 || entities.length > 0) {
      this._world.setState(TaskSystem.STATE_UPDATE_TASKS, { tasks, entities });
    }
  }

  /** Also marks the wanted entities, and returns those whose mark has changed. */
  private _countParts(wanted: ReadonlySet<string>): { counts: PartCounts; entities: Entity[] } {
    const counts: Record<string, number> = {};
    const entities: Entity[] = [];
    for (const { grid } of this._world.getEnabledComponentsByClass(GridComponent)) {
      this._forEachPart(grid, (part, { entity }) => {
        const { type } = part;
        part.updateState(wanted.has(type));
        if (part.isActive) counts[type] = (counts[type] ?? 0) + 1;
        if (part.isChanged) entities.push(entity);
      });
    }
    for (const place of this._places) {
      for (const type of place.getParts().map((part) => place.getType(part)))
        if (wanted.has(type)) counts[type] = (counts[type] ?? 0) + 1;
    }
    return { counts, entities };
  }

  /** Visits each entity once, however many cells it covers. */
  private _forEachPart(grid: Grid, callback: (part: TaskPartComponent, record: CellRecord) => void): void {
    const seen = new Set<Entity>();
    for (const cell of grid.cells.flat()) {
      const entity = cell.getEntity();
      const part = entity?.getEnabledComponent(TaskPartComponent.KEY);
      if (!entity || !part || seen.has(entity)) continue;
      seen.add(entity);
      callback(part, { cell, entity });
    }
  }
}

/** Returns false if no part of the type is missing. */
function decrementMissing(missing: Map<string, number>, type: string): boolean {
  const amount = missing.get(type);
  if (!amount) return false;
  if (amount > 1) missing.set(type, amount - 1);
  else missing.delete(type);
  return true;
}

/** Handles the player handing in an order. */
export class TaskInputHandler extends InputHandler {
  static readonly INPUT_TYPE: InputType = SystemKeys.TaskInputHandler.INPUT_TYPE;

  constructor(private readonly _gridKey: ComponentKey<GridComponent> = ComponentKeys.tiles) {
    super();
  }

  override handle({ type, data }: Input, _previous: Input | null, world: World): boolean {
    const task = data.task as Task | undefined;
    const grid = world.getEnabledComponent(this._gridKey)?.grid;
    if (type !== TaskInputHandler.INPUT_TYPE || !task || !grid) return false;
    world.setState(TaskSystem.STATE_DO_COMPLETE_TASK, { grid, task });
    return true;
  }
}
