import { type ResourceAdapter, TaskRewardAdapter } from '@quorvane/tesselix/engine';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { MergeGameManager } from '../game/MergeGameManager';
import type { MergeOrderReward } from './MergeOrder';

export interface ResourceTaskRewardAdapterOptions {
  resourceAdapter: ResourceAdapter;
  mergeGameManager: MergeGameManager;
  eventGameManager: EventGameManager;
}

const { inventorySlot, mergeItem } = config.general.resources;

/** Tells the statistics that an order has given the item. */
const SOURCE = 'taskRewardOnMerge';

/** Gives the player the reward of an order. */
export class ResourceTaskRewardAdapter extends TaskRewardAdapter {
  private readonly _resourceAdapter: ResourceAdapter;
  private readonly _mergeGameManager: MergeGameManager;
  private readonly _eventGameManager: EventGameManager;

  constructor({ resourceAdapter, mergeGameManager, eventGameManager }: ResourceTaskRewardAdapterOptions) {
    super();
    this._resourceAdapter = resourceAdapter;
    this._mergeGameManager = mergeGameManager;
    this._eventGameManager = eventGameManager;
  }

  override applyReward(reward: MergeOrderReward): void {
    if (reward.event && !this._isActive(reward.event)) return;
    // Items and inventory slots aren't kept with the other resources.
    if (reward.resource === mergeItem) this._giveItem(reward);
    else if (reward.resource === inventorySlot)
      service('userStorage').receive({ type: inventorySlot, amount: reward.amount });
    else this._resourceAdapter.add(reward.resource, reward.amount);
  }

  private _isActive(event: string): boolean {
    const boardKey = this._mergeGameManager.getCurrentGameKey();
    return this._eventGameManager.getActiveEventsIdsByMergeGame(boardKey).includes(event);
  }

  /** Gives one item whatever the amount, because the order's card shows only one. */
  private _giveItem({ mergeItemId = '', isPrioritized = true }: MergeOrderReward): void {
    const id = config.merge.items[mergeItemId];
    if (typeof id !== 'number') {
      // An unknown item would block the storage for good, so it isn't stored.
      console.error(`Not found merge item of an order's reward: ${mergeItemId}`);
      return;
    }
    const item = { type: mergeItem, amount: 1, mergeItemId: id, isPrioritized };
    service('userStorage').receive(item, { source: SOURCE });
  }
}
