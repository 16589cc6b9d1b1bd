export * from './CompositeTutorialStepCondition';
export * from './EntityFinder';
export * from './HasEmptyCellTutorialStepCondition';
export * from './HasEntityTutorialStepCondition';
export * from './InputTutorialStepCondition';
export * from './TutorialStepCondition';
