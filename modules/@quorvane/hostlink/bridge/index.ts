export * from './NativeBridge';
export * from './TimeBudget';
export * from './withTimeout';
