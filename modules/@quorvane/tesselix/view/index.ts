export * from './animation-items';
export * from './animations';
export * from './builders';
export * from './creators';
export * from './entity-views';
export * from './game-actions';
export * from './grid';
export * from './renderers';
