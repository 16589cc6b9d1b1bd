export * from './ChargeRestoreOnTimerExpiredSystem';
export * from './ChargeRestoreOnUnlockByResourceSystem';
export * from './ChargeRestoreSystem';
