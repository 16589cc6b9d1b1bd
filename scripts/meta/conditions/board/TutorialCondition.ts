import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

interface Options {
  userStorage: Pick<UserStorage, 'isTutorialCompleted' | 'isTutorialActive'>;
  tutorialName: string;
  /** Counts alone when both are given. */
  checkCompleted?: boolean;
  checkActive?: boolean;
}

/** Whether the present board has taught something, or teaches it. */
export class TutorialCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { userStorage, tutorialName, checkCompleted, checkActive } = this.options;
    if (checkCompleted != null) return userStorage.isTutorialCompleted(tutorialName) === checkCompleted;
    if (checkActive != null) return userStorage.isTutorialActive(tutorialName) === checkActive;
    throw new Error(`TutorialCondition: No checks specified for tutorial "${tutorialName}".`);
  }
}
