export * from './staticResolveOnce';
