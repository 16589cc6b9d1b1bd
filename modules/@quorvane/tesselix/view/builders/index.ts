export * from './entityBuilders';
export * from './hintBuilders';
export * from './MergeAnimationBuilder';
export * from './RewardAnimationBuilder';
export * from './ScenarioGameActionBuilder';
