export * from './CompleteTaskMergeHelpStrategy';
export * from './ConditionalMergeHelpStrategy';
export * from './EntitiesMergeHelpStrategy';
export * from './InactiveEveryMergeHelpStrategy';
export * from './MergeHelpStrategy';
export * from './MergeHelpSystem';
export * from './SimilarMergeHelpStrategy';
export * from './TutorialInactiveMergeHelpStrategy';
