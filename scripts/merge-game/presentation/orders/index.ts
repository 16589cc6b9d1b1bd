export * from './CleanTaskAnimationBuilder';
export * from './CompleteCellTaskAnimationBuilder';
export * from './CreateTaskAnimationBuilder';
export * from './HMTaskCompleteMergeHelpAnimationBuilder';
export * from './UpdateCellTaskAnimationBuilder';
export * from './UpdateTaskAnimationBuilder';
