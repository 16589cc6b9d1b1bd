export * from './PrefabResourceExtractor';
export * from './ResourceExtractor';
