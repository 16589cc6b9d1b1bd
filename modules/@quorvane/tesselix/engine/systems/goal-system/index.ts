export * from './GoalAmountComponent';
export * from './GoalCollectorComponent';
export * from './GoalComponent';
export * from './GoalDataLoader';
export * from './GoalSystem';
export * from './MultiplierComponent';
export * from './PrepareGoalSystem';
