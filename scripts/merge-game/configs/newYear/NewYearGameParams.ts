import { type BoardParams, slotPrices } from '../BoardParams';

export const NewYearGameParams: BoardParams = {
  minLevelForStorageTutorial: 3,
  minLevelForEnableSelling: 3,
  minCompletedTasksForEnableSelling: 8,
  minLevelForEnableInventory: 3,
  startInventorySlotsCount: 3,
  maxInventorySlotsCount: 18,
  inventorySlotsCost: slotPrices(4, [14, 17, 20, 24, 29, 35, 42, 50, 60, 72, 87, 104, 125, 150, 180]),
};
