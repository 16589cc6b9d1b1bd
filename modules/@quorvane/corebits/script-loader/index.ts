export * from './ScriptLoader';
