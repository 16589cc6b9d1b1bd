/** A group of toys, shown on a tab. */
export interface ToyFilter {
  filterIndex: number;
  isSelected: boolean;
  /** The player has done the task that brings them. */
  isActive: boolean;
}

export interface ToysContent {
  bigCards: boolean;
  /** `configId` is the name of an item of the room. */
  items: readonly { configId: string }[];
}

export interface ToyShopContent {
  filtersGrid: { filters: readonly ToyFilter[] };
  itemsContainer: ToysContent;
}

/** Events that the tabs and cards send to the window's action. */
export const toyShopEvents = {
  SELECT_FILTER_CLICK: Symbol('ToyShopWindowLayoutComponent.EVENT_SELECT_FILTER_CLICK'),
  ITEM_CLICK: Symbol('ToyShopWindowLayoutComponent.EVENT_ITEM_CLICK'),
} as const;
