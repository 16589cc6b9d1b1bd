export * from './AnimationControllerComponent';
export * from './AnimationFactory';
export * from './AnimationItem';
export * from './SpineAnimationItem';
export * from './SubAnimationItem';
