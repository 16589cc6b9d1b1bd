/** When things become available on a merge board, and prices. Levels are the player's; slots count from 1. */
export interface BoardParams {
  /** Despite its name, from this level on a lesson explains chests. */
  minLevelForStorageTutorial: number;
  /** From this level on, a lesson teaches selling. */
  minLevelForEnableSelling: number;
  /** Players below that level may sell, too, after this many completed orders of the current list. */
  minCompletedTasksForEnableSelling: number;
  /** From this level on, a lesson explains the inventory when the board is full. */
  minLevelForEnableInventory: number;
  /** Without it, bubbles come from the start. */
  minLevelForEnableBubbles?: number;
  startInventorySlotsCount: number;
  maxInventorySlotsCount: number;
  /** Price in crystals, by slot. */
  inventorySlotsCost: Readonly<Record<number, number>>;
}

/** Gives prices to consecutive slots, starting at `first`. */
export const slotPrices = (first: number, prices: readonly number[]): Readonly<Record<number, number>> =>
  Object.fromEntries(prices.map((price, index) => [first + index, price]));
