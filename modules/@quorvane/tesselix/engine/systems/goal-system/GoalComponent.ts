// Components for goals: what entities count towards, and where the goals are collected.

import { Component } from '../../components/Component';
import { ValueComponent } from '../../components/ValueComponent';
import type { Goal, GoalRecord } from '../../goals/Goal';
import { type ComponentKey, ComponentKeys } from '../../keys';

/** The entity counts towards this goal. `counter` and `diff` describe its own removal, for the views. */
export class GoalComponent extends Component {
  static override readonly KEY: ComponentKey<GoalComponent> = ComponentKeys.goal;

  readonly goal: Goal | null;
  /** What the goal's counter showed right after the entity was counted, such as 3 or "2/5". */
  counter: number | string = 0;
  /** Minus what the entity counted for, even if less was left to count: usually -1. */
  diff = 0;

  constructor({ goal = null }: { goal?: Goal | null } = {}) {
    super();
    this.goal = goal;
  }
}

/** How much the entity counts for. A negative value lowers the goal's count. */
export class GoalAmountComponent extends Component {
  static override readonly KEY: ComponentKey<GoalAmountComponent> = ComponentKeys.goalAmount;

  private readonly _value: number;

  constructor({ value }: { value?: number } = {}) {
    super();
    this._value = value || 1;
  }

  getValue(): number {
    return this._value;
  }
}

const MAX = 9;

/** Adds up to `MAX` to what the entity counts for. A negative amount is lowered instead. */
export class MultiplierComponent extends ValueComponent {
  static override readonly KEY: ComponentKey<MultiplierComponent> = ComponentKeys.multiplier;

  constructor({ enable = true }: { enable?: boolean } = {}) {
    super({ max: MAX });
    this.enable = enable;
  }

  get value(): number {
    return this.getValue();
  }

  addValue(delta: number): number {
    this.setValue(this._value + delta);
    return this.value;
  }

  reset(): void {
    this.setValue(this.getMinValue());
  }
}

export interface GoalCollectorData {
  /** Turned into goals as soon as the collector is on the grid. */
  goals?: GoalRecord[];
  readonly [key: string]: unknown;
}

/** Holds the goals of the world, of the grid, or of an entity with goals of its own. */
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
