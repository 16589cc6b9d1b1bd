import { DI } from '@quorvane/corebits';
import { EventDebts } from '../../meta/modules/events/EventDebts';
import { EventGameManager } from '../../meta/modules/events/EventGameManager';
import { EventGameStorageAdapter } from '../../meta/modules/events/EventState';
import { TaskGameManager } from '../../meta/modules/tasks/TaskGameManager';
import {
  TaskGameLastRoomPrefixStrategy,
  TaskGamePrefixStorageAdapter,
  TaskGameStorageAdapter,
} from '../../meta/modules/tasks/taskGameStorage';
import { EventLevels } from '../event-games/EventLevels';
import { eventGames } from '../event-games/eventGames';
import { Tasks } from '../TaskGameConfig';

const userStorage = DI.cfg('userStorage');

/** Timed events, and scenes that are played once. */
export const EventsDIConfig = {
  EventGameStorageAdapter: DI.singleton(EventGameStorageAdapter, { userStorage }),
  EventGameManager: DI.singleton(EventGameManager, { events: eventGames, debts: DI.instance(EventDebts) }),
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
