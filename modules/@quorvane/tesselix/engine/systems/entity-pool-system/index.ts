export * from './EntityPool';
export * from './EntityPoolComponent';
export * from './EntityPoolInputHandler';
export * from './EntityPoolSystem';
export * from './EntityProbabilityComponent';
export * from './EntityProbabilityPresetComponent';
