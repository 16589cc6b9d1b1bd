import type { PlayedTask } from '#scripts/meta/modules/tasks/TaskGame';
import type { TaskGameQuestion } from './CompositeTaskGameCondition';

/** It played in an earlier season. */
export class ExecutedBeforeStartDate implements TaskGameQuestion {
  constructor(private readonly startDate: Date) {}

  check({ isExecuted, executedAt }: PlayedTask): boolean {
    return isExecuted === true && executedAt.getTime() < this.startDate.getTime();
  }
}
