import { report } from '#scripts/common/ask';
import { TaskGameManager } from '../tasks/TaskGameManager';
import type { EventGame } from './EventGame';
import { EventGameEvents } from './EventGameEvents';
import type { EventGameManager } from './EventGameManager';

interface Notice {
  type: string;
  details?(event: EventGame): object;
}

const startCountOf = ({ eventStartCount: startCount }: EventGame): object => ({ startCount });

const notices: Record<string, Notice> = {
  [EventGameEvents.START]: { type: 'start', details: startCountOf },
  [EventGameEvents.END]: {
    type: 'end',
    details: (event) => ({ ...startCountOf(event), isCompleted: event.isCompleted }),
  },
  [EventGameEvents.PRESTIGE_START]: {
    type: 'prestige',
    details: ({ eventPrestigeCounter: prestigeCounter }) => ({ prestigeCounter }),
  },
  [EventGameEvents.AWAIT_EXTENSION_START]: { type: 'startAwaitExtension' },
  [EventGameEvents.AWAIT_EXTENSION_END]: { type: 'endAwaitExtension' },
};

/** Reports timed events and scripted scenes to statistics, until `owner` is removed from both managers. */
export function reportEvents(
  owner: object,
  events: Pick<EventGameManager, 'on'>,
  taskGames: Pick<TaskGameManager, 'on'>,
): void {
  for (const [name, { type, details }] of Object.entries(notices)) {
    const onEvent = (event: EventGame): void =>
      report('game:events', { type, name: event.eventName, ...details?.(event) });
    events.on(name, onEvent, owner);
  }
  const reportScene = ({ taskId }: { taskId: string | number }): void =>
    report('game:tasks', { type: 'executed', taskId });
  taskGames.on(TaskGameManager.EVENT_ON_GAME_TASK_EXECUTED, reportScene, owner);
}
