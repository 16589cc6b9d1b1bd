export * from './CleanStateSystem';
export * from './DestroySystem';
export * from './EntityCreateHandler';
export * from './EntitySystem';
