export * from './MergeComponent';
export * from './MergeStrategy';
export * from './MergeSystem';
export * from './SimpleMergeStrategy';
