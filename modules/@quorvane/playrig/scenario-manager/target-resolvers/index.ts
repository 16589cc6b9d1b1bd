export * from './boardTargets';
export * from './FilteringTargetResolver';
export * from './nodeTargets';
