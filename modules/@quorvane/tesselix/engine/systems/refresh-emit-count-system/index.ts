export * from './RefreshEmitCountTimerComponent';
export * from './RefreshEmitCountTimerDataLoader';
export * from './RefreshEmitCountTimerSystem';
