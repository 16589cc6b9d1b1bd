export * from './ReduceUnlockByResourceComponent';
export * from './UnlockByResourceComponent';
export * from './UnlockByResourceSystem';
export * from './UnlockResourceByFuelUpdateHandler';
export * from './UpdateUnlockResourceChargeTimerHandler';
export * from './UpdateUnlockResourceTimerHandler';
export * from './updateUnlockResource';
