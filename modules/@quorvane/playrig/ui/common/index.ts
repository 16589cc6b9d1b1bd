export * from './FaultTolerantEmitter';
export * from './KeySpriteFrame';
export * from './runInOrder';
