export * from './UnlockByChargePartRestoreComponent';
export * from './UnlockByChargePartRestoreSystem';
