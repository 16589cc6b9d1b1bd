export * from './InactiveEveryTimerStrategy';
export * from './InactiveTimerComponent';
export * from './InactiveTimerStrategy';
export * from './InactiveTimerSystem';
