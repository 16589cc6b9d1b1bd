export * from './ActivationComponent';
export * from './ActivationEntityPolicy';
export * from './ActivationEntitySystem';
export * from './ActivationInputHandler';
export * from './UniqueActivationComponent';
export * from './UniqueActivationEntityPolicy';
