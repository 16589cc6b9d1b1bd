export * from './RewardCreator';
export * from './SequenceAnimationCreator';
