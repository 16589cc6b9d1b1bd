export type { EmitRecord } from '../../engine';
export * from './EmitAnimationCreator';
export * from './LockAnimationCreator';
export * from './RewardAnimationCreator';
export * from './RewardCreator';
export * from './RewardNodeFadeAnimationCreator';
export * from './RewardSpillCollectAnimationCreator';
export * from './SequenceAnimationCreator';
export * from './TargetAnimationCreator';
