export * from './inTime';
export * from './NativeBridge';
