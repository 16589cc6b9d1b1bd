export * from './input-handler/UpdateSelectableEntityProbabilityInputHandler';
export * from './OnEmitUpdateEntityProbabilitySystem';
export * from './UpdateEntityProbabilityComponent';
export * from './UpdateEntityProbabilitySystem';
export * from './UpdateSelectableEntityProbabilitySystem';
