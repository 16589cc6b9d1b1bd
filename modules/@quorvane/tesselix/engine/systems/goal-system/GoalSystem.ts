// Loads, prepares and counts the goals of a level.

import type { GridComponent } from '../../components/GridComponent';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { World } from '../../entities/World';
import type { Goal, GoalCreator, GoalRecord } from '../../goals/Goal';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { EntityRecord } from '../../models/records';
import { DataLoader } from '../load-system/LoadSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import {
  GoalAmountComponent,
  GoalCollectorComponent,
  GoalComponent,
  MultiplierComponent,
} from './GoalComponent';

/** Gives the world the goals of a level, or those of a save with their current counts. */
export class GoalDataLoader extends DataLoader {
  /** Goals have been loaded: lists all goals of the world. */
  static readonly STATE: StateKey<readonly Goal[]> = SystemKeys.GoalDataLoader.STATE;

  constructor(
    private readonly _world: World,
    private readonly _goalCreator: GoalCreator,
  ) {
    super();
  }

  override load(key: ComponentKey<GoalCollectorComponent>, records: readonly GoalRecord[]): void {
    const collector = this._world.getEnabledComponent(key);
    if (!collector) throw new Error(`Can't load goals: the world has no enabled component '${key}'`);
    for (const { type, options } of records) {
      const goal = this._goalCreator.create(type, options);
      goal.collector = this._world;
      collector.addGoal(goal);
    }
    this._world.setState(GoalDataLoader.STATE, collector.goals);
  }
}

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;
/**
 * The world's and the grid's collectors have this key, those of other entities `GoalCollectorComponent.KEY`.
 */
const GOALS: ComponentKey<GoalCollectorComponent> = ComponentKeys.goals;

/** Links the entities of the board to the goals that they count towards. */
export class PrepareGoalSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<PrepareGoalSystem> = SystemKeys.PrepareGoalSystem.KEY;
  /** Entities that have just been linked to a goal. */
  static readonly UPDATE_STATE: StateKey<Entity[]> = SystemKeys.PrepareGoalSystem.UPDATE_STATE;

  constructor(
    protected readonly _world: World,
    protected readonly _goalCreator: GoalCreator,
  ) {
    super();
  }

  override process(): boolean {
    this.prepare();
    return false;
  }

  prepare(): void {
    const grid = this._world.getEnabledComponent(TILES)?.grid;
    if (!grid) return;
    this._createGoals(grid);
    this._assignGoals(grid);
  }

  private _createGoals(grid: Grid): void {
    grid.forEachEntities((entity) => {
      const collector = entity.getEnabledComponent(GoalCollectorComponent.KEY);
      if (!collector || collector.isInited) return;
      for (const { type, options } of collector.data.goals ?? []) {
        const goal = this._goalCreator.create(type, options);
        goal.collector = entity;
        collector.addGoal(goal);
        // `_assignGoals` only looks at the goals of the world and the grid.
        grid.getComponent(GOALS)?.addGoal(goal);
      }
    });
  }

  private _assignGoals(grid: Grid): void {
    const goals = [this._world, grid].flatMap((owner) => owner.getComponent(GOALS)?.goals ?? []);
    grid.forEachEntities((entity) => {
      if (entity.hasEnabledComponent(GoalComponent.KEY)) return;
      // If several goals accept the entity, it counts towards the last one.
      for (const goal of goals) {
        if (!goal.isGoal(entity) || !this._isOpen(goal)) continue;
        entity.addComponent(GoalComponent.KEY, new GoalComponent({ goal }));
        this._world.pushState(PrepareGoalSystem.UPDATE_STATE, entity);
      }
    });
  }

  /** The world's goals still accept entities after they have been reached; those of an entity don't. */
  private _isOpen(goal: Goal): boolean {
    return !goal.isCompleted || !goal.collector?.getComponent(GoalCollectorComponent.KEY);
  }
}

const KEYS = SystemKeys.GoalSystem;
const STATE_REMOVE: StateKey<EntityRecord[]> = SystemKeys.RemoveSystem.STATE;

/** Counts the entities that left the board towards their goals. */
export class GoalSystem extends PrepareGoalSystem {
  static override readonly KEY: SystemKey<GoalSystem> = KEYS.KEY;
  /** Goals of the world that have just been reached. */
  static readonly COMPLETE_STATE: StateKey<Goal[]> = KEYS.COMPLETE_STATE;
  /** Entities whose own goals have all just been reached. */
  static readonly COLLECTOR_COMPLETE_STATE: StateKey<Entity[]> = KEYS.COLLECTOR_COMPLETE_STATE;

  override process(): boolean {
    const removed = new Set(this._world.getRecords(STATE_REMOVE).map(({ entity }) => entity));
    const collectors = new Set<Entity>();
    for (const entity of removed) {
      const goal = this._count(entity);
      if (goal?.collector) collectors.add(goal.collector);
    }
    for (const collector of collectors) {
      if (collector.getEnabledComponent(GoalCollectorComponent.KEY)?.isAllGoalsCompleted) {
        this._world.pushState(GoalSystem.COLLECTOR_COMPLETE_STATE, collector);
      }
    }
    this.prepare();
    return false;
  }

  /** Returns the goal that the entity was counted towards, if any. */
  private _count(entity: Entity): Goal | null {
    const component = entity.getEnabledComponent(GoalComponent.KEY);
    const goal = component?.goal;
    if (!component || !goal || goal.isCompleted) return null;
    const amount = this._getAmount(entity);
    if (!goal.process(entity, amount)) return null;
    component.counter = goal.counter;
    component.diff = -amount;
    if (goal.isCompleted && goal.collector === this._world) {
      this._world.pushState(GoalSystem.COMPLETE_STATE, goal);
    }
    return goal;
  }

  private _getAmount(entity: Entity): number {
    const amount = entity.getEnabledComponent(GoalAmountComponent.KEY)?.getValue() || 1;
    const extra = entity.getEnabledComponent(MultiplierComponent.KEY)?.getValue() ?? 0;
    return amount + Math.sign(amount) * extra;
  }
}
