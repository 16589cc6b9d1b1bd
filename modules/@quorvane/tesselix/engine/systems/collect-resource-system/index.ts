export * from './CollectMultipleResourcesSystem';
export * from './CollectResourceOnTapComponent';
export * from './CollectResourceSystem';
export * from './CollectSystem';
export * from './CostComponent';
