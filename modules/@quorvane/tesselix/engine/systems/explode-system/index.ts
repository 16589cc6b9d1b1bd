export * from './AffectNeighborStrategy';
export * from './ExplodeStateModel';
export * from './ExplodeSystem';
export * from './ExplosionRule';
export * from './explodeComponents';
