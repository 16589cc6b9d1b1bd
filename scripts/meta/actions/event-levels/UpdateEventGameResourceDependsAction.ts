import { Action, type ActionOptions } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import {
  type EventLevelTable,
  getLevel,
  isLevelDue,
  type LevelledEvent,
} from '../../modules/events/EventLevel';
import '../actionNotes';

export interface UpdateEventGameResourceDependsActionOptions extends ActionOptions {
  eventGame?: LevelledEvent | null;
  levelsConfig?: EventLevelTable | null;
  userStorage: Pick<UserStorage, 'getResource' | 'giveResource'>;
}

const NEEDED = 'pointsNeededForNextLevel';
const BEFORE = 'pointsBeforeNewLevel';

/** Raises an event's level when the player has the points for it, one level at a time. */
export class UpdateEventGameResourceDependsAction extends Action {
  private readonly options: UpdateEventGameResourceDependsActionOptions;

  constructor(options: UpdateEventGameResourceDependsActionOptions) {
    super(options);
    this.options = options;
  }

  /** Whether the level has risen. */
  override async run(): Promise<boolean> {
    const { eventGame, levelsConfig, userStorage } = this.options;
    if (!eventGame || !levelsConfig) return false;
    const { levelResourceType, pointsResourceType } = eventGame.config;
    const level = userStorage.getResource(levelResourceType);
    const points = userStorage.getResource(pointsResourceType);
    const needOf = (each: number): number | null => {
      const { pointsNeededForNextLevel = 0 } = getLevel(levelsConfig, each, eventGame.config) ?? {};
      return pointsNeededForNextLevel;
    };
    if (!needOf(level)) return false;
    // A stored 0 is from when this level was the last one.
    if (!eventGame.getParam(NEEDED) && eventGame.getParam(NEEDED) !== false) {
      eventGame.setParam(NEEDED, needOf(level), false);
    }
    if (eventGame.getParam(BEFORE) == null) eventGame.setParam(BEFORE, points, false);
    if (!isLevelDue(eventGame, points)) return false;

    const start = eventGame.getParam<number>(BEFORE)! + eventGame.getParam<number>(NEEDED)!;
    eventGame.setParam(NEEDED, needOf(level + 1), false);
    eventGame.setParam(BEFORE, start, false);
    userStorage.giveResource(levelResourceType, 1, {}, false);
    eventGame.syncData();
    if (isLevelDue(eventGame, points)) globals.isEventLevelUpAvailable = true;
    return true;
  }
}
