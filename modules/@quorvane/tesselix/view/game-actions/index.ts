export * from './AnimationComponent';
export * from './AnimationData';
export * from './AnimationQueue';
export * from './GameActionBuilder';
export * from './GameActionSystem';
export * from './within';
