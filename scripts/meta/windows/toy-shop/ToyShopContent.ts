/** Group of toys on a tab. */
export interface ToyFilter {
  filterIndex: number;
  isSelected: boolean;
  /** The player has done the task that brings them. */
  isActive: boolean;
}

export interface ToysContent {
  bigCards: boolean;
  /** By the names of the room's items. */
  items: readonly { configId: string }[];
}

export interface ToyShopContent {
  filtersGrid: { filters: readonly ToyFilter[] };
  itemsContainer: ToysContent;
}

/** What the tabs and cards tell the window's action. */
export const toyShopEvents = {
  SELECT_FILTER_CLICK: Symbol('ToyShopWindowLayoutComponent.EVENT_SELECT_FILTER_CLICK'),
  ITEM_CLICK: Symbol('ToyShopWindowLayoutComponent.EVENT_ITEM_CLICK'),
} as const;
