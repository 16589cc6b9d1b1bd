import type { GridComponent } from '../../components/GridComponent';
import type { Entity } from '../../entities/Entity';
import type { Grid } from '../../entities/Grid';
import type { World } from '../../entities/World';
import type { Goal } from '../../goals/Goal';
import type { GoalCreator } from '../../goals/GoalCreator';
import { type ComponentKey, ComponentKeys, type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import { GoalCollectorComponent } from './GoalCollectorComponent';
import { GoalComponent } from './GoalComponent';

const TILES: ComponentKey<GridComponent> = ComponentKeys.tiles;
/** The world's and the grid's own collectors stand under this key, those of other entities under their class's. */
const GOALS: ComponentKey<GoalCollectorComponent> = ComponentKeys.goals;

/** Links the entities of the board to the goals that they count towards. */
export class PrepareGoalSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<PrepareGoalSystem> = SystemKeys.PrepareGoalSystem.KEY;
  /** Entities that have just got a goal. */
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
        grid.getComponent(GOALS)?.addGoal(goal);
        collector.addGoal(goal);
      }
    });
  }

  private _assignGoals(grid: Grid): void {
    const goals = [this._world, grid].flatMap((owner) => owner.getComponent(GOALS)?.goals ?? []);
    grid.forEachEntities((entity) => {
      if (entity.hasEnabledComponent(GoalComponent.KEY)) return;
      for (const goal of goals) {
        if (!goal.isGoal(entity) || !this._isOpen(goal)) continue;
        entity.addComponent(GoalComponent.KEY, new GoalComponent({ goal }));
        this._world.pushState(PrepareGoalSystem.UPDATE_STATE, entity);
      }
    });
  }

  /** The world's goals go on taking entities after they are reached, those of an entity do not. */
  private _isOpen(goal: Goal): boolean {
    return !goal.isCompleted || !goal.collector?.getComponent(GoalCollectorComponent.KEY);
  }
}
