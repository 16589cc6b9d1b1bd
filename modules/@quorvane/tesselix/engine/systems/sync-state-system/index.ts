export * from './SyncAdapter';
export * from './SyncStateSystem';
