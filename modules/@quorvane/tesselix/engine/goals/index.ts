export * from './Goal';
export * from './GoalCreator';
export * from './SimpleGoal';
