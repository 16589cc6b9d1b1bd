import type { PlayedTask } from '#scripts/meta/modules/tasks/TaskGame';
import type { TaskGameQuestion } from './CompositeTaskGameCondition';

/** Once a day, which changes everywhere at the same moment. */
export class ExecutedYesterdayOrBeforeTaskGameCondition implements TaskGameQuestion {
  check({ isExecuted, executedAt }: PlayedTask): boolean {
    return isExecuted === true && executedAt.getTime() < new Date().setUTCHours(0, 0, 0, 0);
  }
}
