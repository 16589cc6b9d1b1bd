export * from './Task';
export * from './TaskCollectionComponent';
export * from './TaskInputHandler';
export * from './TaskPartComponent';
export * from './TaskPartPlace';
export * from './TaskRegistry';
export * from './TaskRewardAdapter';
export * from './TaskSystem';
