export * from './Clock';
export * from './EntityProbability';
export * from './MatrixIterator';
export * from './ResourceAdapter';
export * from './Result';
export * from './records';
export * from './State';
export * from './Vector2D';
