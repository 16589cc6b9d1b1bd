import type { TaskGame } from '#scripts/common/quietModules';
import type { TaskGameQuestion } from './CompositeTaskGameCondition';

/** It played in an earlier season. */
export class ExecutedBeforeStartDate implements TaskGameQuestion {
  constructor(private readonly startDate: Date) {}

  check({ isExecuted, executedAt }: TaskGame): boolean {
    return isExecuted === true && executedAt.getTime() < this.startDate.getTime();
  }
}
