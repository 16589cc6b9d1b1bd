import type { SpriteFrame } from '@quorvane/stage';

export enum InventoryCardMode {
  Item = 0,
  Empty = 1,
  Buy = 2,
}

/** What a slot of the inventory holds; the last one may be for sale. */
export type InventoryCard =
  | { mode: InventoryCardMode.Item; itemId: number; itemUid: string; image: SpriteFrame | null }
  | { mode: InventoryCardMode.Empty }
  /** The cost is in crystals, which players know as rubies. */
  | { mode: InventoryCardMode.Buy; cost: number };
