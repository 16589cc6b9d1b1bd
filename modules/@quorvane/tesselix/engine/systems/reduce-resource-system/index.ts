export * from './OnAccumulateReduceResourceSystem';
export * from './ReduceResourceByTriggerOnEmitComponent';
export * from './ReduceResourceByTriggerSystem';
export * from './ReduceResourceSystem';
export * from './ResourceComponent';
