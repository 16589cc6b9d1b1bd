import type { Entity } from '../../entities/Entity';
import type { Goal } from '../../goals/Goal';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import type { EntityRecord } from '../../models/records';
import { GoalAmountComponent } from './GoalAmountComponent';
import { GoalCollectorComponent } from './GoalCollectorComponent';
import { GoalComponent } from './GoalComponent';
import { MultiplierComponent } from './MultiplierComponent';
import { PrepareGoalSystem } from './PrepareGoalSystem';

const KEYS = SystemKeys.GoalSystem;
const STATE_REMOVE: StateKey<EntityRecord[]> = SystemKeys.RemoveSystem.STATE;

/** Counts the entities that left the board towards their goals. */
export class GoalSystem extends PrepareGoalSystem {
  static override readonly KEY: SystemKey<GoalSystem> = KEYS.KEY;
  /** Goals of the world that have just been reached. */
  static readonly COMPLETE_STATE: StateKey<Goal[]> = KEYS.COMPLETE_STATE;
  /** Entities that have just got all they asked for. */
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

  /** The goal, when the entity made a difference to it. */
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
