import { Action, type ActionOptions } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import {
  type EventLevelTable,
  getLevel,
  isLevelDue,
  type LevelledEvent,
} from '../../modules/events/EventLevel';

export interface UpdateEventGameResourceDependsActionOptions extends ActionOptions {
  eventGame?: LevelledEvent | null;
  levelsConfig?: EventLevelTable | null;
  userStorage: Pick<UserStorage, 'getResource' | 'giveResource'>;
}

const POINTS_NEEDED = 'pointsNeededForNextLevel';
/** The points at which the current level began. */
const POINTS_BEFORE = 'pointsBeforeNewLevel';

/** Raises an event's level when the player has the points for it, one level at a time. */
export class UpdateEventGameResourceDependsAction extends Action<UpdateEventGameResourceDependsActionOptions> {
  /** Returns whether the level has risen. */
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
    // Nothing is stored at first, and null or 0 by a version whose table ended at this level. `false`, which
    // only old records have, means that no level may follow.
    if (!eventGame.getParam(POINTS_NEEDED) && eventGame.getParam(POINTS_NEEDED) !== false) {
      eventGame.setParam(POINTS_NEEDED, needOf(level), false);
    }
    if (eventGame.getParam(POINTS_BEFORE) == null) eventGame.setParam(POINTS_BEFORE, points, false);
    if (!isLevelDue(eventGame, points)) return false;

    const start = eventGame.getParam<number>(POINTS_BEFORE)! + eventGame.getParam<number>(POINTS_NEEDED)!;
    eventGame.setParam(POINTS_NEEDED, needOf(level + 1), false);
    eventGame.setParam(POINTS_BEFORE, start, false);
    userStorage.giveResource(levelResourceType, 1, {}, false);
    eventGame.syncData();
    if (isLevelDue(eventGame, points)) globals.isEventLevelUpAvailable = true;
    return true;
  }
}
