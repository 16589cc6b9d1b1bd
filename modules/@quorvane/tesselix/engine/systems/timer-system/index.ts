export * from './TimerComponent';
export * from './TimerSystem';
export * from './UpdateTimerHandler';
