export * from './BundleLoadTask';
export * from './Loader';
export * from './LoadTask';
export * from './SceneLoader';
export * from './SceneLoadTask';
