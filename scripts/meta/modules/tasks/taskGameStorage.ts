import { globals } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { TaskId } from './TaskGame';

/** What the player's record keeps of one task game. */
export interface TaskRecord {
  executed?: boolean;
  /** ISO text in UTC. */
  executedAt?: string;
  params?: Record<string, unknown>;
}

export interface TaskGameStorage {
  load(taskId: TaskId): TaskRecord;
  sync(taskId: TaskId, record: TaskRecord, save?: boolean): void;
}

interface Options {
  userStorage: Pick<UserStorage, 'getTaskGameData' | 'setTaskGameData'>;
}

/** Keeps the records of task games in the player's record. `load` returns a stored one itself, not a copy. */
export class TaskGameStorageAdapter implements TaskGameStorage {
  constructor(private readonly options: Options) {}

  load(taskId: TaskId): TaskRecord {
    return this.options.userStorage.getTaskGameData<TaskRecord>(this.keyOf(taskId));
  }

  sync(taskId: TaskId, record: TaskRecord, save = true): void {
    this.options.userStorage.setTaskGameData(this.keyOf(taskId), record, save);
  }

  protected keyOf(taskId: TaskId): string {
    return String(taskId);
  }
}

/** Keeps a task's record for each prefix, and uses the one for the current prefix. */
export class TaskGamePrefixStorageAdapter extends TaskGameStorageAdapter {
  private readonly prefixStrategy: TaskGamePrefixStrategy;

  constructor(options: Options & { prefixStrategy: TaskGamePrefixStrategy }) {
    super(options);
    this.prefixStrategy = options.prefixStrategy;
  }

  protected override keyOf(taskId: TaskId): string {
    return `${taskId}_${this.prefixStrategy.getPrefix()}`;
  }
}

/** For code that only reads. */
export type StoredTasks = Pick<TaskGameStorageAdapter, 'load'>;

export class TaskGamePrefixStrategy {
  getPrefix(): string {
    return '';
  }
}

const roomPrefix = (configId: number | undefined): string =>
  configId === undefined ? '' : `room_${configId}`;

/** Not used yet. */
export class TaskGameCurrentRoomPrefixStrategy extends TaskGamePrefixStrategy {
  override getPrefix(): string {
    return roomPrefix(globals.currentRoom?.configId);
  }
}

/** Uses the room that the player has just finished while the next one waits to be opened, otherwise none. */
export class TaskGameLastRoomPrefixStrategy extends TaskGamePrefixStrategy {
  constructor(private readonly rooms: Pick<MetaHelper, 'getAvailableRoomToOpen'>) {
    super();
  }

  override getPrefix(): string {
    return roomPrefix(this.rooms.getAvailableRoomToOpen().lastRoom?.roomId);
  }
}

declare module '#scripts/common/services' {
  interface Services {
    TaskGameStorageAdapter: TaskGameStorageAdapter;
  }
}
