/** A group of toys, shown on a tab. */
export interface ToyFilter {
  filterIndex: number;
  isSelected: boolean;
  /** Whether the player has completed the room task that unlocks the group. */
  isActive: boolean;
}

export interface ToysContent {
  bigCards: boolean;
  /** `configId` is the item's name in `config.meta.items`. */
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
