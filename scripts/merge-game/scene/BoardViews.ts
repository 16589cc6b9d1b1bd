import type { Node } from '@quorvane/stage';
import type { SelectionViewComponent } from '@quorvane/tesselix/view';
import type { EventBarComponent } from '../panels/event-bar/EventBarComponent';
import type { DividedPopUpMessageComponent } from '../panels/grid/DividedPopUpMessageComponent';
import type { MergeGridViewComponent } from '../panels/grid/MergeGridViewComponent';
import type { InventoryPopUpComponent } from '../panels/inventory/InventoryPopUpComponent';
import type { InventorySlotViewComponent } from '../panels/inventory/InventorySlotViewComponent';
import type { EntityInfoComponent } from '../panels/item-info/EntityInfoComponent';
import type { TaskCollectionViewComponent } from '../panels/orders/TaskCollectionViewComponent';
import type { StorageViewComponent } from '../panels/storage/StorageViewComponent';

/** The board and the panels around it. */
export interface BoardViews {
  grid: MergeGridViewComponent;
  selection: SelectionViewComponent;
  itemPanel: EntityInfoComponent;
  orderList: TaskCollectionViewComponent;
  inventorySlot: InventorySlotViewComponent;
  inventoryPopUp: InventoryPopUpComponent;
  storage: StorageViewComponent;
  eventBar: EventBarComponent;
  popUps: DividedPopUpMessageComponent;
  /** Layer above everything, for what flies to and from order cards. */
  effectsLayer: Node;
}
