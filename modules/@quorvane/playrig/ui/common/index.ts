export * from './inTurn';
export * from './KeySpriteFrame';
export * from './SteadyEmitter';
