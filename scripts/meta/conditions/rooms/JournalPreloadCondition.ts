import { rooms } from '#scripts/configs/meta/rooms';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaCondition } from '../MetaCondition';

type Progress = Pick<UserStorage, 'getTutorial' | 'getNeededMoneyToCompleteRoomTasks'>;

/** The player may open the journal soon. */
export class JournalPreloadCondition extends MetaCondition {
  private readonly userStorage: Progress;

  constructor({ userStorage }: { userStorage: Progress }) {
    super();
    this.userStorage = userStorage;
  }

  override check(): boolean {
    const { userStorage } = this;
    return (
      (userStorage.getTutorial() ?? -1) >= 0 ||
      userStorage.getNeededMoneyToCompleteRoomTasks(rooms.officeFrontYard) <= 0
    );
  }
}
