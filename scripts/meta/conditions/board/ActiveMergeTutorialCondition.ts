import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

/** The present board teaches this just now. */
export class ActiveMergeTutorialCondition extends MetaCondition {
  constructor(
    private readonly userStorage: Pick<UserStorage, 'isTutorialActiveAndIncomplete'>,
    private readonly tutorialId: string,
  ) {
    super();
  }

  override check(): boolean {
    return this.userStorage.isTutorialActiveAndIncomplete(this.tutorialId);
  }
}
