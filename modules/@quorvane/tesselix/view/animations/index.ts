export * from './Animation';
export * from './ClipAnimation';
export * from './CompositeAnimation';
export * from './EntityTransformAnimation';
export * from './SpineAnimation';
export * from './SpriteAtlasAnimation';
export * from './SpriteAtlasAnimationComponent';
export * from './TweenAnimation';
