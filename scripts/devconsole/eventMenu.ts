import {
  type DevConsoleItem,
  type DevConsoleMenu,
  DevConsoleMenuGenerator,
} from '@quorvane/playrig/devconsole';
import AppDI from '#scripts/AppDI';
import { service } from '#scripts/common/services';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { EventGameGetter } from '#scripts/getters/EventGameGetter';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import {
  DeleteEventDevConsoleCommand,
  EndEventDevConsoleCommand,
  ResetAllEventsDevConsoleCommand,
  ResetEventDevConsoleCommand,
  StartEventDevConsoleCommand,
} from './commands/events';
import { AddEventLevelDevConsoleCommand } from './commands/resources';

export const eventMenu = (): DevConsoleMenu => ({
  running: { title: 'Running now', items: new RunningEventsDevConsoleMenu() },
  all: { title: 'All', items: eventsByName(Object.values(EventNames).sort()) },
  reset: { title: 'Reset all', command: new ResetAllEventsDevConsoleCommand({ userStorage }) },
});

class RunningEventsDevConsoleMenu extends DevConsoleMenuGenerator {
  override generate(): DevConsoleMenu {
    const running = service('EventGameManager').getActiveEvents();
    return eventsByName(running.map(({ eventName }) => eventName));
  }
}

const eventsByName = (names: readonly string[]): DevConsoleMenu =>
  Object.fromEntries(names.map((name) => [name, event(name)]));

function event(eventName: string): DevConsoleItem {
  const eventGameManager = service('EventGameManager');
  const options = { userStorage, eventGameManager, eventName };
  const eventGameGetter = new EventGameGetter({ di: AppDI, request: { eventName } });
  return {
    title: eventName,
    items: {
      start: { title: 'Begin now', command: new StartEventDevConsoleCommand(options), closeBefore: true },
      end: { title: 'End now', command: new EndEventDevConsoleCommand(options), closeBefore: true },
      level: { title: 'Points for a level', command: new AddEventLevelDevConsoleCommand(options) },
      reset: {
        title: 'Reset',
        command: new ResetEventDevConsoleCommand({ userStorage, eventGameGetter }),
      },
      delete: { title: 'Delete its record', command: new DeleteEventDevConsoleCommand(options) },
    },
  };
}
