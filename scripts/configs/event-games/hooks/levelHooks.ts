import { service } from '#scripts/common/services';
import type { EventGame, EventHook } from '#scripts/meta/modules/events/EventGame';
import { type EventLevelTable, getLevel } from '#scripts/meta/modules/events/EventLevel';
import { ACTIONS } from '../../constants/ActionConstants';

const POINTS_NEEDED = 'pointsNeededForNextLevel';

/** A level keeps the price that it had when the player reached it, unless it has become cheaper since. */
function lowerPointsNeeded(eventGame: EventGame, levels: EventLevelTable): void {
  const { config } = eventGame;
  const level = service('userStorage').getResource(config.levelResourceType!);
  const price = getLevel(levels, level, config)?.[POINTS_NEEDED];
  if (price && Number(eventGame.getParam(POINTS_NEEDED)) > price)
    eventGame.setParam(POINTS_NEEDED, price, false);
}

/**
 * Raises the event's level by one if the points suffice. When the time is up, it raises all levels that are
 * due, as the event may end before the next update. Without a table of levels it does nothing.
 */
export const raiseEventLevel =
  (levelsConfig?: EventLevelTable): EventHook =>
  async (actions, eventGame) => {
    if (!levelsConfig) return;
    lowerPointsNeeded(eventGame, levelsConfig);
    const countLevels = () => service('userStorage').getResource(eventGame.config.levelResourceType!);
    let before: number;
    do {
      before = countLevels();
      await actions.run(ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS, { eventGame, levelsConfig });
    } while (countLevels() > before && eventGame.timeLeftForEnd === 0);
  };

/** Like `raiseEventLevel`, for events whose levels themselves pay. */
export const raiseEventLevelAndPay =
  (levelsConfig: EventLevelTable): EventHook =>
  async (actions, eventGame) => {
    await raiseEventLevel(levelsConfig)(actions, eventGame);
    await actions.run(ACTIONS.CHECK_EVENT_GAME_REWARD, { eventGame, levelsConfig });
  };
