import { type Goal, GoalCreator, SimpleGoal } from '@quorvane/tesselix/engine';

interface GoalOptions {
  entityTypes?: readonly string[];
  total?: number;
  count?: number;
  /** Names the goal's icon. By default, the first of the `entityTypes` does. */
  type?: string;
}

type GoalClass = new (...args: ConstructorParameters<typeof SimpleGoal>) => Goal;

/** Shows how many are found, such as "1/2", and not how many are left. */
export class ProgressCounterSimpleGoal extends SimpleGoal {
  override get counter(): string {
    return `${this.count}/${this.total}`;
  }
}

export class CustomGoalCreator extends GoalCreator {
  constructor(private readonly _goals: Readonly<Record<string, GoalClass>>) {
    super();
  }

  override create(
    name = 'default',
    { entityTypes = [], total = 0, count = 0, type }: GoalOptions = {},
  ): Goal {
    if (!Object.hasOwn(this._goals, name)) throw new Error(`Unknown goal "${name}"`);
    return new this._goals[name]!(entityTypes, total, count, type);
  }
}
