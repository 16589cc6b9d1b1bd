export * from './deepMerge';
