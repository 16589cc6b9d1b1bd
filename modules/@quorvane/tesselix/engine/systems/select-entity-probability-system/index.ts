export * from './input-handler/SelectEntityProbabilityInputHandler';
export * from './SelectableEntityProbabilityComponent';
export * from './SelectEntityProbabilityOnTapSystem';
export * from './SelectEntityProbabilitySystem';
