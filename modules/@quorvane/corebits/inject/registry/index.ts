export * from './DIInjectRegistry';
