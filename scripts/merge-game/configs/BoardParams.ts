/** Gates and prices of one merge board. Levels are those of the player; slots count from 1. */
export interface BoardParams {
  minLevelForStorageTutorial: number;
  minLevelForEnableSelling: number;
  minCompletedTasksForEnableSelling: number;
  minLevelForEnableInventory: number;
  /** Without it, bubbles come from the start. */
  minLevelForEnableBubbles?: number;
  startInventorySlotsCount: number;
  maxInventorySlotsCount: number;
  /** Slot to crystals. */
  inventorySlotsCost: Readonly<Record<number, number>>;
}

/** The prices of one slot after the other. */
export const slotPrices = (first: number, prices: readonly number[]): Readonly<Record<number, number>> =>
  Object.fromEntries(prices.map((price, index) => [first + index, price]));
