export * from './SceneComponent';
export * from './SceneHolder';
export * from './SceneManager';
export * from './strategies';
