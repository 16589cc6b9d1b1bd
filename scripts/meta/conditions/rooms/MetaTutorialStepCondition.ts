import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { type Bounds, isWithin } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds {
  userStorage: Pick<UserStorage, 'getTutorial'>;
}

/** How far the room game's introduction has come; it begins below 0. */
export class MetaTutorialStepCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    return isWithin(this.options.userStorage.getTutorial() ?? Number.NaN, this.options);
  }
}
