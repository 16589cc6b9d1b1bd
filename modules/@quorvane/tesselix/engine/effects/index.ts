export * from './EffectFactory';
