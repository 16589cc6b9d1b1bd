export * from './NativeBridge';
