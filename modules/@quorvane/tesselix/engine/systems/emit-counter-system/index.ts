export * from './DailyEntityEmitCounterComponent';
export * from './DailyEntityEmitCounterDataLoader';
export * from './DailyEntityEmitCounterSystem';
export * from './EmitCounterStrategy';
