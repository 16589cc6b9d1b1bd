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

/** Events whose start or end was reported when it was saved, with the notice that would report it again. */
const reported = new WeakMap<EventGame, string>();

/** Reports timed events and scripted scenes to statistics, until `owner` is removed from both managers. */
export function reportEvents(
  owner: object,
  events: Pick<EventGameManager, 'on'>,
  taskGames: Pick<TaskGameManager, 'on'>,
): void {
  const tell = (name: string, event: EventGame): void => {
    const { type, details } = notices[name]!;
    report('game:events', { type, name: event.eventName, ...details?.(event) });
  };
  for (const name of Object.keys(notices)) {
    const onNotice = (event: EventGame): void => {
      if (reported.get(event) === name) reported.delete(event);
      else tell(name, event);
    };
    events.on(name, onNotice, owner);
  }
  const onSaved = (event: EventGame): void => {
    const name = event.isActive ? EventGameEvents.START : EventGameEvents.END;
    tell(name, event);
    reported.set(event, name);
  };
  events.on(EventGameEvents.SAVED, onSaved, owner);
  const reportScene = ({ taskId }: { taskId: string | number }): void =>
    report('game:tasks', { type: 'executed', taskId });
  taskGames.on(TaskGameManager.EVENT_ON_GAME_TASK_EXECUTED, reportScene, owner);
}
