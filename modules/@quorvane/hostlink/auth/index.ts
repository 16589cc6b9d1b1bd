export * from './AuthHandler';
export * from './AuthPayload';
export * from './AuthProvider';
export * from './AuthService';
export * from './AuthStorage';
export * from './deviceProviders';
export * from './oauth';
export * from './portals';
