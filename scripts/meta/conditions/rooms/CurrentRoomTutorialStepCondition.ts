import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { type Bounds, isWithin } from '../bounds';
import { MetaCondition } from '../MetaCondition';

interface Options extends Bounds {
  userStorage: Pick<UserStorage, 'getCurrentRoom'>;
}

/** How far the story of the present room has come. */
export class CurrentRoomTutorialStepCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { roomTutorialStep = Number.NaN } = this.options.userStorage.getCurrentRoom();
    return isWithin(roomTutorialStep, this.options);
  }
}
