export * from './Goal';
