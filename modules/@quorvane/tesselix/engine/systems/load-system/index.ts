export * from './DataLoader';
export * from './EntityComponentSetComponent';
export * from './EntityCountLimitComponent';
export * from './EntityProbabilityPresetDataLoader';
export * from './GridDataLoader';
export * from './GridRecord';
export * from './LoadSystem';
