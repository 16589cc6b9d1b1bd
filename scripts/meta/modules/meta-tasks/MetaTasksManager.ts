import { EventEmitter } from '@quorvane/corebits';
import { type Component, director, globalEvents, globals, reportError } from '@quorvane/stage';
import { ask } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { config } from '#scripts/configs/config';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import type { RoomState } from '#scripts/legacy/components/saved-data/SavedData';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { RoomInfo } from '#scripts/legacy/components/services/RoomSequence';
import type { TasksRewardCheck, taskMetaHelper } from '#scripts/legacy/components/services/taskMetaHelper';
import { startTask, type TaskActionRequest } from './startTask';
import { listTasks, markCompleted, type TaskListEntry, type TaskPrice } from './TaskList';

interface Options {
  config: typeof config;
  taskMetaHelper: typeof taskMetaHelper;
  roomMetaHelper: MetaHelper;
  userStorage: UserStorage;
  sdks: { analytics: { event(name: string, data: object): unknown } };
}

interface RoomManager extends Component {
  /** Adds the rooms that can be opened now to the player's record. */
  checkOpenNewRooms(): void;
}

export interface NextRoomStatus {
  hasRoomToOpen: boolean;
  /**
   * The room that the tasks window offers. Null until the player has done the current room's closing task
   * (`openNewRoomTask`).
   */
  nextRoomId: number | null;
}

export interface TasksSync {
  tasks: TaskListEntry[];
  checkRewardStatus: TasksRewardCheck;
  roomStateRewardStatus: Pick<RoomState, 'tasksHalfAwardReceived' | 'tasksAwardReceived'>;
  completedCountChanged: boolean;
}

const OPEN_NEW_ROOM = 'openNewRoom';

const showInterface = (): Promise<void> =>
  ask(InterfaceEvents.SHOW, (onEnd) => [{ showPreviousItems: true, silent: true, onEnd }]);

const isOpened = ({ roomInStorage }: RoomInfo): boolean =>
  roomInStorage !== false && roomInStorage.opened === true;

/** Lists the decoration tasks of the room, starts them and opens the next room. */
export class MetaTasksManager extends EventEmitter {
  /** Emitted with the task's number. Nothing listens yet. */
  static readonly EVENT_TASK_COMPLETED = 'task_completed';

  private readonly _config: Options['config'];
  private readonly _taskMetaHelper: Options['taskMetaHelper'];
  private readonly _roomMetaHelper: MetaHelper;
  private readonly _userStorage: UserStorage;
  private readonly _sdks: Options['sdks'];
  private _roomManager: RoomManager | null = null;

  constructor(options: Options) {
    super();
    this._config = options.config;
    this._taskMetaHelper = options.taskMetaHelper;
    this._roomMetaHelper = options.roomMetaHelper;
    this._userStorage = options.userStorage;
    this._sdks = options.sdks;
  }

  getCurrentRoomState(): RoomState {
    return globals.currentRoom ?? this._userStorage.getCurrentRoom();
  }

  getCurrentRoomConfig(): RoomRecord {
    return this._config.meta.roomsConfig[this.getCurrentRoomState().configId];
  }

  getNextRoomStatus(): NextRoomStatus {
    const state = this.getCurrentRoomState();
    if (!state.tasksAwardReceived) return { hasRoomToOpen: false, nextRoomId: null };
    const finished = this._roomMetaHelper
      .getActualRoomsInfo()
      .findLast((info) => isOpened(info) && info.tasksComplete);
    const next = this._config.meta.roomsConfig[finished?.nextRoomId ?? -1];
    const hasRoomToOpen = next !== undefined && this._roomMetaHelper.getRoomInfo(next).isAvailable;
    const isOffered = hasRoomToOpen && state.openNewRoomTaskCompleted && this.getCurrentRoomConfig().rank;
    return { hasRoomToOpen, nextRoomId: isOffered ? (this._getNewOrLastRoomInfo()?.roomId ?? null) : null };
  }

  /** Lists the room's tasks, and reports and saves those completed since the last call. */
  syncCurrentRoomTasks(hasRoomToOpen = false): TasksSync {
    const state = this.getCurrentRoomState();
    const room = this.getCurrentRoomConfig();
    const info = this._taskMetaHelper.getTasksGroupsInfo(room);
    const hasClosingTask = Boolean(state.tasksAwardReceived && hasRoomToOpen && room.rank);
    const canPay = (price: TaskPrice) => this._userStorage.haveResource(price.type, price.amount);
    const tasks = listTasks({ state, room, info, hasClosingTask, canPay });
    const finished = tasks.filter(({ animateComplete }) => animateComplete);
    for (const { id, taskConfig } of finished) this.reportCompleted(state, id, taskConfig.tasksGroupId);
    // From now on the task counts as completed, even if its furniture is put away.
    for (const { id, isCompleted } of tasks) if (isCompleted) markCompleted(state, room, id);
    state.currentTasksGroupId = info.firstUncompletedGroupId;
    const checkRewardStatus = this._taskMetaHelper.checkNeedForTasksReward(state);
    this._userStorage.save();
    const { tasksHalfAwardReceived, tasksAwardReceived } = state;
    return {
      tasks,
      checkRewardStatus,
      roomStateRewardStatus: { tasksHalfAwardReceived, tasksAwardReceived },
      completedCountChanged: finished.length > 0,
    };
  }

