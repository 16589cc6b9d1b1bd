import type { EventHook } from '#scripts/meta/modules/events/EventGame';
import type { EventLevelTable } from '#scripts/meta/modules/events/EventLevel';
import { ACTIONS } from '../../constants/ActionConstants';

/** Raises the event's level when its points suffice. */
export const climb =
  (levelsConfig?: EventLevelTable): EventHook =>
  async (actions, eventGame) => {
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS, { eventGame, levelsConfig });
  };

/** The same, where the levels themselves pay. */
export const climbForRewards =
  (levelsConfig: EventLevelTable): EventHook =>
  async (actions, eventGame) => {
    await climb(levelsConfig)(actions, eventGame);
    await actions.run(ACTIONS.CHECK_EVENT_GAME_REWARD, { eventGame, levelsConfig });
  };
