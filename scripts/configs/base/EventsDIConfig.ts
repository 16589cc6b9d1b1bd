import { DI } from '@quorvane/corebits';
import { OpenEventRoom } from '#scripts/meta/actions/rooms/OpenEventRoom';
import { EventDebts } from '#scripts/meta/modules/events/EventDebts';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { EventGameStorageAdapter } from '#scripts/meta/modules/events/EventState';
import { TaskGameManager } from '#scripts/meta/modules/tasks/TaskGameManager';
import {
  TaskGameLastRoomPrefixStrategy,
  TaskGamePrefixStorageAdapter,
  TaskGameStorageAdapter,
} from '#scripts/meta/modules/tasks/taskGameStorage';
import { EventLevels } from '../event-games/EventLevels';
import { eventGames } from '../event-games/eventGames';
import { Tasks } from '../TaskGameConfig';

const userStorage = DI.cfg('userStorage');

/** Timed events, and scenes that are played once. */
export const EventsDIConfig = {
  EventGameStorageAdapter: DI.singleton(EventGameStorageAdapter, { userStorage }),
  EventGameManager: DI.singleton(EventGameManager, {
    events: eventGames,
    debts: DI.instance(EventDebts),
    trips: DI.raw(OpenEventRoom),
  }),
  EventLevels: DI.value(EventLevels),
  TaskGameStorageAdapter: DI.singleton(TaskGameStorageAdapter, { userStorage }),
  /** For a scene that is played once after each room, not once in all. */
  LastRoomTaskGameStorageAdapter: DI.singleton(TaskGamePrefixStorageAdapter, {
    userStorage,
    prefixStrategy: DI.instance(TaskGameLastRoomPrefixStrategy, DI.cfg('metaHelper')),
  }),
  TaskGameManager: DI.singleton(TaskGameManager, { tasks: Tasks }),
};

declare module '@quorvane/corebits' {
  interface Registrations {
    LastRoomTaskGameStorageAdapter: TaskGamePrefixStorageAdapter;
  }
}
