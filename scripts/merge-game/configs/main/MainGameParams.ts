import { type BoardParams, slotPrices } from '../BoardParams';

export const MainGameParams = {
  minLevelForStorageTutorial: 4,
  minLevelForEnableSelling: 2,
  minCompletedTasksForEnableSelling: 8,
  minLevelForEnableInventory: 3,
  minLevelForEnableBubbles: 3,
  startInventorySlotsCount: 5,
  maxInventorySlotsCount: 40,
  inventorySlotsCost: slotPrices(
    6,
    [
      40, 50, 65, 85, 110, 145, 190, 210, 230, 255, 280, 310, 340, 375, 415, 455, 500, 550, 605, 665, 730,
      805, 885, 975, 1075, 1185, 1305, 1435, 1580, 1740, 1915, 2105, 2315, 2545, 2800,
    ],
  ),
} satisfies BoardParams;
