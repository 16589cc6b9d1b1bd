export * from './AnimationComponent';
export * from './AnimationQueue';
export * from './GameActionBuilder';
export * from './GameActionSystem';
export * from './turns';
