import { globalEvents } from '@quorvane/stage';
import { report } from '#scripts/common/ask';
import { GameEvents } from '#scripts/common/GameEvents';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { EventGameEvents } from '#scripts/meta/modules/events/EventGameEvents';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { TaskGameManager } from '#scripts/meta/modules/tasks/TaskGameManager';

interface Notice {
  /** Heard by the widgets of the scene. */
  event?: string;
  type: string;
  details?(event: EventGame): object;
}

const start = ({ eventStartCount: startCount }: EventGame): object => ({ startCount });

const notices: Record<string, Notice> = {
  [EventGameEvents.START]: { event: GameEvents.START_GAME_EVENT, type: 'start', details: start },
  [EventGameEvents.END]: {
    event: GameEvents.END_GAME_EVENT,
    type: 'end',
    details: (event) => ({ ...start(event), isCompleted: event.isCompleted }),
  },
  onPrestigeStartEvent: {
    type: 'prestige',
    details: ({ eventPrestigeCounter: prestigeCounter }) => ({ prestigeCounter }),
  },
  [EventGameEvents.AWAIT_EXTENSION_START]: {
    event: GameEvents.START_AWAIT_EXTENSION,
    type: 'startAwaitExtension',
  },
  [EventGameEvents.AWAIT_EXTENSION_END]: { event: GameEvents.END_AWAIT_EXTENSION, type: 'endAwaitExtension' },
};

/** Lets the scene and the statistics know of timed events and task games, until `owner` stops it. */
export function relayNotices(
  owner: object,
  events: EventGameManager,
  taskGames: TaskGameManager,
): () => void {
  for (const [name, { event: relayed, type, details }] of Object.entries(notices)) {
    const tell = (event: EventGame): void => {
      if (relayed) globalEvents.emit(relayed, event);
      report('game:events', { type, name: event.eventName, ...details?.(event) });
    };
    events.on(name, tell, owner);
  }
  const tellTask = (task: { taskId: string | number }): void => {
    globalEvents.emit(GameEvents.GAME_TASK_EXECUTED, task);
    report('game:tasks', { type: 'executed', taskId: task.taskId });
  };
  taskGames.on(TaskGameManager.EVENT_ON_GAME_TASK_EXECUTED, tellTask, owner);
  return () => {
    events.remove(null, null, owner);
    taskGames.remove(null, null, owner);
  };
}
