export * from './SceneLoaderStrategy';
export * from './SceneLoaderStrategyFactory';
