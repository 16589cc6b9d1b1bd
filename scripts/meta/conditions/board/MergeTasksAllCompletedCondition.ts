import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

interface Options {
  userStorage: Pick<UserStorage, 'getMergeTasks'>;
  /** The orders' name in the record. */
  mergeGameTasksKey: string;
  /** A list of groups, or groups by number. */
  mergeTasksConfig: object;
}

/** The player has carried out every group of a list of orders. */
export class MergeTasksAllCompletedCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, mergeGameTasksKey, mergeTasksConfig } = this.options;
    const { group } = userStorage.getMergeTasks().collections?.[mergeGameTasksKey] ?? {};
    return group === Object.keys(mergeTasksConfig).length;
  }
}
