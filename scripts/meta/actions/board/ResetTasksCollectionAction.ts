import { Action, type ActionOptions } from '@quorvane/playrig';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';

export interface ResetTasksCollectionActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getMergeTasks' | 'setMergeTasks'>;
  /** The key of the order list in the record. */
  collection: string;
  /** The board's key; if omitted, the current board. */
  game?: string;
}

/** Forgets the player's progress in a list of orders, which then begins with its first group again. */
export class ResetTasksCollectionAction extends Action<ResetTasksCollectionActionOptions> {
  override async run(): Promise<void> {
    const { userStorage, collection, game } = this.options;
    const tasks = userStorage.getMergeTasks(game);
    if (tasks?.collections) tasks.collections[collection] = {};
    userStorage.setMergeTasks(tasks, true, game);
  }
}
