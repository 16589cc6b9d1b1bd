import { report } from '#scripts/common/ask';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { EventGameEvents } from '#scripts/meta/modules/events/EventGameEvents';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { TaskGameManager } from '#scripts/meta/modules/tasks/TaskGameManager';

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
export function reportEvents(owner: object, events: EventGameManager, taskGames: TaskGameManager): void {
  for (const [name, { type, details }] of Object.entries(notices)) {
    const onEvent = (event: EventGame): void =>
      report('game:events', { type, name: event.eventName, ...details?.(event) });
    events.on(name, onEvent, owner);
  }
  const reportScene = ({ taskId }: { taskId: string | number }): void =>
    report('game:tasks', { type: 'executed', taskId });
  taskGames.on(TaskGameManager.EVENT_ON_GAME_TASK_EXECUTED, reportScene, owner);
}
