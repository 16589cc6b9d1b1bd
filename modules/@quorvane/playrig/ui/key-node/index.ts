export * from './KeyNode';
