export * from './MergeBoosterHideBlackoutAnimationBuilder';
export * from './MergeBoosterShowBlackoutAnimationBuilder';
