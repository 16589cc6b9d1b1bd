import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

interface Options {
  userStorage: Pick<UserStorage, 'getMergeData'>;
  /** The board; otherwise the present one. */
  mergeGame?: string;
  tutorialId: string;
}

export class CompleteMergeTutorialCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, mergeGame, tutorialId } = this.options;
    return userStorage.getMergeData(mergeGame || undefined).completedTutorials.includes(tutorialId);
  }
}
