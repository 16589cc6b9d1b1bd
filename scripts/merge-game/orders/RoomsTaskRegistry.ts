import type { Task, TaskRegistry } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { RoomInfo } from '#scripts/legacy/components/services/RoomSequence';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { MergeGameManager } from '../game/MergeGameManager';
import type { MergeOrderReward } from './MergeOrder';
import { ProxyTaskRegistry } from './ProxyTaskRegistry';

/** Undefined for an order that pays no money. */
const moneyOf = ({ reward }: Task): number | undefined =>
  (reward as readonly MergeOrderReward[]).find(({ resource }) => resource === config.general.resources.money)
    ?.amount;

const neededMoneyOf = ({ roomId }: RoomInfo): number =>
  service('userStorage').getNeededMoneyToCompleteRoomTasks(roomId);

/**
 * Offers only orders that pay money, and only until the player can pay for everything in the room. Some
 * events and boards always show all their orders.
 */
export class RoomsTaskRegistry extends ProxyTaskRegistry {
  constructor(
    taskRegistry: TaskRegistry,
    private readonly _eventGameManager: EventGameManager,
    private readonly _mergeGameManager: MergeGameManager,
  ) {
    super(taskRegistry);
  }

  override getTasks(group: number): Task[] {
    const tasks = super.getTasks(group);
    return this._isEverythingShown() ? tasks : this._chooseNeeded(tasks, group);
  }

  /**
   * Whether the player still lacks money for the room, so that the last orders must come again. Never where
   * all orders are shown.
   */
  isMoneyNeeded(): boolean {
    const room = this._isEverythingShown() ? undefined : this._getRoom();
    return room !== undefined && neededMoneyOf(room) > 0;
  }

  private _isEverythingShown(): boolean {
    const { eventsToShowTasks, mergeGameTasksKeyToAlwaysShowTasks } = config.merge;
    const isShownByEvent = this._eventGameManager
      .getActiveEvents()
      .some(({ eventName }) => eventsToShowTasks.includes(eventName));
    const tasksKey = this._mergeGameManager.getCurrentGameTasksKey();
    return isShownByEvent || mergeGameTasksKeyToAlwaysShowTasks.includes(tasksKey);
  }

  private _chooseNeeded(tasks: readonly Task[], group: number): Task[] {
    const room = this._getRoom();
    if (!room) return [];
    const completed = this._getCompleted(room.roomName, group);
    let needed = neededMoneyOf(room);
    return tasks.filter((task) => {
      const money = moneyOf(task);
      if (needed <= 0 || money === undefined) return false;
      // The money of a completed order is already in the player's purse, and that of an extra order, whose
      // `availByMoney` is 0, doesn't count towards what the room needs.
      if (!completed.includes(task.type) && task.payload['availByMoney']) needed -= money;
      return true;
    });
  }

  /** The room of an active event with money orders, or else the one whose orders the board has. */
  private _getRoom(): RoomInfo | undefined {
    const event = this._eventGameManager
      .getActiveEvents()
      .find(({ eventName }) => config.merge.eventsWithMoneyTasks.includes(eventName));
    const roomId = event?.config?.relatedRoomConfigId;
    const record = Object.values(config.meta.roomsConfig).find(({ configId }) => configId === roomId);
    return record ? service('metaHelper').getRoomInfo(record) : service('metaHelper').getRoomOfOrders();
  }

  private _getCompleted(roomName: string, group: number): readonly string[] {
    const saved = service('userStorage').getMergeTasks().collections?.[roomName];
    return saved?.group === group ? (saved.completed ?? []) : [];
  }
}
