import { Component } from '../../components/Component';
import type { Goal } from '../../goals/Goal';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The entity counts towards this goal. The numbers are those of its own removal, for the views to show. */
export class GoalComponent extends Component {
  static override readonly KEY: ComponentKey<GoalComponent> = ComponentKeys.goal;

  readonly goal: Goal | null;
  /** The goal's counter right after the owner was counted. */
  counter: number | string = 0;
  /** What the owner took off the goal: -1, as a rule. */
  diff = 0;

  constructor({ goal = null }: { goal?: Goal | null } = {}) {
    super();
    this.goal = goal;
  }
}
