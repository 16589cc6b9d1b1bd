export * from './MockUtmProvider';
