import type { ConditionRecord } from '@quorvane/tesselix/engine';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { MergeItemName } from '#scripts/configs/merge/mergeItemsEnum';
import type { ConfigEntityQuery } from '../../entities/ByConfigEntityFinder';
import { taskPrice } from './taskPrice';

export type ItemQuery = ConfigEntityQuery & { type?: MergeItemName };

/** `all`, `any` and `not` can be nested at most three deep. */
export const all = (...conditions: ConditionRecord[]): ConditionRecord => ({ type: 'composite', conditions });
export const any = (...conditions: ConditionRecord[]): ConditionRecord => ({ type: 'any', conditions });
export const not = (condition: ConditionRecord): ConditionRecord => ({ type: 'not', condition });

/** True when this has just happened on the board. `stepConditions.ts` lists the names. */
export const state = (name: string): ConditionRecord => ({ type: 'state', state: name });
/** True during the player's first visit to the board. */
export const newBoard: ConditionRecord = { type: 'initState' };
/** True when no window is open, no level reward is being paid, and no checks are running. */
export const noWindow: ConditionRecord = { type: 'openedWindow' };
export const activeEvent = (event: string): ConditionRecord => ({ type: 'activeEvent', event });
export const emptyCell: ConditionRecord = { type: 'hasEmptyCell', grid: 'tiles' };
export const onBoard = (entity: ItemQuery): ConditionRecord => ({ type: 'hasEntity', grid: 'tiles', entity });
/** The same as `not(onBoard(…))`, but it doesn't count as nested. */
export const notOnBoard = (entity: ItemQuery): ConditionRecord => ({
  type: 'hasNotEntity',
  grid: 'tiles',
  entity,
});
/** True when this item is the next to come out of the storage. */
export const firstInStorage = (item: MergeItemName): ConditionRecord => ({ type: 'firstItemStorage', item });
export const taskDone = (roomConfigId: number, taskId: number): ConditionRecord => ({
  type: 'completedRoomTask',
  roomConfigId,
  taskId,
});

/** True when the player has at least this much. */
export const has = (name: ResourceName, amount: number): ConditionRecord => ({
  type: 'hasResource',
  resource: { type: resourcesEnum[name], amount },
});
export const bought = (offerCategoryId: string, offerId: string): ConditionRecord => ({
  type: 'offerPurchased',
  offerCategoryId,
  offerId,
  purchased: true,
});
export const canPay = (roomConfigId: number, taskId: number): ConditionRecord => ({
  type: 'hasResource',
  resource: taskPrice(roomConfigId, taskId),
});
