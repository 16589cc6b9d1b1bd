export * from './boardText';
export * from './ManualClock';
export * from './MemoryResources';
export * from './TestBoard';
