export * from './EntityRenderer';
export * from './PrefabFactory';
export * from './RenderSystem';
