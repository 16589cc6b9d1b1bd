export * from './Cell';
export * from './Engine';
export * from './Entity';
export * from './EntityFactory';
export * from './Grid';
export * from './World';
