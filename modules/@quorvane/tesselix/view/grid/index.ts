export * from './GridLayersComponent';
export * from './GridViewComponent';
export * from './gridEvents';
export * from './ViewComponent';
