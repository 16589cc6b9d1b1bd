import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

interface Options {
  userStorage: Pick<UserStorage, 'getMergeTasks'>;
  mergeGameTasksKey: string;
}

/** The player stands between two groups of orders. */
export class MergeTasksGroupCompletedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, mergeGameTasksKey } = this.options;
    return userStorage.getMergeTasks().collections?.[mergeGameTasksKey]?.completed?.length === 0;
  }
}
