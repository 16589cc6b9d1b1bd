export * from './CellComparer';