  canExecuteTask({ taskPrice }: Pick<TaskListEntry, 'taskPrice'>): boolean {
    return !taskPrice || this._userStorage.haveResource(taskPrice.type, taskPrice.amount);
  }

  /** Doesn't wait for the task. Returns false, as no other scene has to be loaded. */
  async executeTask(entry: TaskListEntry): Promise<boolean> {
    this.start(entry).catch(reportError);
    return false;
  }

  /**
   * The first call completes the closing task; the next one moves the player to the new room. Returns true if
   * the room's scene has to be loaded.
   */
  async openNewRoom(request: TaskActionRequest = {}): Promise<boolean> {
    const state = this.getCurrentRoomState();
    const room = this.getCurrentRoomConfig();
    if (!this.getNextRoomStatus().hasRoomToOpen || (room.eventRoom && room.nextRoomId === undefined)) {
      request.onEnd?.({ onlyTakeResource: true });
      return false;
    }
    if (!state.openNewRoomTaskCompleted) {
      state.openNewRoomTaskCompleted = true;
      request.onEnd?.({ onlyTakeResource: true });
      globalEvents.emit(RoomEvents.OPEN_NEW_ROOM_ICON, false);
      this._getRoomManager()?.checkOpenNewRooms();
      // Only now can the next room be opened, and the journal marks it.
      globalEvents.emit(InterfaceEvents.CHECK_NEW_ROOMS);
      globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
      return false;
    }
    const target = this._getNewOrLastRoomInfo();
    if (!target) return false;
    const { roomId } = target;
    const next = this._userStorage.getRoomByConfigId(roomId) || this._userStorage.addRoom(roomId);
    if (!next.opened) this._sdks.analytics.event('game:room', { type: 'openNew', roomId });
    Object.assign(next, { lockRemoved: true, opened: true });
    this._userStorage.setParam('currentRoomConfigId', roomId);
    return true;
  }

  /** Adds new rooms to the record. Returns the one that is ready to be opened, or else the last open one. */
  _getNewOrLastRoomInfo(): RoomInfo | undefined {
    this._getRoomManager()?.checkOpenNewRooms();
    const rooms = this._roomMetaHelper.getActualRoomsInfo();
    return rooms.find(({ isReadyToOpen }) => isReadyToOpen) ?? rooms.findLast(isOpened);
  }

  /** Each room's scene has its own manager. */
  _getRoomManager(): RoomManager | null {
    if (!this._roomManager?.isValid) {
      this._roomManager =
        director.scene?.getComponentInChildren<RoomManager>('roomManagerMetaComponent') ?? null;
    }
    return this._roomManager;
  }

  private reportCompleted(state: RoomState, taskId: number, tasksGroupId?: number): void {
    this._sdks.analytics.event('game:room:tasks', { type: 'complete', taskId, tasksGroupId });
    this.emit(MetaTasksManager.EVENT_TASK_COMPLETED, taskId).catch(reportError);
    state.completedTasksInTasksWindow = [...(state.completedTasksInTasksWindow ?? []), taskId];
  }

  /** Does the last task, which opens the next room. The task ends in any case. */
  private readonly closeRoom = async (request: TaskActionRequest): Promise<void> => {
    await this.openNewRoom(request);
    request.onEnd?.();
  };

  private async start({ id, taskConfig, isActionTask, taskPrice }: TaskListEntry): Promise<void> {
    if (!isActionTask) {
      // If there is furniture on trial, the interface stays hidden until the player has chosen.
      if (!(await startTask(id, taskConfig))) await showInterface();
      return;
    }
    await busy.during(GameFlags.TASK_IN_EXECUTION, async () => {
      const isClosing = taskConfig.actionId === OPEN_NEW_ROOM;
      try {
        // The scene needs the people. Normally, the tasks window has already brought them back.
        await ask(RoomEvents.HIDE_CHARACTERS, (done) => [false, done]);
        await startTask(id, taskConfig, isClosing ? this.closeRoom : undefined);
      } finally {
        // The counter has left out the price since the tap; now it shows the real amount again.
        if (taskPrice) globalEvents.emit(HudEvents.SPENDING, taskPrice.type, 0);
        await showInterface();
      }
    });
    // By itself, the room only checks a moment later, and the player could open the list before that.
    globalEvents.emit(GameEvents.ROOM_MANAGER_UPDATE_STATE);
  }
}
