export * from './EntityViewComponent';
export * from './GoalCollectionViewComponent';
export * from './SelectionViewComponent';
export * from './TimerViewComponent';
