import { type ResourceAdapter, TaskRewardAdapter } from '@quorvane/tesselix/engine';
import { config } from '../../configs/config';
import type { MergeBoards, TimedEvents } from '../neighbours';
import { services } from '../services';
import type { MergeOrderReward } from './MergeOrder';

export interface ResourceTaskRewardAdapterOptions {
  resourceAdapter: ResourceAdapter;
  mergeGameManager: MergeBoards;
  eventGameManager: TimedEvents;
}

const { inventorySlot, mergeItem } = config.general.resources;

/** Known to statistics. */
const SOURCE = 'taskRewardOnMerge';

/** Pays what an order has promised. */
export class ResourceTaskRewardAdapter extends TaskRewardAdapter {
  private readonly _resourceAdapter: ResourceAdapter;
  private readonly _mergeGameManager: MergeBoards;
  private readonly _eventGameManager: TimedEvents;

  constructor({ resourceAdapter, mergeGameManager, eventGameManager }: ResourceTaskRewardAdapterOptions) {
    super();
    this._resourceAdapter = resourceAdapter;
    this._mergeGameManager = mergeGameManager;
    this._eventGameManager = eventGameManager;
  }

  override applyReward(reward: MergeOrderReward): void {
    if (reward.event && !this._isActive(reward.event)) return;
    if (reward.resource === mergeItem) this._giveItem(reward);
    else if (reward.resource === inventorySlot) this._giveSlots(reward.amount);
    else this._resourceAdapter.add(reward.resource, reward.amount);
  }

  private _isActive(event: string): boolean {
    const boardKey = this._mergeGameManager.getCurrentGameKey();
    return this._eventGameManager.getActiveEventsIdsByMergeGame(boardKey).includes(event);
  }

  /** One, whatever the amount: the order's card shows a single item. */
  private _giveItem({ mergeItemId = '', isPrioritized = true }: MergeOrderReward): void {
    const id = config.merge.items[mergeItemId];
    if (typeof id !== 'number') {
      // Stored all the same, it would block the storage for good.
      console.error(`Not found merge item of an order's reward: ${mergeItemId}`);
      return;
    }
    const item = services.userStorage.addMergeItem({ id }, false);
    services.userStorage.addMergeItemToStorage(item, true, undefined, isPrioritized, SOURCE);
  }

  /** A board that has never counted its slots begins with the usual number. */
  private _giveSlots(amount: number): void {
    const count = services.userStorage.getAvailableInventorySlotsCount();
    const { startInventorySlotsCount } = this._mergeGameManager.getCurrentGameParams();
    services.userStorage.setAvailableInventorySlotsCount(count ? count + amount : startInventorySlotsCount);
  }
}
