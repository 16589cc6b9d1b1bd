export * from './InventoryAdapter';
export * from './InventoryInputHandler';
export * from './InventoryItemComponent';
export * from './InventoryStrategy';
export * from './InventorySystem';
export * from './MergeInventoryStrategy';
