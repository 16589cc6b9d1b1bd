export * from './display';
export * from './engine';
