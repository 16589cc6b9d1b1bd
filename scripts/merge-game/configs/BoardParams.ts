/** When things become available on a merge board, and prices. Levels are the player's; slots count from 1. */
export interface BoardParams {
  minLevelForStorageTutorial: number;
  minLevelForEnableSelling: number;
  minCompletedTasksForEnableSelling: number;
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
