export * from './CellViewComponent';
export type { ViewRenderer } from './GridLayersComponent';
export * from './GridViewComponent';
export * from './GridViewDecoratorComponent';
export * from './gridEvents';
export * from './ViewComponent';
export { viewNodeOf } from './viewNode';
