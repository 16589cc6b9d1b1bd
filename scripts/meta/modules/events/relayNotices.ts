import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { TaskGameManager } from '../tasks/TaskGameManager';
import { EventGameEvents } from './EventGameEvents';
import type { EventGameManager } from './EventGameManager';
import { reportEvents } from './reportEvents';

const relayed = {
  [EventGameEvents.START]: GameEvents.START_GAME_EVENT,
  [EventGameEvents.END]: GameEvents.END_GAME_EVENT,
  [EventGameEvents.AWAIT_EXTENSION_START]: GameEvents.START_AWAIT_EXTENSION,
  [EventGameEvents.AWAIT_EXTENSION_END]: GameEvents.END_AWAIT_EXTENSION,
};

/**
 * Passes notices of the two managers on to `globalEvents` and to statistics, until the returned function is
 * called.
 */
export function relayNotices(
  owner: object,
  events: Pick<EventGameManager, 'on' | 'remove'>,
  taskGames: Pick<TaskGameManager, 'on' | 'remove'>,
): () => void {
  for (const [name, event] of Object.entries(relayed))
    events.on(name, (game: unknown) => globalEvents.emit(event, game), owner);
  const tellTask = (task: unknown): void => globalEvents.emit(GameEvents.GAME_TASK_EXECUTED, task);
  taskGames.on(TaskGameManager.EVENT_ON_GAME_TASK_EXECUTED, tellTask, owner);
  reportEvents(owner, events, taskGames);
  return () => {
    events.remove(null, null, owner);
    taskGames.remove(null, null, owner);
  };
}
