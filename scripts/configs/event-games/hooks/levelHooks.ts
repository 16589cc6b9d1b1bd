import type { EventHook } from '#scripts/meta/modules/events/EventGame';
import { ACTIONS } from '../../constants/ActionConstants';
import { EventLevels } from '../EventLevels';
import type { EventName } from '../EventNames';

/** Raises the event's level when its points suffice. */
export const climb =
  (eventName: EventName): EventHook =>
  async (actions, eventGame) => {
    const levelsConfig = EventLevels[eventName];
    await actions.run(ACTIONS.UPDATE_EVENT_GAME_RESOURCE_DEPENDS, { eventGame, levelsConfig });
  };

/** The same, where the levels themselves pay. */
export const climbForRewards =
  (eventName: EventName): EventHook =>
  async (actions, eventGame) => {
    await climb(eventName)(actions, eventGame);
    const levelsConfig = EventLevels[eventName];
    await actions.run(ACTIONS.CHECK_EVENT_GAME_REWARD, { eventGame, levelsConfig });
  };
