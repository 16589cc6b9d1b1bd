export * from './CompletionSystem';
