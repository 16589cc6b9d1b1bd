import { Component } from '../../components/Component';
import type { Goal } from '../../goals/Goal';
import type { GoalRecord } from '../../goals/GoalCreator';
import { type ComponentKey, ComponentKeys } from '../../keys';

export interface GoalCollectorData {
  /** Made into goals as soon as the collector stands on the grid. */
  goals?: GoalRecord[];
  readonly [key: string]: unknown;
}

/** Holds goals: of the world, of the grid, or of an entity that asks for something itself. */
export class GoalCollectorComponent extends Component {
  static override readonly KEY: ComponentKey<GoalCollectorComponent> = ComponentKeys.goalCollector;

  readonly goals: Goal[] = [];

  constructor(readonly data: GoalCollectorData = {}) {
    super();
  }

  get isInited(): boolean {
    return this.goals.length > 0;
  }

  /** Also true without any goals. */
  get isAllGoalsCompleted(): boolean {
    return this.goals.every((goal) => goal.isCompleted);
  }

  addGoal(goal: Goal): void {
    this.goals.push(goal);
  }
}
