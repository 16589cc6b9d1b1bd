import type { PlayedTask } from '#scripts/meta/modules/tasks/TaskGame';
import type { Conditions } from '../collection';

/** Asked about one task game: may it play again? */
export interface TaskGameQuestion {
  check(task: PlayedTask): boolean;
}

/** All of its members must agree. */
export class CompositeTaskGameCondition implements TaskGameQuestion {
  private readonly conditions: Conditions<TaskGameQuestion>;

  constructor({ conditions }: { conditions: Conditions<TaskGameQuestion> }) {
    this.conditions = conditions;
  }

  check(task: PlayedTask): boolean {
    return Object.values(this.conditions).every((condition) => condition.check(task));
  }
}
