export type { SlotPose } from './Pose';
export { Skeleton, type SkeletonEvent } from './Skeleton';
export * from './SkeletonData';
export type { TrackEntry } from './TrackEntry';
