export * from './CompositeRemoteConfig';
export * from './GrowthbookRemoteConfig';
export * from './IRemoteConfig';
export * from './MockRemoteConfig';
export * from './NativeRemoteConfig';
