import type { World } from '../../entities/World';
import type { Goal } from '../../goals/Goal';
import type { GoalCreator, GoalRecord } from '../../goals/GoalCreator';
import { type ComponentKey, type StateKey, SystemKeys } from '../../keys';
import { DataLoader } from '../load-system/DataLoader';
import type { GoalCollectorComponent } from './GoalCollectorComponent';

/** Gives the world the goals of a level, or those of a save with what is already counted. */
export class GoalDataLoader extends DataLoader {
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
