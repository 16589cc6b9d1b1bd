import type { DI } from '@quorvane/corebits';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { EventGameManager } from '../../modules/events/EventGameManager';
import { type EventLevelTable, getDueLevels } from '../../modules/events/EventLevel';
import { MetaCondition } from '../MetaCondition';

interface Options {
  di: Pick<DI, 'create'>;
  eventName: string;
  levelsConfig: EventLevelTable;
  userStorage: Pick<UserStorage, 'getResource'>;
}

/** The player has taken all prizes of the levels that he has reached. An ended event pays nothing any more. */
export class AreLevelsPaidCondition extends MetaCondition {
  constructor(private readonly options: Options) {
    super();
  }

  override check(): boolean {
    const { di, eventName, levelsConfig, userStorage } = this.options;
    const event = di.create<EventGameManager>('EventGameManager').getEventByName(eventName);
    if (!event) return true;
    const reached = userStorage.getResource(event.config.levelResourceType!);
    return getDueLevels(event, levelsConfig, reached).length === 0;
  }
}
