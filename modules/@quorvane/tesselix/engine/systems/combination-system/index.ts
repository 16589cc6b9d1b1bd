export * from './CombinationSystem';
