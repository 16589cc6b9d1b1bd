export type { EmitRecord } from '../../engine';
export * from './RewardCreator';
export * from './SequenceAnimationCreator';
