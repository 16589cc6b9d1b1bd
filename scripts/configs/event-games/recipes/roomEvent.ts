import type { EventHook, EventHooks } from '#scripts/meta/modules/events/EventGame';
import type { Condition } from '../conditions';
import { leaveBoard, type Run, resetEvent, tidyBoards } from '../hooks/hookKit';
import { raiseEventLevel } from '../hooks/levelHooks';
import {
  type EventFacts,
  eventGame,
  hasLasted,
  isAnnounced,
  isFurnishedToTheEnd,
  mayBegin,
  noOtherExclusive,
} from './event';

/** Begins a run with nothing left of the last one. */
export const beginInRoom =
  (run: Run): EventHook =>
  async (actions, game) =>
    (await leaveBoard(actions, 'preventEventStart')) ?? resetEvent(actions, game, run);

/**
 * An event whose levels open the tasks of its own room. Players who reach the last level win once the room is
 * finished or the time is up.
 */
export const roomEvent = (
  event: EventFacts,
  more: EventHooks & Partial<Record<`${string}Condition`, Condition>>,
) =>
  eventGame(event, {
    exclusive: true,
    availableCondition: isAnnounced(event),
    startCondition: mayBegin(event, noOtherExclusive(event.name)),
    completeCondition: isFurnishedToTheEnd(event),
    endCondition: hasLasted(event),
    onUpdate: raiseEventLevel(event.levels),
    onEnded: tidyBoards,
    ...more,
  });
