export * from './Effect';
export * from './EffectFactory';
