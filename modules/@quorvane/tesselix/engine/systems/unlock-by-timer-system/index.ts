export * from './TimerLockCreator';
export * from './UnlockByTimerComponent';
export * from './UnlockByTimerSystem';
