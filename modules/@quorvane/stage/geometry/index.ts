export * from './color';
export * from './matrix';
export * from './shapes';
