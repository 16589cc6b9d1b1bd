export * from './Inject';
export * from './registry';
