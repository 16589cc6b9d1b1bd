export * from './RemoveByTimerExpiredSystem';
export * from './RemoveOnActivateSystem';
export * from './RemoveOnEmitSystem';
export * from './RemoveOnMergeNeighborSystem';
export * from './RemoveOnUnlockSystem';
export * from './RemoveSystem';
export * from './removeComponents';
export * from './removeEntity';
